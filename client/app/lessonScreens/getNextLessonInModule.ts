import { getIfLessonIsDone } from '@/course/getIfLessonIsDone';
import type { Lesson } from '@/course/Lesson';
import type { Module } from '@/course/Module';

/** The first lesson of a module that is left to do. */
export function getNextLessonInModule(module: Module): Lesson | null {
  if (!module) throw new Error('058ecf4266');
  return module.getLessons().find((lesson) => !getIfLessonIsDone(lesson)) ?? null;
}
