/*
 * Passes the chosen unit to the active conversation step and moves on to a task if the step says
 * it is time for one. The notification comes last, so listeners see the state after both.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { chooseTaskForConversationStep } from './chooseTaskForConversationStep';
import { traced } from './traced';

declare module '@/core/registry' {
  interface Registry {
    pickOptionInConversation: typeof pickOptionInConversation;
  }
}

/** The learner chooses what to say. */
export const pickOptionInConversation = traced('pickOptionInConversation', (unit: LanguageUnit): void => {
  const step = gState.activeConversationStep;
  // Picking needs an active step; without one, nothing is recorded or announced.
  if (!step) throw new Error('5067eb1a4f');
  // The choice must be recorded before the step is asked about a task, since the answer may depend
  // on it.
  step.userPickedOption(unit);
  if (step.whetherTimeToShowTask()) chooseTaskForConversationStep();
  notify('User picked option in conversation');
});
registry.pickOptionInConversation = pickOptionInConversation;
