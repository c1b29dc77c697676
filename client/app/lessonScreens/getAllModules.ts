import { getCourse } from '@/course/getCourse';

/** The modules of the course, in order. */
export const getAllModules = () => getCourse().getModules();
