import { getCourseLessons } from '@/course/getCourseLessons';
import type { Lesson } from '@/course/Lesson';

/** What a learner knows who took every lesson up to this one. */
export function getLuIdsInNormalAndStaticLessonsPriorToLesson(lesson: Lesson): Set<string> {
  const lessons = getCourseLessons();
  const index = lessons.indexOf(lesson);
  const earlier = index < 0 ? lessons : lessons.slice(0, index);
  const teaching = earlier.filter((other) => other.isNormalLesson() || other.isStaticLesson());
  return new Set(teaching.flatMap((other) => [...other.getLUs()].map((unit) => unit.getId())));
}
