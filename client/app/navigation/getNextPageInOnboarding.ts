import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { logToDevConsole } from '@/core/logToDevConsole';
import { getAvailableCourseLessons } from '@/course/getAvailableCourseLessons';
import { getIfToAskForNotifications } from '@/course/getIfToAskForNotifications';
import type { Lesson } from '@/course/Lesson';
import { getOnboardingFlow } from './onboardingFlow';

/** Pages that belong to the first lesson, which stands in the flow as "LessonPage". */
const countAsLesson = new Set(['LetsTryYourFirstLessonPage', 'FinishedLessonPage', 'StreakWasExtendedPage']);

let pagesToSkip: Set<string> | undefined;

/** Decided at the first use and kept for the run. */
export function getOnboardingPagesToSkip(): Set<string> {
  pagesToSkip ??= new Set(isDevMode || getIfToAskForNotifications() ? [] : ['AskNotificationsPage']);
  return pagesToSkip;
}

/** The page or lesson that follows in the onboarding; nothing outside it and at its end. */
export function getNextPageInOnboarding(): string | Lesson | undefined {
  if (!gState.isInOnboarding) return undefined;
  const skipped = getOnboardingPagesToSkip();
  const flow = getOnboardingFlow();
  const position = flow.indexOf(countAsLesson.has(gState.activePage) ? 'LessonPage' : gState.activePage);
  if (position < 0) {
    logToDevConsole(`${gState.activePage} isn't part of the onboarding`);
    return undefined;
  }
  const next = flow.slice(position + 1).find((page) => !skipped.has(page));
  return next === 'LessonPage' ? getAvailableCourseLessons()[0] : next;
}
