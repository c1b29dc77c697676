import { respondToTask } from '@/engine/respondToTask';
import type { Task } from '@/tasks/Task';
import { fromAnswerTaps } from './taskExamples';

/** Answer the active task at once, for players that show nothing. */
export const autoAnswerScriptsByTaskType = fromAnswerTaps((getTaps) => (task: Task, answerCorrectly: boolean): void => {
  Array.from(getTaps(task, answerCorrectly));
  respondToTask();
});
