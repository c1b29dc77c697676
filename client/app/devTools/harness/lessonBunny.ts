import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { sleep } from '@/core/sleep';
import { onPressContinueIcon } from '@/engine/onPressContinueIcon';
import { automaticAnswersByTaskType } from '../automaticAnswersByTaskType';

const PAUSE_MS = 50;
const STEP_MS = 1500;

/** Answers the task on screen and goes on. */
export async function devAnswer(): Promise<void> {
  const { activeTask } = gState;
  if (activeTask) {
    await automaticAnswersByTaskType[activeTask.getTaskType()].fun({ task: activeTask, answerCorrectly: true });
    await sleep(PAUSE_MS);
  }
  onPressContinueIcon();
}

/** Takes the lesson on screen to its end. */
export async function lessonBunnyWholeThing(getIfToStop: () => boolean = () => false): Promise<void> {
  while (gState.activePage === 'LessonPage' && !getIfToStop()) {
    devAnswer();
    await sleep(STEP_MS);
  }
}

/** Leaves the last step to whoever watches. */
export const lessonBunny = () =>
  lessonBunnyWholeThing(() => (gState.lessonFlowStepsAheadNumberEstimate ?? Number.POSITIVE_INFINITY) <= 1);

registry.taskBunny = devAnswer;
registry.lessonBunnyWholeThing = () => lessonBunnyWholeThing();
registry.lessonBunny = lessonBunny;
