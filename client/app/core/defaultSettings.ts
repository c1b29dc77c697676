/*
 * Holds the starting values of the settings, worked out once when the module loads. Besides
 * constants there are a few derived ones: the build date in several forms, the developers' start
 * page and switches that depend on iOS.
 */
import { isIos } from '@/platform/os';
import { devParams } from './devParams';
import type { DefaultSettings } from './settingsTypes';

/** When the app was built: the bundler or the web page says so. Only tests run code that nobody has built. */
const codeDateMs = (globalThis as { codeDateMs?: number }).codeDateMs ?? Date.now();
/**
 * codeDate is cut from this date's UTC text: "Tue, 17 Jun 2025 22:15:42 GMT" loses 5 characters in
 * front and 7 at the end. It is therefore in UTC, whatever the time zone of the device.
 */
const codeDateObj = new Date(codeDateMs);

/**
 * With the edition flags as they stand here, buildAbParams would keep the onboarding and take the
 * standard flow.
 */
export const defaultSettings: DefaultSettings = {
  isUS: false,
  isNorway: false,
  isUK: false,
  isItaly: false,
  isIndia: false,
  isGermany: false,
  isBrazil: false,
  isFrance: false,
  isAustralia: false,
  isPakistan: false,
  isEnglishSpeaking: false,

  codeDateMs,
  codeDateObj,
  /** "17 Jun 2025 22:15" */
  codeDate: codeDateObj.toUTCString().slice(5, -7),
  devMS: codeDateMs,
  initialDevPage: devParams.startPageDev,
  changingAbParamsDev: true,
  changingAbParamsDevNonAuth: true,
  segmentIsBeingTestedNow: false,
  alertInsteadOfSentry: false,
  sentryCallsFromDevToo: !isIos,
  autoplayTestSpeed: 250,
  testEmail: 'rundo@example.com',
  testAuthCode: '3816',
  wrongTestAuthCode: '6093',
  clSignPlay: false,
  clSignLoad: false,
  clNotifies: false,
  clAsyncSaves: false,

  mainIllustration_widthCW: 327,
  mainIllustration_maxHeightFraction: 0.4,
  animateFadeIn: isIos,
  timeToFadeIn: 750,
  videoRatio: 1.3,
  dontShowSignVideos: false,
  dontShowSignImages: false,

  newLessonAlgo: true,
  lessonLengthTarget: 17,
  taskType: null,
  lu: null,
  skipLessonInfoScreens: false,
  lessonInfoScreensToSkip: {},
  skipAuthRequests: false,
  requestTrackingProbability: 1,
  waitForContentDataFetching: true,

  recallScoreToReach: 2.5,
  quizTasksPerSession: 14,
  flashcardsPerSession: 12,

  showOptionsInChatWhenThereIsJustOne: false,
  timeWaitChatLessons: 1500,
  timeBeforeSignSeen: 500,
  maxTimeBeforeConversationNextButton: 8000,
  showEmtpyBoxAboveOptions: false,
  haveContinueConversationButton: true,
};
