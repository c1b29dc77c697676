import type { LessonVarObj } from './LessonVarObj';
import { taskIsHardTask } from './taskIsHardTask';

/** Notes which units have a hard task, or could get one, for the end of the lesson. */
export function countHardStaticTasks(varObj: LessonVarObj): void {
  for (const record of varObj.taskLuStuffArr) {
    if (!record.staticTasks) continue;
    if (record.staticTasks.some(taskIsHardTask)) {
      record.hasHardTask = true;
      record.hasHardTaskCapacity = true;
    } else if (record.taskLu.getIfWord()) record.hasHardTaskCapacity = true;
  }
}
