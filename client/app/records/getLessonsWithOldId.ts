/*
 * Several lessons can share one old id, hence a list, empty when none matches.
 */
import { getCourseLessons } from '@/course/getCourseLessons';
import type { Lesson } from '@/course/Lesson';

export function getLessonsWithOldId(oldId: string): Lesson[] {
  if (!oldId) throw new Error('getLessonsWithOldId needs an id');
  return getCourseLessons().filter((lesson) => lesson.getOldId() === oldId);
}
