/*
 * Tells whether a lesson counts as begun. The statistics are asked first, and the lesson's own
 * history only if they don't know of a start; there, one recorded step of whatever kind is enough.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { getIfLessonIsDone } from '@/course/getIfLessonIsDone';
import { getLessonHistory } from '@/course/getLessonHistory';
import type { Lesson } from '@/course/Lesson';

declare module '@/core/registry' {
  interface Registry {
    lessonHasBeenStarted: typeof lessonHasBeenStarted;
  }
}

/** Begun and not finished yet. */
export function lessonHasBeenStarted(lesson: Lesson): boolean {
  if (lesson?.objectType !== 'Lesson') throw new Error('6b0ed2f948');
  // Comes before the other two sources, as a finished lesson has left traces in them as well.
  if (getIfLessonIsDone(lesson)) return false;
  return !!gState.statsObject?.getIfUserHasInitiatedLesson(lesson) || getIfLessonHistorySaysOtherwise(lesson);
}
registry.lessonHasBeenStarted = lessonHasBeenStarted;

/** Older builds kept no list of entries. */
function getIfLessonHistorySaysOtherwise(lesson: Lesson): boolean {
  const history = getLessonHistory(lesson);
  if (!history) return false;
  const steps = [
    history.getTaskResponsesAndInstructionCompletions(),
    history.getLessonInfoScreenCompletions(),
    history.getChatStepCompletions(),
    history.getConversationSteps(),
  ];
  // A missing list counts like an empty one.
  return steps.some((list) => !!list?.length);
}
