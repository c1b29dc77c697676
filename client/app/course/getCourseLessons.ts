import { getCourse } from './getCourse';
import type { Lesson } from './Lesson';

/** The lessons of the available modules in course order. The course's own list: don't sort or splice it. */
export const getCourseLessons = (): Lesson[] => getCourse().getLessons();
