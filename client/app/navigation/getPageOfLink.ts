import { gState } from '@/core/gState';
import { isDevUser } from '@/core/isDevUser';
import { report } from '@/core/report';
import { getLesson } from '@/course/getLesson';
import { decodeLinkText } from './decodeLinkText';
import { getFirstPageFromUrl } from './getFirstPageFromUrl';
import { getOnboardingStartPages } from './onboardingFlow';
import { getPageNameCaseInsensitive } from './pageRegistry';

/** They go on with what the learner has just done or chosen. */
const pagesAboutSomething = new Set([
  ...['ModulePage', 'FinishedLessonPage', 'FinishedRepetitionPage', 'NewModulePage', 'CollectionEditPage'],
  ...['RepetitionWithCardsPage', 'RepetitionWithTasksPage', 'AuthCodePage'],
]);

/** The page that the opened link names, if it may lead there. Anyone can send a link: only developers' open everything. */
export function getPageOfLink(): string | undefined {
  const named = getFirstPageFromUrl();
  if (gState.authToken && (named === 'LogInPage' || named === 'RegisterPage')) return 'HomePage';
  const page = named && getPageNameCaseInsensitive(named);
  if (page && (isDevUser() || hasSomethingToShow(page))) return page;
  if (named) report(`A link to ${named} names nothing to show`);
  delete gState.activePageParams?.lessonId;
  return undefined;
}

function hasSomethingToShow(page: string): boolean {
  const lessonId = gState.activePageParams?.lessonId;
  if (page === 'LessonPage') return !!lessonId && !!getLesson(decodeLinkText(lessonId), true);
  // Whoever learns already would begin anew.
  if (getOnboardingStartPages().has(page))
    return !gState.authToken && !gState.statsObject?.getNumberOfLessonsFinished();
  return !pagesAboutSomething.has(page);
}
