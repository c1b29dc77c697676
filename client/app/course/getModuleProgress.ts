import { registry } from '@/core/registry';
import { getIfLessonIsDone } from './getIfLessonIsDone';
import { getLessonProgressPercentage } from './getLessonProgressPercentage';
import type { Lesson } from './Lesson';
import type { Module } from './Module';

/** A lesson that was only opened shows a little progress already. */
const LEAST_PERCENTAGE_WHEN_STARTED = 5;

/** 0 to 1 over the module's available lessons. */
export function getModuleProgress(module: Module): number {
  const lessons = module.getLessons();
  const sum = lessons.reduce((total, lesson) => total + getShareDone(lesson), 0);
  return lessons.length ? sum / lessons.length : 0;
}

function getShareDone(lesson: Lesson): number {
  if (getIfLessonIsDone(lesson)) return 1;
  if (!registry.lessonHasBeenStarted?.(lesson)) return 0;
  return Math.max(getLessonProgressPercentage(lesson), LEAST_PERCENTAGE_WHEN_STARTED) / 100;
}
