import { abParams } from '@/core/abParams';

/** The pages that a newcomer walks through, in order. */
export const getOnboardingFlow = (): string[] => abParams.onboarding.flow;

const notAStart = new Set(['ReasonsForLearningPage', 'LessonPage', 'AskNotificationsPage', 'JoyNotificationsPage']);

/** Opening one of these starts the onboarding. */
export const getOnboardingStartPages = () => new Set(getOnboardingFlow().filter((page) => !notAStart.has(page)));

const beforeTheQuestions = new Set([
  'WelcomePage',
  'LetsTryYourFirstLessonPage',
  'OnbSlideShowPage',
  'OnbCongratsPage',
  'LessonPage',
]);

/** The pages that the onboarding's progress line counts. */
export const getCountedOnboardingPages = () => getOnboardingFlow().filter((page) => !beforeTheQuestions.has(page));

export const getOnboardingPageSet = () => new Set(getOnboardingFlow());
