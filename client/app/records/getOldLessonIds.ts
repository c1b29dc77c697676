import { getCourseLessons } from '@/course/getCourseLessons';

/** The ids of lessons of an earlier curriculum that today's lessons were split from. */
export const getOldLessonIds = (): Set<string> =>
  new Set(getCourseLessons().flatMap((lesson) => lesson.getOldId() ?? []));
