/** Nothing reads these today; server replies, hooks and build tools may name them. */
export const spareSettings = {
  userFragmentLessons: false,
  trackingVersion: 19,
  turnOffEditButton: false,
  animateAnswerResponseBox: false,
  overwriteEventNames: false,
  skipCustomAppsFlyerEvents: false,
  pointsCorrectTaskAnswer: 10,
  pointsFlashcardResponse: 5,
  pointsInstructionCompletion: 5,
  pointsLessonInfoScreenCompletion: 5,
  pointsConversationStepCompletion: 5,
  pointsChatStepCompletion: 5,

  abIOS: {},
  abAndroid: {},
  abWeb: {},
  abDev: {},
  abByCountry: { Norway: {}, US: {}, UK: {}, Italy: {}, Brazil: {}, Germany: {}, France: {} },
  abOverwrite: {},

  buildFolder: 'Germany',
  sourceRate: 50,
  destinyRate: 29.97,
};
