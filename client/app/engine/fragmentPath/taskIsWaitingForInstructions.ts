import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Task } from '@/tasks/Task';
import type { LessonVarObj } from './LessonVarObj';

/** Whether a repetition lesson shows a sign of the task only later on. What no lesson teaches is nothing to wait for. */
export function taskIsWaitingForInstructions(
  task: Task,
  instructedPrior: ReadonlySet<LanguageUnit>,
  instructedAfter: ReadonlySet<LanguageUnit>,
  { lesson, lusPriorLessonsIdSet }: LessonVarObj,
): boolean {
  if (!lesson.getIfRepLesson()) return false;
  const unknown = [...getSingleSigns(task.getLusOfSignsToPreload())].filter(
    (unit) => !instructedPrior.has(unit) && !lusPriorLessonsIdSet.has(unit.getId()),
  );
  return !!unknown.length && unknown.every((unit) => instructedAfter.has(unit));
}

/** Sentences stand for their signs. */
function getSingleSigns(units: readonly LanguageUnit[]): Set<LanguageUnit> {
  const signs = new Set<LanguageUnit>();
  const seen = new Set<LanguageUnit>();
  const add = (unit: LanguageUnit) => {
    if (seen.has(unit)) return;
    seen.add(unit);
    const parts = unit.getGlossLUs();
    if (parts) Object.values(parts).filter(isUnit).forEach(add);
    else signs.add(unit);
  };
  units.forEach(add);
  return signs;
}

const isUnit = (value: unknown): value is LanguageUnit =>
  (value as LanguageUnit | undefined)?.objectType === 'LanguageUnit';
