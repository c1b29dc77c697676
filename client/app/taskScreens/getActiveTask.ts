import { gState } from '@/core/gState';
import type { Task } from '@/tasks/Task';

/** The task on screen, which must be one of the class that the caller can show. */
export function getActiveTask<Class extends new (params: never) => Task>(taskClass: Class): InstanceType<Class> {
  const { activeTask } = gState;
  if (!(activeTask instanceof taskClass)) throw new Error(`5be20c94f7, ${activeTask?.getTaskType()}`);
  return activeTask as InstanceType<Class>;
}
