import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Task } from '@/tasks/Task';
import type { LessonVarObj } from './LessonVarObj';
import { taskIsHardTask } from './taskIsHardTask';
import { taskIsWaitingForInstructions } from './taskIsWaitingForInstructions';

/** Entries that are still empty ask for something else that teachers wrote for the lesson, and that came up by then. */
export function addFallbackTasks(varObj: LessonVarObj): void {
  const { lesson, learnLUs, entryArr, taskLuStuff_byTaskLuId, tasksNotAdded, tasksAdded, hashesTasksAdded } = varObj;
  const introduced = new Set<LanguageUnit>();
  const isTooEarly = (task: Task) =>
    lesson.getIfRepLesson()
      ? taskIsWaitingForInstructions(task, introduced, new Set(learnLUs), varObj)
      : !taskLuStuff_byTaskLuId.get(task.getMainLu().getId())?.some(({ learnLu }) => introduced.has(learnLu));
  const take = (test: (task: Task) => boolean): Task | undefined => {
    const task = tasksNotAdded.find((candidate) => test(candidate) && !isTooEarly(candidate));
    if (!task) return undefined;
    task.extraParams.isFallback = true;
    tasksAdded.add(task);
    hashesTasksAdded.add(task.getHash());
    return task;
  };

  entryArr.forEach((entry, place) => {
    // Some units aren't introduced, but asked for at once.
    if (!entry.taskLu) introduced.add(entry.learnLu);
    entry.task ??= take((task) => !taskIsHardTask(task));
    if (place < entryArr.length - 2) return;
    entry.hardTask ??= take((task) => taskIsHardTask(task) && !tasksAdded.has(task));
  });
}
