import { getCourse } from './getCourse';
import { getIfLessonIsDone } from './getIfLessonIsDone';

/** Its place among the available modules, 0 while nothing is done. A lesson counts for the first module that shows it. */
export function getIndexOfFurthestModuleWithDoneLesson(): number {
  const index = getCourse()
    .getModules()
    .findLastIndex((module) =>
      module.getLessons().some((lesson) => lesson.getModule() === module && getIfLessonIsDone(lesson)),
    );
  return Math.max(index, 0);
}
