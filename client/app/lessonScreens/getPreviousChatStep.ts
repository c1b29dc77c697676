import { gState } from '@/core/gState';
import type { ChatStep } from '@/course/ChatStep';

/** The step shown before this one; nothing for the first. */
export function getPreviousChatStep(chatStep: ChatStep): ChatStep | undefined {
  const steps = gState.activeChatSteps ?? [];
  return steps[steps.indexOf(chatStep) - 1];
}
