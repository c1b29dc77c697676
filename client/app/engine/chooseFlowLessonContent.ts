/*
 * Advances the active lesson's flow state and shows the element it arrives at. The lesson's own
 * flow state takes precedence over the one in gState, which is then set to match. Without an
 * element, the screen is cleared and the lesson is either finished or reported as having no
 * content.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { trackObj } from '@/core/trackObj';
import { sendPlaceFinishedLesson } from '@/course/sendPlaceFinishedLesson';
import { registerFinishActiveLesson } from './registerFinishActiveLesson';
import { moveToElement, showElement } from './showElement';
import { traced } from './traced';

/** What the learner just did. */
export type FlowContext =
  'LESSON-ENTER' | 'LEAVE-TASK' | 'LEAVE-INSTRUCTION' | 'LEAVE-INFO-SCREEN' | 'LEAVE-FLOW-SCREEN' | 'UNSPECIFIED';

/** Moves a normal or static lesson on by one element, or ends it. Who enters the lesson sees where they left. */
export const chooseFlowLessonContent = traced('chooseFlowLessonContent', (context: FlowContext): void => {
  trackObj.KEY(context, 'chooseFlowLessonContent');
  const lesson = gState.activeLesson;
  if (!lesson) throw new Error('fa02c9613e');
  const flowState = lesson.getFlowState() ?? gState.activeFlowState;
  if (!flowState) throw new Error('39b7e1d0a8');
  gState.activeFlowState = flowState;

  const previous = flowState.getCurrentElement();
  // Entering keeps the current element if there is one; every other context moves on, as does a
  // first entry.
  if (context !== 'LESSON-ENTER' || !previous) flowState.setNextElement();
  const element = flowState.getCurrentElement();
  if (!element) {
    showElement(null);
    if (flowState.getIfFinished()) sendPlaceFinishedLesson();
    else report(`A lesson without content, ${lesson.getId()}`);
    return;
  }
  moveToElement(element);
  // Notifies only when exactly one of the two elements is a flow-screen, so moving between two of
  // them stays silent.
  if ((previous?.objectType === 'FlowScreen') !== (element.objectType === 'FlowScreen'))
    notify('Removed/added flow-screen');
  if (flowState.getIfFinished()) registerFinishActiveLesson();
});
