import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Task } from '@/tasks/Task';
import type { LessonVarObj } from './LessonVarObj';
import { taskIsHardTask } from './taskIsHardTask';
import { taskIsWaitingForInstructions } from './taskIsWaitingForInstructions';

/** Entries that are still empty ask for something else that teachers wrote for the lesson. */
export function addFallbackTasks(varObj: LessonVarObj): void {
  const { entryArr, tasksNotAdded, tasksAdded, hashesTasksAdded } = varObj;
  const prior = new Set<LanguageUnit>();
  const after = new Set(varObj.learnLUs);
  const take = (test: (task: Task) => boolean): Task | undefined => {
    const task = tasksNotAdded.find(
      (candidate) => test(candidate) && !taskIsWaitingForInstructions(candidate, prior, after, varObj),
    );
    if (!task) return undefined;
    task.extraParams.isFallback = true;
    tasksAdded.add(task);
    hashesTasksAdded.add(task.getHash());
    return task;
  };

  entryArr.forEach((entry, place) => {
    if (entry.isInstruction) {
      prior.add(entry.learnLu);
      after.delete(entry.learnLu);
    }
    entry.task ??= take((task) => !taskIsHardTask(task));
    if (place < entryArr.length - 2) return;
    entry.hardTask ??= take((task) => taskIsHardTask(task) && !tasksAdded.has(task));
  });
}
