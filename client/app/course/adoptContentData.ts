import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import type { ContentData } from '@/curriculum/contentTypes';
import { buildCourse } from './getCourse';
import { withFreshCaches } from './resetCaches';

declare module '@/core/registry' {
  interface Registry {
    adoptContentData: typeof adoptContentData;
  }
}

/**
 * Puts a newer copy of the content in use, if a course can be built from it; else everything stays as it is, and the
 * copy must not be stored either.
 * @param isForNextStart only tells whether it could be used
 */
export function adoptContentData(contentData: ContentData, isForNextStart = false): boolean {
  try {
    checkCourseCanBeBuilt(contentData);
  } catch (error) {
    report('adoptContentData', error);
    return false;
  }
  if (isForNextStart) return true;
  gState.contentData = contentData;
  gState.course = null;
  return true;
}
registry.adoptContentData = adoptContentData;

/** Builds it as the next start would, with nothing kept from this run, and throws where that fails. */
function checkCourseCanBeBuilt(contentData: ContentData): void {
  const { course, contentData: former, contentErrorsByLessonId, messagesNonReadyLessons, missingLUs } = gState;
  Object.assign(gState, {
    course: null,
    // Building writes into the content.
    contentData: JSON.parse(JSON.stringify(contentData)),
    contentErrorsByLessonId: {},
    messagesNonReadyLessons: {},
    missingLUs: new Set(),
  });
  try {
    if (!withFreshCaches(buildCourse).getLessons().length) throw new Error('A course without lessons');
  } finally {
    Object.assign(gState, {
      course,
      contentData: former,
      contentErrorsByLessonId,
      messagesNonReadyLessons,
      missingLUs,
    });
  }
}
