import { getLessonHistory } from '@/course/getLessonHistory';
import type { LessonVarObj } from './LessonVarObj';

/** How often the learner answered each task in earlier runs of the lesson. */
export function addStaticTaskEntryCounts(varObj: LessonVarObj): void {
  const history = getLessonHistory(varObj.lesson);
  const counts = [...varObj.staticTasks].map((task) => {
    task.extraParams.answerCount = history?.getHashCount(task.getHash()) ?? 0;
    return task.extraParams.answerCount;
  });
  varObj.answerCountStatics_highestCount = Math.max(0, ...counts);
  varObj.answerCountStatics_lowestCount = Math.min(999999, ...counts);
}
