import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { trackObj } from '@/core/trackObj';
import { chooseChatLessonContent } from './chooseChatLessonContent';
import { chooseConversationLessonContent } from './chooseConversationLessonContent';
import { chooseFlowLessonContent } from './chooseFlowLessonContent';
import { loadForNextThing } from './loadForNextThing';
import { traced } from './traced';

/** What just happened. */
export type LearnContext = 'LESSON-ENTER' | 'ANSWERED-TASK' | 'DID-INSTRUCTION' | 'DID-INFO-SCREEEN';

/**
 * Prepares what comes next in any kind of lesson or practice session. Normal and static lessons and conversations move on
 * later, when the learner leaves the step.
 */
export const chooseThingToShow = traced('chooseThingToShow', (context: LearnContext): void => {
  trackObj.KEY(context, 'chooseThingToShow');
  const isEntering = context === 'LESSON-ENTER';
  if (gState.activeLesson?.getFlowState() || gState.activeFlowState) {
    if (isEntering) chooseFlowLessonContent('LESSON-ENTER');
  } else if (gState.isDoingTaskRepetition || gState.isDoingFlashcardRepetition) registry.chooseRepetitionContent!();
  else if (gState.isInChatLesson) chooseChatLessonContent();
  else if (gState.isInConversationLesson) {
    if (isEntering) enterConversation();
  } else if (gState.activePage === 'ScreenTestingPage') return;
  else throw new Error('b30f7de2c9');
  loadForNextThing();
});

function enterConversation(): void {
  gState.activeConversationStep = null;
  gState.activeConversationSteps = null;
  chooseConversationLessonContent();
}
