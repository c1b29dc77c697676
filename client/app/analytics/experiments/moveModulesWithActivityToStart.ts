/*
 * Reorders the course so that begun modules come together, keeping their order among themselves.
 */
import { report } from '@/core/report';
import { getCourse } from '@/course/getCourse';
import { getIndexOfFirstUnstartedModule } from '@/course/getIndexOfFirstUnstartedModule';
import { getModuleProgress } from '@/course/getModuleProgress';

/** Puts the modules that the learner has begun before the first untouched one. */
export function moveModulesWithActivityToStart(): void {
  try {
    const course = getCourse();
    const start = getIndexOfFirstUnstartedModule();
    if (start === undefined || start < 0) return;
    const started = course
      .getModules()
      .slice(start)
      .filter((module) => getModuleProgress(module) > 0);
    // The list was complete before the first move. With A untouched, B begun, C untouched and D
    // begun from index 1, B goes to 1 and D to 2, leaving B, D, A, C.
    for (const [k, module] of started.entries()) course.moveModule(module.id, start + k);
    course.calculateAuthRequired();
  } catch (error) {
    report('b437fe6e81', error);
  }
}
