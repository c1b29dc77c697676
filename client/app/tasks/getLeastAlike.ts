import type { Task } from './Task';

/**
 * The tasks that may follow another one best: those about another sign, since its answer was just shown; else those that
 * ask for it in another way. The same question twice in a row looks like a fault.
 */
export function getLeastAlike(tasks: readonly Task[], last: Task | undefined): Task[] {
  if (!last) return [...tasks];
  const likeness = tasks.map((task) => getLikeness(task, last));
  const least = Math.min(...likeness);
  return tasks.filter((_, i) => likeness[i] === least);
}

function getLikeness(task: Task, last: Task): number {
  if (task.getHash() === last.getHash()) return 3;
  if (task.getMainLu() !== last.getMainLu()) return 0;
  return task.taskType === last.taskType ? 2 : 1;
}
