/*
 * Moves a conversation lesson on by one press. A full conversation video is closed first if one is
 * on. Then the press either leads to the place for finished lessons or marks the step as
 * continued, chooses the next content and refreshes the progress bar.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { sendPlaceFinishedLesson } from '@/course/sendPlaceFinishedLesson';
import { chooseConversationLessonContent } from './chooseConversationLessonContent';
import { getActiveRun } from './getActiveRun';
import { getIfConversationStepIsLastStep } from './registerSignInConversationAsSeen';
import { traced } from './traced';
import { updateProgressPercentage } from './updateProgressPercentage';

declare module '@/core/registry' {
  interface Registry {
    pressContinueInConversation: typeof pressContinueInConversation;
  }
}

export const pressContinueInConversation = traced('pressContinueInConversation', (): void => {
  if (gState.activeFullConvoVidUrl) {
    getActiveRun().history.clickedContinueFromFullConvo();
    gState.activeFullConvoVidUrl = null;
  }
  const step = gState.activeConversationStep;
  if (!step) throw new Error('04d8ea6f7b');
  // The second test also lets the learner out when the last line has been seen but the flag isn't
  // set.
  if (gState.lessonWasJustFinished || getIfConversationStepIsLastStep(step)) {
    sendPlaceFinishedLesson();
    return;
  }
  // The step takes the press before the next content is chosen.
  step.userPressedContinueButton();
  chooseConversationLessonContent();
  notify('User pressed continue in conversation');
  notify('Continued from full convo-video');
  updateProgressPercentage();
});
registry.pressContinueInConversation = pressContinueInConversation;
