/*
 * Gives 0 without a history, the history's own percentage while the lesson isn't done, and 100
 * after that.
 */
import { isDevMode } from '@/core/isDevMode';
import { report } from '@/core/report';
import { getIfLessonIsDone } from './getIfLessonIsDone';
import { getLessonHistory } from './getLessonHistory';
import type { Lesson } from './Lesson';

/** 0 to 100, by the lesson's history. */
export function getLessonProgressPercentage(lesson: Lesson): number {
  const history = getLessonHistory(lesson);
  if (!history) return 0;
  if (!getIfLessonIsDone(lesson)) return history.getProgressPercentage() || 0;
  // getModuleProgress settles done lessons before it asks here, so it doesn't cause this report.
  if (isDevMode) report('2b371d6e3b');
  return 100;
}
