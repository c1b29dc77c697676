import type { Task } from '@/tasks/Task';
import type { LessonVarObj } from './LessonVarObj';
import { taskIsHardTask } from './taskIsHardTask';

/** Puts the tasks and info screens into the order in which the learner meets them. Nothing is asked twice. */
export function addTasksFlow(varObj: LessonVarObj): void {
  const { entryArr, mainFlow, taskArrLast2Hard, taskArrLast2Normal, tasksNotAdded, issueArr } = varObj;
  const hashes = new Set<string>();
  entryArr.forEach(({ task, hardTask, infoScreens = [] }, place) => {
    if (!task) {
      issueArr.push(`No task for entry i ${place}`);
    } else if (place >= entryArr.length - 2) {
      const isNew = (candidate?: Task) =>
        !!candidate && !taskArrLast2Hard.some((other) => other.getHash() === candidate.getHash());
      // Both may ask for the same unit, for which there is one hard task: then any other will do.
      const newHardTask = [hardTask, ...tasksNotAdded.filter(taskIsHardTask)].find(isNew);
      if (newHardTask) taskArrLast2Hard.push(newHardTask);
      taskArrLast2Normal.push(task);
    } else if (hashes.has(task.getHash())) {
      issueArr.push(`Task skipped since already added: ${task.getHash()}`);
    } else {
      hashes.add(task.getHash());
      mainFlow.push(task, ...infoScreens);
    }
  });
}
