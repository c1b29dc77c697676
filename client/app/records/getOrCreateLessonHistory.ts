import { gState } from '@/core/gState';
import type { Lesson } from '@/course/Lesson';
import { LessonHistory } from './LessonHistory';

/** The learner's record of a lesson. A new one is saved by the caller, with its first change. */
export function getOrCreateLessonHistory(lesson: Lesson): LessonHistory {
  if (!lesson) throw new Error('0be40965c2');
  if (lesson.objectType !== 'Lesson') throw new Error('e43b5b46de');
  const lessonId = lesson.getId();
  gState.lessonHistoriesByLessonId[lessonId] ??= new LessonHistory({ lessonId });
  return gState.lessonHistoriesByLessonId[lessonId];
}
