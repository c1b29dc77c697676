/*
 * Narrows a unit's tasks to those that a run should use next. A sole task that is new both as an
 * object and by its hash is returned alone. Otherwise wishes apply in turn, first for what this
 * run has not added yet, then for what was answered least.
 */
import type { Task } from '@/tasks/Task';
import { type Filter, filterNotTo0WithFunArr } from './filterNotTo0WithFunArr';
import { getLastNew } from './getLastNew';
import type { EntryObj, LessonVarObj } from './LessonVarObj';

/** The tasks to prefer at an entry, the best one first. */
export function filterStaticTasks(tasks: Task[], entry: EntryObj, varObj: LessonVarObj): Task[] {
  const { tasksAdded, hashesTasksAdded } = varObj;
  const isNew = (task: Task) => !tasksAdded.has(task);
  const hasNewHash = (task: Task) => !hashesTasksAdded.has(task.getHash());
  const lastNew = getLastNew(tasks, (task) => isNew(task) && hasNewHash(task));
  if (lastNew) return [lastNew];

  const warn = (description: string) => `No task passes "${description}", ${entry.taskLu?.id}`;
  return filterNotTo0WithFunArr(
    tasks,
    ['Not added yet', isNew, warn('Not added yet')],
    ['Hash not added yet', hasNewHash, warn('Hash not added yet')],
    ...getAnswerCountFilters(varObj),
  ).arr;
}

/** What was asked least in earlier runs comes first. */
export function getAnswerCountFilters(varObj: LessonVarObj): Filter<Task>[] {
  // With a highest count of 3 and a lowest of 1, counts 1, 1, 2, 3 shrink to 1, 1, 2 and then to
  // 1, 1.
  const getCount = (task: Task) => task.extraParams.answerCount ?? 0;
  return [
    ['Answered non-max amount of times', (task) => getCount(task) < varObj.answerCountStatics_highestCount],
    ['Answered min amount of times', (task) => getCount(task) === varObj.answerCountStatics_lowestCount],
  ];
}
