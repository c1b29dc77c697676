import type { TaskTypeName } from '@/curriculum/contentTypes';
import type { Task } from './Task';
import type { TaskTypeDescriptor } from './TaskTypeDescriptor';
import { taskTypeDescriptors } from './taskTypeDescriptors';

/** Of a type or of a task's type; nothing for a type that lessons and quizzes don't know. */
export function getTaskTypeDescriptor(nameOrTask: string | Task): TaskTypeDescriptor | undefined {
  if (!nameOrTask) throw new Error('3bfe7a8283');
  const name = typeof nameOrTask === 'string' ? nameOrTask : nameOrTask.getTaskType();
  return Object.hasOwn(taskTypeDescriptors, name) ? taskTypeDescriptors[name as TaskTypeName] : undefined;
}
