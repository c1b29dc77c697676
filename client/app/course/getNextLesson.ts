import { registry } from '@/core/registry';
import { getCourseLessons } from './getCourseLessons';
import { getIfLessonIsDone } from './getIfLessonIsDone';
import type { Lesson } from './Lesson';

declare module '@/core/registry' {
  interface Registry {
    getNextLesson: typeof getNextLesson;
  }
}

/** The lesson after the given one, done or not; at the end of the course, or without one, the first that isn't done. */
export function getNextLesson(lesson?: Lesson | null): Lesson | null {
  const lessons = getCourseLessons();
  const index = lesson ? lessons.indexOf(lesson) : -1;
  const following = index >= 0 ? lessons[index + 1] : undefined;
  return following ?? lessons.find((candidate) => !getIfLessonIsDone(candidate)) ?? null;
}
registry.getNextLesson = getNextLesson;
