/*
 * Leaves an answered task by the route that fits what the learner is doing: the flow of a lesson,
 * a quiz or a conversation. An active lesson with a flow state takes precedence over the other
 * two, and a state that fits none of them throws.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { goPage } from '@/navigation/goPage';
import { chooseFlowLessonContent } from './chooseFlowLessonContent';
import { completeRepSession } from './completeRepSession';
import { showElement } from './showElement';
import { showNextThing } from './showNextThing';
import { traced } from './traced';

declare module '@/core/registry' {
  interface Registry {
    leaveActiveTask: typeof leaveActiveTask;
  }
}

/** Goes on from an answered task. A second tap on the way there finds the next one, which stays. */
export const leaveActiveTask = traced('leaveActiveTask', (): void => {
  if (!gState.activeTask?.answerHasBeenSubmitted()) return;
  if (gState.activeLesson?.getFlowState()) chooseFlowLessonContent('LEAVE-TASK');
  else if (gState.isDoingTaskRepetition) leaveQuizTask();
  else if (gState.isInConversationLesson) {
    showElement(null);
    // No next element is chosen here. The flag and the notification tell the conversation that its
    // task is done.
    gState.leftRecentlyAnsweredTaskInConversation = true;
    notify('Moved on from answered task in conversation');
  } else throw new Error('f70b5c3d1e');
});
registry.leaveActiveTask = leaveActiveTask;

function leaveQuizTask(): void {
  showElement(null);
  // A threshold and not an equality, because progress can jump past 100, for example to 107.
  if (gState.activeRepSession!.getPercentProgress() >= 100) {
    goPage('FinishedRepetitionPage');
    completeRepSession();
  }
  showNextThing();
}
