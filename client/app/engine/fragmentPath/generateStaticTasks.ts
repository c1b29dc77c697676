import { shuffleInPlace } from '@/core/shuffleInPlace';
import { copyPlain } from '@/course/copyPlain';
import { generateAnswerableTask } from '@/course/generateAnswerableTask';
import { leaveOutUnreadable } from '@/course/leaveOutUnreadable';
import type { StaticTaskParams } from '@/curriculum/contentTypes';
import type { LessonVarObj } from './LessonVarObj';

/** Builds the lesson's hand-written tasks, and hands each to the unit that it asks for. */
export function generateStaticTasks(varObj: LessonVarObj): void {
  const { lesson } = varObj;
  for (const params of (lesson.getStaticTaskParamArr() ?? []).flat()) {
    leaveOutUnreadable(lesson, JSON.stringify(params), () => addStaticTask(copyPlain(params), varObj));
  }
}

function addStaticTask(params: StaticTaskParams, varObj: LessonVarObj): void {
  if (params.options) shuffleInPlace(params.options);
  const task = generateAnswerableTask(params, varObj.lesson);
  const mainLuId = task.getMainLu().getId();
  const record = varObj.taskLuStuff_byTaskLuId.get(mainLuId);
  if (!record) throw new Error(`The lesson doesn't teach "${mainLuId}"`);
  task.extraParams.isStatic = true;
  (record.staticTasks ??= []).push(task);
  varObj.staticTasks.add(task);
  varObj.tasksNotAdded.push(task);
}
