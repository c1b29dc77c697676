/*
 * Fakes a learner's progress by overwriting fields of shared objects, which stay changed after the
 * test. holdContent assigns a new State onto the same gState, so call that one first.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { secondaryStorage } from '@/core/secondaryStorage';
import type { LessonId } from '@/curriculum/contentTypes';
import type { Lesson } from '../Lesson';

/** A learner who has finished some lessons and started others, these with their percentage. */
export function holdProgress(doneIds: LessonId[], startedById: Record<LessonId, number> = {}): void {
  secondaryStorage.obj = {};
  gState.statsObject = {
    getLessonCompletionHistory: (lesson: Lesson) => (doneIds.includes(lesson.id) ? {} : undefined),
  } as never;
  gState.lessonHistoriesByLessonId = Object.fromEntries(
    Object.entries(startedById).map(([id, percentage]) => [id, { getProgressPercentage: () => percentage }]),
  ) as never;
  // `in` looks at the key, not the number, so a lesson given 0 percent still counts as started.
  registry.lessonHasBeenStarted = (lesson: Lesson) => lesson.id in startedById;
}
