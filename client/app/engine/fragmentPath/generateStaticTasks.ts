import { leaveOutUnreadable } from '@/course/leaveOutUnreadable';
import type { StaticTaskParams } from '@/curriculum/contentTypes';
import { generateShuffledTask } from './generateShuffledTask';
import type { LessonVarObj } from './LessonVarObj';

/** Builds the lesson's hand-written tasks, and hands each to the unit that it asks for. */
export function generateStaticTasks(varObj: LessonVarObj): void {
  const { lesson, luId_replacementTask_nonHard, taskLuStuff_byTaskLuId } = varObj;
  for (const params of (lesson.getStaticTaskParamArr() ?? []).flat()) {
    leaveOutUnreadable(lesson, JSON.stringify(params), () => addStaticTask(params, varObj));
  }
  // What should stand in place of others may be all that was written for a unit.
  for (const [luId, task] of luId_replacementTask_nonHard) {
    for (const record of taskLuStuff_byTaskLuId.get(luId) ?? []) record.staticTasks ??= [task];
  }
}

function addStaticTask(params: StaticTaskParams, varObj: LessonVarObj): void {
  const task = generateShuffledTask(params, varObj.lesson);
  const mainLuId = task.getMainLu().getId();
  const records = varObj.taskLuStuff_byTaskLuId.get(mainLuId);
  if (!records) throw new Error(`The lesson doesn't teach "${mainLuId}"`);
  task.extraParams.isStatic = true;
  for (const record of records) (record.staticTasks ??= []).push(task);
  varObj.staticTasks.add(task);
  varObj.tasksNotAdded.push(task);
}
