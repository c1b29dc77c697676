/*
 * Adds the ids of what is active in the lesson to an event, and sums up the lesson's history as id
 * lists and counts. `lessonId` and `chatStepId` keep a value the caller has set, while the other
 * ids overwrite it.
 */
import { gState } from '@/core/gState';
import { prodWrap } from '@/core/prodWrap';
import type { EventParams } from './addParamsForEvent';

/** Where in the active lesson the learner is. An event about something earlier says so itself. */
export function addLessonContextParams(params: EventParams): void {
  prodWrap(() => {
    const { activeLesson, activeTask, activeInstruction, activeChatStep, activeConversationStep } = gState;
    // The `!` holds because addParamsForEvent calls this only while there is an active lesson.
    params.lessonId ??= activeLesson!.id;
    if (activeTask) params.taskId = activeTask.id;
    if (activeInstruction) params.instructionId = activeInstruction.id;
    if (activeChatStep) params.chatStepId ??= activeChatStep.id;
    if (activeConversationStep) params.convoStepIndex = activeConversationStep.getIndexInFlow();
    const steps = gState.activeConversationSteps;
    if (steps?.length) params.conversationSteps = steps.map((step) => step.getIndexInFlow()).join(' ');

    const history = gState.activeLessonHistory;
    const chatSteps = history?.chatStepCompletions;
    if (chatSteps?.length) {
      params.chatStepCompletions = chatSteps.map(({ chatStepId }) => chatStepId).join(' ');
      params.chatStepCompletionsLength = chatSteps.length;
    }
    const completions = history?.taskResponsesAndInstructionCompletions;
    if (completions) params.completionsTasksInstructions = completions.length;
  }, 'lrn-cnt-prm');
}
