import type { Task } from '@/tasks/Task';
import type { AnyTaskTypeName } from '@/tasks/taskTypes';

const HARD_TYPES = new Set<AnyTaskTypeName>([
  'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS',
  'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS',
]);

/** Whether a task is one for the end of a lesson. The verdict, or what a teacher says, stays on the task. */
export function taskIsHardTask(task: Task): boolean {
  if (!task?.taskType) throw new Error('f4a6d90c72');
  task.extraParams.isHardTask ??= HARD_TYPES.has(task.taskType) || isLongSequence(task);
  return task.extraParams.isHardTask;
}

const isLongSequence = (task: Task): boolean =>
  task.taskType === 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE' && (task.getOptionRows()?.length ?? 0) >= 2;
