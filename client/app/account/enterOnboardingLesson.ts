/*
 * Picks a newcomer's first lesson and enters it. The course's own onboarding lesson comes first,
 * then the first lesson of the first module. What doEval returns takes precedence over either,
 * unless it is falsy.
 */
import { makeLessonAvailable } from '@/analytics/experiments/lessonAvailability';
import { doEval } from '@/core/doEval';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { getCourse } from '@/course/getCourse';
import type { Lesson } from '@/course/Lesson';
import { enterLesson } from '@/engine/enterLesson';

/** Enters a newcomer's first lesson. */
export function enterOnboardingLesson(): void {
  const lesson = getCourse().onboardingLesson ?? getFirstLesson();
  const lessonToEnter = doEval<Lesson>('TryFirstLsn btn', lesson) || lesson;
  if (!lessonToEnter) throw new Error('eOnbLsn !lesson');
  enterLesson(lessonToEnter);
}
registry.enterOnboardingLesson = enterOnboardingLesson;

function getFirstLesson(): Lesson | undefined {
  // A course without modules, or a first module without lessons, gives undefined;
  // enterOnboardingLesson then throws unless doEval came up with a lesson.
  const lesson = getCourse().getModules()[0]?.getLessons()[0];
  if (lesson && !settings.isGermany) {
    makeLessonAvailable(lesson);
    report(`ent-onb-lsn ${lesson.id}`);
  }
  return lesson;
}
