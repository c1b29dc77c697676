/*
 * Builds a task from a shuffled copy of its written parameters, and throws if a single-pick task
 * has no right option.
 */
import { shuffleInPlace } from '@/core/shuffleInPlace';
import { copyPlain } from '@/course/copyPlain';
import { generateAnswerableTask } from '@/course/generateAnswerableTask';
import type { Lesson } from '@/course/Lesson';
import type { StaticTaskParams } from '@/curriculum/contentTypes';
import type { Task } from '@/tasks/Task';

/** A hand-written task. Teachers tend to write the right option first. */
export function generateShuffledTask(written: StaticTaskParams, lesson: Lesson): Task {
  // Shuffling works in place: without the copy, the lesson's own parameters would be reordered.
  const params = copyPlain(written);
  if (params.options) shuffleInPlace(params.options);
  return generateAnswerableTask(params, lesson);
}
