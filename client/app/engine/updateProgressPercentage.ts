/*
 * Works out the progress of the current run and puts it into gState for the bar and into the
 * lesson history. A practice session is asked first, then the flow state; chat and conversation
 * lessons have their share computed here from the last step reached.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { prodWrap } from '@/core/prodWrap';
import { report } from '@/core/report';
import type { Lesson } from '@/course/Lesson';
import { traced } from './traced';

/** Works out how far the learner is in the lesson or session, and moves the bar there. */
export const updateProgressPercentage = (): void =>
  void prodWrap(
    traced('updateProgressPercentage', () => {
      const percentage = getProgressOfRun();
      // Negated so that NaN is refused as well: NaN < 0 would be false and let it through.
      if (!(percentage >= 0)) throw new Error(`8a5d03fe7c, ${percentage}`);
      const isTooHigh = percentage > 100;
      // At 104, for example, gState keeps its former value, while the history gets 100.
      if (!isTooHigh) gState.progressPercentage = percentage;
      if (gState.activeLesson) gState.activeLessonHistory?.updateProgressPercentage(Math.min(percentage, 100));
      // Without a lesson, a value that is too high has changed nothing, so there is nothing to
      // announce.
      if (gState.activeLesson || !isTooHigh) notify('Progress-bar percentage was changed');
      if (isTooHigh) report('progressPercentage > 100');
    }),
    'updateProgressPercentage',
  );

/** 0 to 100. */
export function getProgressOfRun(): number {
  const { activeRepSession, activeFlowState, activeLesson } = gState;
  if (activeRepSession) return activeRepSession.getPercentProgress();
  if (activeFlowState) return activeFlowState.getProgressPercentage();
  if (activeLesson?.isChatLesson()) return getChatLessonProgressPercentage(activeLesson);
  if (activeLesson?.isConversationLesson()) return getConversationLessonProgressPercentage(activeLesson);
  throw new Error('61f7ab3d90');
}

function getChatLessonProgressPercentage(lesson: Lesson): number {
  const steps = lesson.getChatFlow();
  // The furthest completed step counts, even if one before it was left out. Without a history no
  // step matches, and the index is -1.
  const last = steps.findLastIndex((step) => gState.activeLessonHistory?.whetherChatStepHasBeenCompleted(step));
  return getShare(last, steps.length);
}

function getConversationLessonProgressPercentage(lesson: Lesson): number {
  const last = gState.activeLessonHistory?.getIndexInFlowOfLastConversationStep();
  return last ? getShare(last, lesson.getConversationFlow().length) : 0;
}

/** Of a flow up to an index; -1 for none of it. */
function getShare(index: number, length: number): number {
  if (index < 0) return 0;
  // In a flow of 5 steps, index 2 gives 2 / 4, so 50, and index 4 gives 100. A single step would
  // mean dividing by zero, so it counts as the whole.
  return length === 1 ? 100 : Math.floor((index / (length - 1)) * 100);
}
