/*
 * The lesson's place among the available ones, found by object identity; -1 when absent.
 */
import { getAvailableCourseLessons } from './getAvailableCourseLessons';
import type { Lesson } from './Lesson';

export const getIndexOfAvailableLesson = (lesson: Lesson): number => getAvailableCourseLessons().indexOf(lesson);
