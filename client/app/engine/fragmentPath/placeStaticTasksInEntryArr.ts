import type { Task } from '@/tasks/Task';
import { filterStaticTasks } from './filterStaticTasks';
import type { LessonVarObj } from './LessonVarObj';
import { taskIsHardTask } from './taskIsHardTask';

/** Gives each entry one of the ordinary tasks written for its unit, and one of the hard ones, as far as there are any. */
export function placeStaticTasksInEntryArr(varObj: LessonVarObj): void {
  for (const entry of varObj.entryArr) {
    const { staticTasks, taskLu } = entry;
    if (!staticTasks?.length || !taskLu) continue;
    const pick = (areHard: boolean) =>
      filterStaticTasks(
        staticTasks.filter((task) => taskIsHardTask(task) === areHard),
        entry,
        varObj,
      )[0];

    const replacement = varObj.luId_replacementTask_nonHard.get(taskLu.getId());
    entry.task = notePlacement(replacement ?? pick(false), varObj);
    entry.hardTask = notePlacement(pick(true), varObj);
  }
}

function notePlacement(task: Task | undefined, varObj: LessonVarObj): Task | undefined {
  if (!task) return undefined;
  task.extraParams.placementCount = (task.extraParams.placementCount ?? 0) + 1;
  varObj.tasksAdded.add(task);
  varObj.hashesTasksAdded.add(task.getHash());
  return task;
}
