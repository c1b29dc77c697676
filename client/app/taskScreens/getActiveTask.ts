import { gState } from '@/core/gState';
import type { TaskClass } from '@/tasks/taskClassesByType';

/** The task on screen, which must be one of the class that the caller can show. */
export function getActiveTask<Class extends TaskClass>(taskClass: Class): InstanceType<Class> {
  const { activeTask } = gState;
  if (!(activeTask instanceof taskClass)) throw new Error(`5be20c94f7, ${activeTask?.getTaskType()}`);
  return activeTask as InstanceType<Class>;
}
