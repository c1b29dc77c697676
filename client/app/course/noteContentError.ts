import { gState } from '@/core/gState';
import type { Lesson } from './Lesson';

/** Keeps what is wrong with a lesson's content for its makers. The lesson goes on without it. */
export function noteContentError(lesson: Lesson, text: string): void {
  lesson.contentErrors = gState.contentErrorsByLessonId[lesson.id] ??= [];
  if (!lesson.contentErrors.includes(text)) lesson.contentErrors.push(text);
}
