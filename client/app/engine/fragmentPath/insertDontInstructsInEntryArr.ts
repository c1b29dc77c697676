/*
 * Turns the introduction of certain units into a question, in place, so the number and order of
 * entries stay the same. It picks from staticTasks of the records, so these must be filled
 * beforehand.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import { filterNotTo0WithFunArr } from './filterNotTo0WithFunArr';
import { getAnswerCountFilters } from './filterStaticTasks';
import type { EntryObj, LessonVarObj } from './LessonVarObj';

/** Some units aren't introduced: they are asked for at once. */
export function insertDontInstructsInEntryArr(varObj: LessonVarObj): void {
  const ids = varObj.lesson.getDontInstructIds() ?? [];
  for (const entry of varObj.entryArr) {
    if (entry.isInstruction && ids.includes(entry.learnLu.getId())) {
      replaceLearnLuInstruction(entry.learnLu, entry, varObj);
    }
  }
}

export function replaceLearnLuInstruction(learnLu: LanguageUnit, entry: EntryObj, varObj: LessonVarObj): void {
  // The records include those of the fragments, so a task for a part can stand in too.
  const records = varObj.taskLuStuffArr_byLearnLuId.get(learnLu.getId()) ?? [];
  const tasks = records.flatMap((record) => record.staticTasks ?? []);
  entry.task = filterNotTo0WithFunArr(tasks, ...getAnswerCountFilters(varObj)).arr[0];
  entry.isInstruction = false;
}
