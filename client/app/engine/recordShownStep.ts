import { gState } from '@/core/gState';
import { completeInstruction } from './completeInstruction';
import { completeLessonInfoScreen } from './completeLessonInfoScreen';
import { updateProgressPercentage } from './updateProgressPercentage';

/**
 * Called by the learn screen after each drawing: instructions and info screens are done by being seen. Each step counts
 * once, however often it is drawn and whether the learner left the lesson in between.
 */
export function recordShownStep(): void {
  gState.whenShownLastLearnThing ??= Date.now();
  const { activeFlowState: flowState, activeInstruction, activeLessonInfoScreen } = gState;
  const element = activeInstruction ?? activeLessonInfoScreen;
  if (!element || flowState?.lastElement === element) return;
  if (activeInstruction) {
    completeInstruction();
    flowState?.logInstructionCompletion(activeInstruction);
    if (flowState) updateProgressPercentage();
  } else {
    completeLessonInfoScreen();
    if (flowState) flowState.lastElement = element;
  }
}
