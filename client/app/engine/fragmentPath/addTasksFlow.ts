import type { LessonVarObj } from './LessonVarObj';

/** Puts the tasks and info screens into the order in which the learner meets them. Nothing is asked twice. */
export function addTasksFlow(varObj: LessonVarObj): void {
  const { entryArr, mainFlow, taskArrLast2Hard, taskArrLast2Normal, issueArr } = varObj;
  const hashes = new Set<string>();
  entryArr.forEach(({ task, hardTask, infoScreens = [] }, place) => {
    if (!task) {
      issueArr.push(`No task for entry i ${place}`);
    } else if (place >= entryArr.length - 2) {
      if (hardTask) taskArrLast2Hard.push(hardTask);
      taskArrLast2Normal.push(task);
    } else if (hashes.has(task.getHash())) {
      issueArr.push(`Task skipped since already added: ${task.getHash()}`);
    } else {
      hashes.add(task.getHash());
      mainFlow.push(task, ...infoScreens);
    }
  });
}
