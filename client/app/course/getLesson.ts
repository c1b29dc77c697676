/*
 * Finds a lesson by id through the current course, handing `quiet` on to it, and offers the same
 * function on the registry.
 */
import { registry } from '@/core/registry';
import type { LessonId } from '@/curriculum/contentTypes';
import { getCourse } from './getCourse';
import type { Lesson } from './Lesson';

declare module '@/core/registry' {
  interface Registry {
    getLesson: typeof getLesson;
  }
}

export const getLesson = (lessonId: LessonId, quiet?: boolean): Lesson | undefined =>
  getCourse().getLesson(lessonId, quiet);
registry.getLesson = getLesson;
