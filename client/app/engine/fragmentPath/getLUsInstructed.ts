import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LessonVarObj, TaskLuStuff } from './LessonVarObj';

/** What the lesson has introduced when it first asks for a unit. */
export function getLUsInstructedPrior({ taskLu }: TaskLuStuff, { entryArr }: LessonVarObj): Set<LanguageUnit> {
  const firstAsked = entryArr.findIndex((entry) => !entry.isInstruction && entry.taskLu === taskLu);
  const before = firstAsked < 0 ? entryArr : entryArr.slice(0, firstAsked);
  return new Set(before.filter((entry) => entry.isInstruction).map((entry) => entry.learnLu));
}

/** What it teaches, but not by then. */
export function getLUsInstructedAfter(record: TaskLuStuff, varObj: LessonVarObj): Set<LanguageUnit> {
  const prior = getLUsInstructedPrior(record, varObj);
  return new Set(varObj.learnLUs.filter((unit) => !prior.has(unit)));
}
