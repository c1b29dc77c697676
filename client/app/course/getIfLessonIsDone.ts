import { gState } from '@/core/gState';
import { secondaryStorage } from '@/core/secondaryStorage';
import type { Lesson } from './Lesson';

/** Whether the learner has ever finished the lesson, on this device or another. */
export function getIfLessonIsDone(lesson: Lesson): boolean {
  if (!lesson) throw new Error('a75a50aacb');
  if (!gState.statsObject) return false;
  return (
    !!gState.statsObject.getLessonCompletionHistory(lesson) ||
    secondaryStorage.getIfValueIsThere('DONE_LESSONS', lesson.getId())
  );
}
