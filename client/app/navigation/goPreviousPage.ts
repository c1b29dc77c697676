import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { isAndroid } from '@/platform/os';
import { endOnboardingMaybe, goPage } from './goPage';
import { getOnboardingPageSet } from './onboardingFlow';
import type { PageSettings } from './PageSettings';
import { followPageChange } from './pageChangeFollowUp';

declare module '@/core/registry' {
  interface Registry {
    goPreviousPage: typeof goPreviousPage;
  }
}

/** Pages that make no sense to return to. */
const transientPages = new Set([
  'SendFeedbackPage',
  'ThankYouForFeedbackPage',
  'LetsAuthenticatePageNoLaterOption',
  'LetsAuthenticatePageWithLaterOption',
  'FinishedLessonPage',
  'FinishedRepetitionPage',
  'StreakWasExtendedPage',
  'StreakExplanationPage',
  'StreakAchievementPage',
  'StreakAcievementExplanationPage',
  'NewModulePage',
]);
/** What has ended doesn't go on. */
const pagesEndedBy = new Map([
  ['LessonPage', 'FinishedLessonPage'],
  ['RepetitionWithCardsPage', 'FinishedRepetitionPage'],
  ['RepetitionWithTasksPage', 'FinishedRepetitionPage'],
  ['ChooseRepetitionTypePage', 'YouHaventLearnedEnoughToRepeatPage'],
]);
/** Whether it still goes on there: another page may have ended it. */
const isGoingOn = new Map<string, () => unknown>([
  ['LessonPage', () => gState.activeLesson && !gState.lessonWasJustFinished],
  ['RepetitionWithCardsPage', () => gState.activeRepSession?.getIfFlashcardRepetition()],
  ['RepetitionWithTasksPage', () => gState.activeRepSession?.getIfTaskRepetition()],
]);
const hasEnded = (page: string): boolean => isGoingOn.has(page) && !isGoingOn.get(page)!();
/** In a lesson or a practice session. */
export const isLearning = (): boolean => !!isGoingOn.get(gState.activePage)?.();
export const logInPages = new Set(['RegisterPage', 'LogInPage', 'GiveNamePage', 'AuthCodePage']);
/** What newcomers are asked, here and there also later. The welcome itself isn't passed by: it comes after a log-out, too. */
const isQuestion = (page: string): boolean =>
  page !== 'WelcomePage' && page !== 'LessonPage' && getOnboardingPageSet().has(page);

/**
 * Goes back to the last page that one may return to, else home.
 * @param alsoPassOver counts for this move only
 * @param stopAt is shown whatever it is
 */
export function goPreviousPage(alsoPassOver: string | string[] = [], stopAt?: string): void {
  const { pageHistory, activePage: pageLeft, activePageSettings: settingsOfPageLeft } = gState;
  if (pageHistory.length <= 1) {
    goBackHome(pageLeft);
    return;
  }
  const previous = pageHistory.at(-2);
  if (!previous) {
    if (!isAndroid) report('Tried to go to previous page, when no previous page is in state');
    return;
  }
  if (typeof previous !== 'string') throw new Error('688fa3f17e');
  dropLastPage();
  prunePageHistory(pageLeft, new Set([alsoPassOver].flat()), stopAt);
  if (gState.activePage) showActivePage(settingsOfPageLeft);
  else goBackHome(pageLeft);
}
registry.goPreviousPage = goPreviousPage;

/** What was left on the way doesn't lie behind it: "back" would go to and fro. */
function goBackHome(pageLeft: string): void {
  gState.activePage = pageLeft;
  gState.pageHistory = pageLeft === 'HomePage' ? [pageLeft] : [];
  goPage('HomePage');
}

function showActivePage(settingsOfPageLeft?: PageSettings): void {
  notify('Page was changed');
  endOnboardingMaybe(gState.activePage);
  followPageChange(gState.activePage, settingsOfPageLeft);
}

function dropLastPage(): void {
  gState.pageHistory.pop();
  gState.activePage = gState.pageHistory.at(-1) ?? '';
}

/** Leaves no active page when there is none to return to. */
function prunePageHistory(pageLeft: string, alsoPassOver: Set<string>, stopAt?: string): void {
  const passed = new Set([pageLeft]);
  // Among them one may turn back. Whoever is through with them isn't asked again.
  const hasAnswered = !gState.isInOnboarding && !isQuestion(pageLeft);
  while (gState.activePage) {
    const page = gState.activePage;
    const isPassedOver =
      page === pageLeft ||
      transientPages.has(page) ||
      hasEnded(page) ||
      alsoPassOver.has(page) ||
      passed.has(pagesEndedBy.get(page) ?? '') ||
      // Who has reached home has left the lesson.
      (page === 'LessonPage' && pageLeft === 'HomePage') ||
      // Before a log-out one is asked for a code, and may have mistyped the address.
      (!!gState.authToken && logInPages.has(page) && !logInPages.has(pageLeft)) ||
      (hasAnswered && isQuestion(page));
    if (page === stopAt || !isPassedOver) return;
    passed.add(page);
    dropLastPage();
  }
}

/** Jumps back to the most recent of the pages; false when none was visited. */
export function goBackToPage(...names: string[]): boolean {
  if (Array.isArray(names[0])) throw new Error('685e1fe91e');
  const settingsOfPageLeft = gState.activePageSettings;
  const index = gState.pageHistory.findLastIndex((page) => names.includes(page));
  if (index < 0) return false;
  gState.pageHistory.length = index + 1;
  gState.activePage = gState.pageHistory[index]!;
  showActivePage(settingsOfPageLeft);
  return true;
}
