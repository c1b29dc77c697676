/*
 * Lets experiments show or hide lessons of the current course. Marks by hand are followed by a
 * recalculation of the course, so that what depends on availability is worked out anew.
 */
import { registry } from '@/core/registry';
import { getAvailableCourseLessons } from '@/course/getAvailableCourseLessons';
import { getCourse } from '@/course/getCourse';
import { getIfLessonIsDone } from '@/course/getIfLessonIsDone';
import { getLesson } from '@/course/getLesson';
import type { Lesson } from '@/course/Lesson';

declare module '@/core/registry' {
  interface Registry {
    hideFirstOnboardingLesson: typeof hideFirstOnboardingLesson;
  }
}

/** The onboarding's own lesson needn't be offered again. */
export function hideFirstOnboardingLesson(evenIfNotDone?: boolean): void {
  // Looks at the first available lesson alone; with none available, or one that isn't for
  // onboarding, nothing happens.
  const lesson = getAvailableCourseLessons()[0];
  if (lesson?.getIfForOnboarding() && (evenIfNotDone || !getIfLessonIsDone(lesson))) lesson.setToNotAvailable();
}
registry.hideFirstOnboardingLesson = hideFirstOnboardingLesson;

/**
 * Accepts a lesson or its id. The caller passes its own code, so the error tells which of the two
 * operations failed to find the lesson.
 */
function find(lessonOrId: Lesson | string, problem: string): Lesson {
  const lesson = typeof lessonOrId === 'string' ? getLesson(lessonOrId) : lessonOrId;
  if (!lesson) throw new Error(`${problem}, ${lessonOrId}`);
  return lesson;
}

export function makeLessonUnavailable(lessonOrId: Lesson | string): void {
  getCourse().handmarkLessonUnavailable(find(lessonOrId, '4e5d59c8ef').id);
  getCourse().calculateStuff();
}

export function makeLessonAvailable(lessonOrId: Lesson | string): void {
  getCourse().undoLessonUnavailableHandmark(find(lessonOrId, 'ef5d594ec8').id);
  getCourse().calculateStuff();
}
