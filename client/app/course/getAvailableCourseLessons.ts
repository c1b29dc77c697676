import { getCourseLessons } from './getCourseLessons';
import type { Lesson } from './Lesson';

/** The course lessons without those of other versions of the content. */
export const getAvailableCourseLessons = (): Lesson[] =>
  getCourseLessons().filter((lesson) => !lesson.getIfNotAvailable());
