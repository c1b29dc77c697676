import { registry } from '@/core/registry';
import { getCourseLessons } from './getCourseLessons';
import { getIfLessonIsDone } from './getIfLessonIsDone';
import { getModuleTaken } from './getModuleTaken';
import type { Lesson } from './Lesson';

declare module '@/core/registry' {
  interface Registry {
    getNextLesson: typeof getNextLesson;
  }
}

/** The lesson after the given one, done or not; at the end of the course, or without one, the first that isn't done. */
export function getNextLesson(lesson?: Lesson | null): Lesson | null {
  const lessons = getCourseLessons();
  const following = lesson && lessons.includes(lesson) && getModuleTaken(lesson).getNextLesson(lesson);
  return following || (lessons.find((candidate) => !getIfLessonIsDone(candidate)) ?? null);
}
registry.getNextLesson = getNextLesson;
