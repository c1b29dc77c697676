import { getCourse } from './getCourse';
import { getIfLessonIsDone } from './getIfLessonIsDone';

/** Its place among the available modules, 0 while nothing is done. */
export function getIndexOfFurthestModuleWithDoneLesson(): number {
  const index = getCourse()
    .getModules()
    .findLastIndex((module) => module.getLessons().some(getIfLessonIsDone));
  return Math.max(index, 0);
}
