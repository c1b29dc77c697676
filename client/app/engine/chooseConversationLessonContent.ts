/*
 * Extends a conversation by at most one step per run and publishes the result to the history and
 * gState. Nothing is published while the number of steps stays the same, so repeated runs neither
 * notify nor add points again.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { settings } from '@/core/settings';
import type { ConversationStep } from '@/course/ConversationStep';
import type { Lesson } from '@/course/Lesson';
import { isIos } from '@/platform/os';
import type { LessonHistory } from '@/records/LessonHistory';
import { addPointsForLearnStep } from './addPointsForLearnStep';
import { chooseTaskForConversationStep } from './chooseTaskForConversationStep';
import { getActiveRun } from './getActiveRun';
import { getNextConversationStep } from './getNextConversationStep';
import { logLearnEvent } from './logLearnEvent';
import { traced } from './traced';

/** Adds the next line of a conversation once the learner is done with the last one. */
export const chooseConversationLessonContent = traced('chooseConversationLessonContent', (): void => {
  const { lesson, history } = getActiveRun();
  // The other platforms would have to load the film first.
  if (isIos && history.getIfToShowFullConvoVid()) gState.activeFullConvoVidUrl = lesson.getFullConvoUrl();
  const steps = getStepsToShow(lesson, history);
  if (steps.length !== gState.activeConversationSteps?.length) publish(steps, history);
});

function getStepsToShow(lesson: Lesson, history: LessonHistory): ConversationStep[] {
  const steps = history.getConversationSteps() ?? [];
  const last = steps.at(-1);
  if (!last) return lesson.getConversationFlow().slice(0, 1);
  // With the continue button turned off in the settings, having seen the sign is enough to move
  // on.
  const hasContinued = last.whetherUserHasPressedContinueButton() || !settings.haveContinueConversationButton;
  const next = last.whetherSignHasBeenSeenByUser() && hasContinued && getNextConversationStep(lesson, history, last);
  // Builds a new array instead of pushing, so the steps read from the history stay as they were
  // until publish hands over the longer list.
  return next ? [...steps, next] : steps;
}

function publish(steps: ConversationStep[], history: LessonHistory): void {
  // Read before the state is overwritten, because the log entry is about the step being left. At
  // the start there is none, and nothing is logged.
  const previous = gState.activeConversationStep;
  const step = steps.at(-1);
  if (!step) throw new Error('6fb2d04e93');
  if (previous) logLearnEvent({ whatUserDid: 'Completed conversation-step', conversationStep: previous });
  history.specifyConversationSteps(steps);
  gState.activeConversationSteps = steps;
  gState.activeConversationStep = step;
  gState.leftRecentlyAnsweredTaskInConversation = null;
  // The new step must already be the active one here, since the task chooser gets no argument
  // telling it which step to serve.
  if (step.whetherTimeToShowTask()) chooseTaskForConversationStep();
  notify('Conversation-step was added');
  addPointsForLearnStep({ conversationStep: step });
}
