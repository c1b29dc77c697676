/*
 * Handles the end of a signed line in a conversation lesson: the step is marked as seen, and if no
 * step can follow, the lesson is registered as finished. The continue button uses the same
 * last-step test to decide whether to leave the lesson.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import type { ConversationStep } from '@/course/ConversationStep';
import { getActiveRun } from './getActiveRun';
import { getNextConversationStep } from './getNextConversationStep';
import { registerFinishActiveLesson } from './registerFinishActiveLesson';
import { traced } from './traced';

declare module '@/core/registry' {
  interface Registry {
    registerSignInConversationAsSeen: typeof registerSignInConversationAsSeen;
  }
}

/** A line was signed to its end, or couldn't be. Its view says which one: by now another may be on. */
export const registerSignInConversationAsSeen = traced(
  'registerSignInConversationAsSeen',
  (step: ConversationStep | null = gState.activeConversationStep): void => {
    // A call that comes after the lesson was left does nothing.
    if (!gState.activeLesson) return;
    if (!step) throw new Error('e4772d3fb0');
    if (step !== gState.activeConversationStep) return;
    // Must come before the last-step test, which is false for a step whose sign hasn't been seen.
    step.userSawSign();
    if (getIfConversationStepIsLastStep(step)) registerFinishActiveLesson();
    notify('User saw sign in conversation');
  },
);
registry.registerSignInConversationAsSeen = registerSignInConversationAsSeen;

/** Seen, and nothing can follow. */
export function getIfConversationStepIsLastStep(step: ConversationStep): boolean {
  const { lesson, history } = getActiveRun();
  return step.whetherSignHasBeenSeenByUser() && !getNextConversationStep(lesson, history, step);
}
