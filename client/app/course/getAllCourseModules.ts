import { getCourse } from './getCourse';
import type { Module } from './Module';

/** The available modules: those among which modules have their places. */
export const getAllCourseModules = (): Module[] => getCourse().getModules();
