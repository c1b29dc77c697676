import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { sleep } from '@/core/sleep';
import { respondToTask } from '@/engine/respondToTask';
import type { Task } from '@/tasks/Task';
import { fromAnswerTaps } from './taskExamples';

interface Params {
  task: Task;
  answerCorrectly: boolean;
}

const pauseMs = settings.autoplayTestSpeed;

/** Answer the active task on screen, at a pace that can be followed. */
export const automaticAnswersByTaskType = fromAnswerTaps((getTaps) => ({
  async fun({ task, answerCorrectly }: Params): Promise<void> {
    for (const _ of getTaps(task, answerCorrectly)) await sleep(pauseMs);
    // Whoever plays along may have answered it or left.
    if (gState.activeTask !== task || task.answerHasBeenSubmitted()) return;
    respondToTask();
    await sleep(pauseMs);
  },
}));
