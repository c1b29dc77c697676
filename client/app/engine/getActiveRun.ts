import { gState } from '@/core/gState';

/** The active lesson and the record of it. */
export function getActiveRun() {
  const { activeLesson: lesson, activeLessonHistory: history } = gState;
  if (!lesson || !history) throw new Error(`d49b06f1ea, ${lesson?.getId()}`);
  return { lesson, history };
}
