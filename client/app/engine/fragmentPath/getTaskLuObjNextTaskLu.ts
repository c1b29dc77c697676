/*
 * Decides which unit the next asking entry is about. Candidates are all records in a repetition
 * lesson, and otherwise just those whose introductions are done. A sole unasked record with static
 * tasks is taken at once; else a list of wishes narrows the field and chance picks from what is
 * left.
 */
import { pickRandom } from '@/tasks/pickRandom';
import { type Filter, filterNotTo0WithFunArr } from './filterNotTo0WithFunArr';
import { getLastNew } from './getLastNew';
import { getLUsInstructedAfter, getLUsInstructedPrior } from './getLUsInstructed';
import type { LessonVarObj, TaskLuStuff } from './LessonVarObj';
import { taskIsHardTask } from './taskIsHardTask';
import { taskIsWaitingForInstructions } from './taskIsWaitingForInstructions';

/**
 * With a target of 17 this holds from 15 entries on, so for the entries at index 15 and 16.
 */
export const getIfNextEntryIsAmongLast2 = ({ entryArr, lengthTarget }: LessonVarObj): boolean =>
  entryArr.length >= lengthTarget - 2;

/** Chooses what the next task asks for. */
export function getTaskLuObjNextTaskLu(varObj: LessonVarObj): TaskLuStuff {
  const candidates = varObj.lesson.getIfRepLesson() ? varObj.taskLuStuffArr : varObj.taskLuStuffSet_instructedReady;
  // If only C of A, B and C is unasked, the first wish would leave one item and end the filtering,
  // and C would have just one chance in three.
  const lastUnasked = getLastNew(candidates, (record) => !record.entryCount && !!record.staticTasks);
  if (lastUnasked) return lastUnasked;
  const { arr, logArr } = filterNotTo0WithFunArr(candidates, ...getWishes(varObj));
  if (logArr) varObj.logArrs.push(logArr);
  return pickRandom(arr);
}

function getWishes(varObj: LessonVarObj): Filter<TaskLuStuff>[] {
  const isRepLesson = varObj.lesson.getIfRepLesson();
  const amongLast2 = getIfNextEntryIsAmongLast2(varObj);
  // Undefined before the first entry; the wish about the previous task then lets every record
  // pass.
  const previous = varObj.entryArr.at(-1)?.taskLu;
  const countTasks = ({ staticTasks = [] }: TaskLuStuff) => staticTasks.length;
  // Order is weight. With entry counts 1, 1 and 2, the first wish passes none and changes nothing,
  // and the second keeps the two records that were shown once.
  return [
    ['Not shown already', (record) => record.entryCount === 0],
    ['Not shown twice', (record) => record.entryCount < 2],
    ['Not shown 3 times', (record) => record.entryCount < 3],
    ['≥1 ready task generated or static task', (record) => hasReadyTask(record, amongLast2, varObj)],
    [
      'Is sentence or has static task (if not among last 2), or fit for last 2 (and among last 2)',
      (record) => (amongLast2 ? !!record.hasHardTask || record.taskLu.getIfWord() : countTasks(record) >= 1),
    ],
    ['Has static task', (record) => countTasks(record) >= 1],
    ['Needs not be saved for last to', (record) => amongLast2 || !record.hasHardTaskCapacity],
    ['Not same as previous task', (record) => record.taskLu !== previous],
    ['Has ≥2 static tasks', (record) => countTasks(record) >= 2],
    ['Is fragment', (record) => isRepLesson || record.taskLu !== record.learnLu],
  ];
}

/** Hard tasks are for the end, the others for all that comes before. */
function hasReadyTask(record: TaskLuStuff, amongLast2: boolean, varObj: LessonVarObj): boolean {
  // For a unit that was asked before, this covers only what was introduced ahead of that first
  // time, not all that has been introduced by now.
  const prior = getLUsInstructedPrior(record, varObj);
  const after = getLUsInstructedAfter(record, varObj);
  return !!record.staticTasks?.some(
    (task) =>
      taskIsHardTask(task) === amongLast2 &&
      !varObj.hashesTasksAdded.has(task.getHash()) &&
      !taskIsWaitingForInstructions(task, prior, after, varObj),
  );
}
