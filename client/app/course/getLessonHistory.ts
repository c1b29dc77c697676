import { gState } from '@/core/gState';
import type { LessonId } from '@/curriculum/contentTypes';
import type { LessonHistory } from '@/records/LessonHistory';
import type { Lesson } from './Lesson';

/** The learner's record of a lesson, if they have one. */
export function getLessonHistory(lesson: Lesson | LessonId): LessonHistory | undefined {
  if (!lesson) throw new Error('50733b8558');
  return gState.lessonHistoriesByLessonId[typeof lesson === 'string' ? lesson : lesson.getId()];
}
