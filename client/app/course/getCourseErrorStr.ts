import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { LessonId } from '@/curriculum/contentTypes';

declare module '@/core/registry' {
  interface Registry {
    contentErrorsByLessonId: Record<LessonId, string[]>;
  }
}

/** The lessons that were left out and the errors in the others, for developers; of one lesson or of all. */
export function getCourseErrorStr(lessonId?: LessonId): string {
  const { messagesNonReadyLessons, contentErrorsByLessonId } = gState;
  const isAskedFor = ([id]: [LessonId, unknown]) => !lessonId || id === lessonId;

  const leftOut = Object.entries(messagesNonReadyLessons).filter(isAskedFor);
  const faulty = Object.entries(contentErrorsByLessonId).filter(isAskedFor);
  if (faulty.length) registry.contentErrorsByLessonId = contentErrorsByLessonId;
  return [
    ...leftOut.map(([id, message]) => `${id} not included: ${message}\n`),
    leftOut.length ? '\n\n' : '',
    ...faulty.map(([id, errors]) => `\n\n⚠️ Errors 📘${id}:\n${errors.map((error) => `- ${error}`).join('\n')}\n\n`),
  ].join('');
}
