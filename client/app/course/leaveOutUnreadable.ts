import type { Lesson } from './Lesson';
import { noteContentError } from './noteContentError';

/** Runs a step for one hand-written thing. What can't be read is noted and costs only itself. */
export function leaveOutUnreadable<T>(lesson: Lesson, where: string, step: () => T): T | undefined {
  try {
    return step();
  } catch (error) {
    noteContentError(lesson, `${error instanceof Error ? error.message : error} | ${where}`);
    return undefined;
  }
}
