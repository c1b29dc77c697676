/*
 * Takes one step in the lesson or quiz on screen per call: the shared state is tried branch by
 * branch, and the first match decides what is pressed, answered or said. Steps that go through
 * "after" wait 0.8 seconds and are dropped if the lesson has been left or the player turned off by
 * then.
 */
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { sleep } from '@/core/sleep';
import { onPressContinueIcon } from '@/engine/onPressContinueIcon';
import { automaticAnswersByTaskType } from '../automaticAnswersByTaskType';
import { playChatStep, playConversationStep, USUAL_RATIO } from '../playLessonStep';

const PAUSE_MS = 800;
const lessonPages = new Set(['LessonPage', 'RepetitionWithTasksPage']);

export const isLessonOnScreen = (): boolean => lessonPages.has(gState.activePage);

/** Does what the learner of the lesson or quiz on screen does next, at a pace that can be followed. */
export async function playLessonOnScreen(): Promise<void> {
  const { activeTask, activeChatStep } = gState;
  if (gState.activeInstruction) await after(onPressContinueIcon);
  else if (gState.lessonWasJustFinished) onPressContinueIcon();
  else if (activeTask) {
    // With a ratio of 0.9, say, the draw must be above 0.1, so about nine answers in ten are
    // right.
    const answerCorrectly = Math.random() > 1 - USUAL_RATIO;
    await automaticAnswersByTaskType[activeTask.getTaskType()].fun({ task: activeTask, answerCorrectly });
    await after(onPressContinueIcon);
  } else if (gState.activeLessonInfoScreen) await after(onPressContinueIcon);
  else if (gState.activeFlowScreen) onPressContinueIcon();
  else if (gState.isInConversationLesson) await after(playConversationStep);
  else if (gState.isInChatLesson) {
    // A chat lesson without a step has nothing to play, so it stops with an error.
    if (!activeChatStep) throw new Error('ef262a78de');
    playChatStep(activeChatStep);
  }
}

/** Whoever plays along may have left meanwhile. */
async function after(goOn: () => void): Promise<void> {
  await sleep(PAUSE_MS);
  if (!settings.playthroughTurnedOff && isLessonOnScreen()) goOn();
}
