import { getAvailableCourseLessons } from './getAvailableCourseLessons';
import { getCourse } from './getCourse';
import type { Lesson } from './Lesson';

/** The lesson's number as analytics counts: the onboarding lesson is 0, the first after it 1; -1 for any other. */
export function getLessonIndexInCourse(lesson: Lesson): number {
  const lessons = getAvailableCourseLessons();
  const onboardingLesson = getCourse().getOnboardingLesson();
  const index = lessons.indexOf(lesson);
  if (index < 0) return lesson === onboardingLesson ? 0 : -1;
  return onboardingLesson && lessons.includes(onboardingLesson) ? index : index + 1;
}
