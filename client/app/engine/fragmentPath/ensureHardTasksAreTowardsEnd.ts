import type { EntryObj, LessonVarObj } from './LessonVarObj';

/** Swaps entries with hard tasks into the last two places. */
export function ensureHardTasksAreTowardsEnd({ entryArr, issueArr }: LessonVarObj): void {
  for (const place of [entryArr.length - 2, entryArr.length - 1]) {
    if (!entryArr[place] || entryArr[place].hardTask) continue;
    issueArr.push('Hard task originally missing at end of entryArr');
    const withHardTask = findFromEnd(entryArr, (entry) => !!entry.hardTask);
    if (withHardTask >= 0) {
      swap(entryArr, place, withHardTask);
      issueArr.push(`Switched index ${place} with ${withHardTask} (to ensure hard handcrafted task among last 2)`);
      continue;
    }
    issueArr.push('Didn’t find enough handcrafted hard tasks');
    const withCapacity = findFromEnd(entryArr, (entry) => !!entry.hasHardTaskCapacity);
    if (withCapacity >= 0) swap(entryArr, place, withCapacity);
    else issueArr.push('We have a hard task problem here ⚠️⚠️⚠️');
  }
}

/** The third-last entry stays, so that there is something else between two hard tasks and the one that moved. */
function findFromEnd(entryArr: EntryObj[], test: (entry: EntryObj) => boolean): number {
  for (let place = entryArr.length - 4; place >= 0; place--) if (test(entryArr[place]!)) return place;
  return -1;
}

function swap(entryArr: EntryObj[], a: number, b: number): void {
  [entryArr[a], entryArr[b]] = [entryArr[b]!, entryArr[a]!];
}
