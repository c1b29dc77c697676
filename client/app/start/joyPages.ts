/** The questionnaire pages on which the mascot asks from above. */
export const joyPages: ReadonlySet<string> = new Set([
  'JoyAskHowMuchKnowPage',
  'JoyAskLearningGoalPage',
  'JoyAskWhyHerePage',
  'JoyNotificationsPage',
  'JoyStreakGoalPage',
  'JoyWhatYouAchievePage',
  'JoyEmailPage',
  'JoyNamePage',
]);
