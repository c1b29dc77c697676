import { gState } from '@/core/gState';
import { completeInstruction } from './completeInstruction';
import { completeLessonInfoScreen } from './completeLessonInfoScreen';
import { updateProgressPercentage } from './updateProgressPercentage';

/**
 * Called by the learn screen after each drawing: instructions and info screens are done by being seen. Each step counts
 * once, however often it is drawn and whether the learner left the lesson in between.
 */
export function recordShownStep(): void {
  const { activeFlowState: flowState, activeInstruction, activeLessonInfoScreen } = gState;
  const element = activeInstruction ?? activeLessonInfoScreen ?? gState.activeFlowScreen ?? gState.activeTask;
  if (!element) return;
  if (flowState?.lastElement === element) {
    gState.whenShownLastLearnThing ??= Date.now();
    return;
  }
  gState.whenShownLastLearnThing = Date.now();
  if (activeInstruction) {
    completeInstruction();
    flowState?.logInstructionCompletion(activeInstruction);
    if (flowState) updateProgressPercentage();
    return;
  }
  if (activeLessonInfoScreen) completeLessonInfoScreen();
  if (flowState) flowState.lastElement = element;
}
