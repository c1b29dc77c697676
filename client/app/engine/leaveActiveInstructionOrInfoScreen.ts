/*
 * Goes on from an instruction or info screen. It clears the screen, hands over to the finish of
 * the lesson, the lesson's flow or the next thing to show, and then logs which step was completed.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { sendPlaceFinishedLesson } from '@/course/sendPlaceFinishedLesson';
import { chooseFlowLessonContent } from './chooseFlowLessonContent';
import { logLearnEvent } from './logLearnEvent';
import { showElement } from './showElement';
import { showNextThing } from './showNextThing';
import { traced } from './traced';
import { updateProgressPercentage } from './updateProgressPercentage';

declare module '@/core/registry' {
  interface Registry {
    leaveActiveInstructionOrInfoScreen: typeof leaveActiveInstructionOrInfoScreen;
  }
}

export const leaveActiveInstructionOrInfoScreen = traced(
  'leaveActiveInstructionOrInfoScreen',
  (context: 'LEAVE-INSTRUCTION' | 'LEAVE-INFO-SCREEN'): void => {
    // Read before anything changes: by the time of logging, the next element may already be in
    // gState.
    const { activeInstruction: instructionLu, activeLessonInfoScreen: lessonInfoScreen } = gState;
    showElement(null);
    // Has to be asked first, since a lesson that has just ended can still count as the one the
    // learner is in, and its flow has nothing more to give.
    if (gState.lessonWasJustFinished) sendPlaceFinishedLesson();
    else if (gState.isInNormalLesson || gState.isInStaticLesson) chooseFlowLessonContent(context);
    else {
      showNextThing();
      updateProgressPercentage();
    }
    if (instructionLu) logLearnEvent({ whatUserDid: 'Completed instruction', instructionLu });
    else if (lessonInfoScreen) logLearnEvent({ whatUserDid: 'Completed lesson-info-screen', lessonInfoScreen });
  },
);
registry.leaveActiveInstructionOrInfoScreen = leaveActiveInstructionOrInfoScreen;
