// They follow each other and share most of their code, so they arrive together.
export { default as JoyAfterHelloPage } from './JoyAfterHelloPage';
export { default as JoyAskLearningGoalPage } from './JoyAskLearningGoalPage';
export { default as JoyAskWhyHerePage } from './JoyAskWhyHerePage';
export { default as JoyEmailPage } from './JoyEmailPage';
export { default as JoyHelloPage } from './JoyHelloPage';
export { default as JoyLoading1MillUsersPage } from './JoyLoading1MillUsersPage';
export { default as JoyLoadingAllDeafSignersPage } from './JoyLoadingAllDeafSignersPage';
export { default as JoyNamePage } from './JoyNamePage';
export { default as JoyNotificationsPage } from './JoyNotificationsPage';
export { default as JoyStreakGoalPage } from './JoyStreakGoalPage';
export { default as JoyWhatYouAchievePage } from './JoyWhatYouAchievePage';
