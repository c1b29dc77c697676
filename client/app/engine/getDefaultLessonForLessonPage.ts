import { devParams } from '@/core/devParams';
import { getCourse } from '@/course/getCourse';
import { getLesson } from '@/course/getLesson';
import type { Lesson } from '@/course/Lesson';

/** For developers, who open the lesson page without a lesson. */
export function getDefaultLessonForLessonPage(): Lesson {
  const { devLessonId } = devParams;
  const lesson = devLessonId ? getLesson(devLessonId) : getCourse().getLessons()[0];
  if (!lesson) throw new Error(`a09e4b7c63, ${devLessonId}`);
  return lesson;
}
