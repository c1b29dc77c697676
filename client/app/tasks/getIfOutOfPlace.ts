import { gState } from '@/core/gState';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getLearnLusOfLesson } from './getLessonOfLu';

/** Sensitive signs are wrong options only where they are taught. */
export function getIfOutOfPlace(unit: LanguageUnit): boolean {
  const { activeLesson } = gState;
  return !!unit.getIfSensitive() && !(activeLesson && getLearnLusOfLesson(activeLesson).includes(unit));
}
