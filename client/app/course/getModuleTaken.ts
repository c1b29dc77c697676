import { gState } from '@/core/gState';
import { getCourse } from './getCourse';
import type { Lesson } from './Lesson';
import type { Module } from './Module';

/** A few lessons stand in two modules. The learner takes one in the module they came from, or in one beside it. */
export function getModuleTaken(lesson: Lesson): Module {
  const modules = getCourse().getModules();
  const cameFrom = gState.activeModule ?? gState.lastActiveModule;
  const index = modules.findIndex((module) => module.id === cameFrom?.id);
  const near = [modules[index], modules[index + 1], modules[index - 1]];
  return near.find((module) => module?.lessons.includes(lesson)) ?? lesson.getModule();
}
