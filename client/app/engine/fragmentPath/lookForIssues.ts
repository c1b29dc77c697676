/*
 * Walks the finished entries once and adds its findings to issueArr without changing the entries.
 * Tasks and hard tasks share one map of hashes, so a repeat across the two is found as well.
 */
import type { Task } from '@/tasks/Task';
import type { LessonVarObj } from './LessonVarObj';

/** For editors: places that ask the same as an earlier one, or nothing. */
export function lookForIssues({ entryArr, issueArr }: LessonVarObj): void {
  const placeByHash = new Map<string, number>();
  const check = (task: Task | undefined, place: number, name: string) => {
    if (!task) {
      issueArr.push(`No ${name} at index ${place}`);
      return;
    }
    const hash = task.getHash();
    const earlier = placeByHash.get(hash);
    if (earlier !== undefined) issueArr.push(`Duplicate hash ${hash} ${place} and ${earlier}`);
    placeByHash.set(hash, place);
  };
  entryArr.forEach(({ task, hardTask }, place) => {
    check(task, place, 'task');
    // Of ten entries, only indexes 8 and 9 are checked for a hard task.
    if (place >= entryArr.length - 2) check(hardTask, place, 'hard task');
  });
}
