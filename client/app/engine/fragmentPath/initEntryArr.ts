import { getTaskLuObjNextTaskLu } from './getTaskLuObjNextTaskLu';
import type { LessonVarObj } from './LessonVarObj';

/** Where the first units are introduced, counting from 1. The rest follows in one go. */
const INSTRUCTION_PLACES = new Set([1, 2, 4, 7]);
const FIRST_PLACE_OF_REST = 10;

/** Decides for each place of the lesson whether it introduces a unit or asks for one, and which. */
export function initEntryArr(varObj: LessonVarObj): void {
  while (varObj.entryArr.length < varObj.lengthTarget) {
    if (getWhatToAddNext(varObj) === 'INSTRUCTION') addInstructionEntry(varObj);
    else addTaskEntry(varObj);
  }
}

function getWhatToAddNext(varObj: LessonVarObj): 'INSTRUCTION' | 'TASK' {
  const { lesson, learnLUs, learnLUs_instructed, entryArr } = varObj;
  if (lesson.getIfRepLesson() || learnLUs_instructed.size === learnLUs.length) return 'TASK';
  const place = entryArr.length + 1;
  const isPlaceOfInstruction = INSTRUCTION_PLACES.has(place) || place >= FIRST_PLACE_OF_REST;
  // A sentence may wait for signs that are yet to come.
  return isPlaceOfInstruction || !varObj.taskLuStuffSet_instructedReady.size ? 'INSTRUCTION' : 'TASK';
}

function addInstructionEntry(varObj: LessonVarObj): void {
  const { learnLUs_instructed, taskLuStuffSet_instructedNotReady, taskLuStuffSet_instructedReady } = varObj;
  const learnLu = varObj.learnLUs.find((unit) => !learnLUs_instructed.has(unit))!;
  varObj.entryArr.push({ learnLu, isInstruction: true });
  learnLUs_instructed.add(learnLu);
  for (const record of varObj.taskLuStuffArr_byLearnLuId.get(learnLu.getId()) ?? []) {
    varObj.taskLuStuffSet_notInstructed.delete(record);
    taskLuStuffSet_instructedNotReady.add(record);
  }
  for (const record of varObj.taskLuStuffArr) {
    if (record.prereqLUs_notYetInstructed.delete(learnLu)) record.prereqLUs_instructed.add(learnLu);
    if (record.prereqLUs_notYetInstructed.size || !taskLuStuffSet_instructedNotReady.delete(record)) continue;
    taskLuStuffSet_instructedReady.add(record);
  }
}

function addTaskEntry(varObj: LessonVarObj): void {
  const taskLuStuff = getTaskLuObjNextTaskLu(varObj);
  const { learnLu, taskLu, staticTasks, hasHardTaskCapacity } = taskLuStuff;
  taskLuStuff.entryCount += 1;
  taskLuStuff.learnLuStuff.entryCount += 1;
  varObj.entryArr.push({ learnLu, taskLu, taskLuStuff, staticTasks, hasHardTaskCapacity });
}
