import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { report } from '@/core/report';
import { getLesson } from '@/course/getLesson';
import { decodeLinkText } from './decodeLinkText';
import { getFirstPageFromUrl } from './getFirstPageFromUrl';

/** They show what the learner has just done or chosen. */
const pagesAboutSomething = new Set(['ModulePage', 'FinishedLessonPage', 'FinishedRepetitionPage', 'NewModulePage']);

/** The page that the opened link names, if it has something to show. */
export function getPageOfLink(): string | null | undefined {
  const page = getFirstPageFromUrl();
  if (gState.authToken && (page === 'LogInPage' || page === 'RegisterPage')) return 'HomePage';
  if (!page || isDevMode || !isEmpty(page)) return page;
  report(`A link to ${page} names nothing to show`);
  return undefined;
}

function isEmpty(page: string): boolean {
  if (pagesAboutSomething.has(page)) return true;
  const lessonId = gState.activePageParams?.lessonId;
  return page === 'LessonPage' && !(lessonId && getLesson(decodeLinkText(lessonId), true));
}
