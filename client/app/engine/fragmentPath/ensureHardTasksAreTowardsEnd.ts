import type { EntryObj, LessonVarObj } from './LessonVarObj';

/** Brings entries with hard tasks to the last two places. */
export function ensureHardTasksAreTowardsEnd({ entryArr, issueArr }: LessonVarObj): void {
  const last = entryArr.length - 1;
  for (const place of [last - 1, last]) {
    // Both places may ask for the same unit, for which there is one hard task.
    const hashBeside = entryArr[place === last ? last - 1 : last]?.hardTask?.getHash();
    const isHard = ({ hardTask }: EntryObj) => !!hardTask && hardTask.getHash() !== hashBeside;
    if (!entryArr[place] || isHard(entryArr[place])) continue;
    issueArr.push('Hard task originally missing at end of entryArr');
    const withHardTask = findFromEnd(entryArr, isHard);
    if (withHardTask >= 0) {
      bringToEnd(entryArr, place, withHardTask);
      issueArr.push(`Switched index ${place} with ${withHardTask} (to ensure hard handcrafted task among last 2)`);
      continue;
    }
    issueArr.push("Didn't find enough handcrafted hard tasks");
    const withCapacity = findFromEnd(entryArr, (entry) => !!entry.hasHardTaskCapacity);
    if (withCapacity >= 0) bringToEnd(entryArr, place, withCapacity);
    else issueArr.push('We have a hard task problem here ⚠️⚠️⚠️');
  }
}

/** The third-last entry stays, so that there is something else between two hard tasks and the one that moved. */
function findFromEnd(entryArr: EntryObj[], test: (entry: EntryObj) => boolean): number {
  for (let place = entryArr.length - 4; place >= 0; place--) if (test(entryArr[place]!)) return place;
  return -1;
}

/** What gives way goes right before the last two: further ahead its sign might not have been introduced yet. */
function bringToEnd(entryArr: EntryObj[], place: number, from: number): void {
  const moved = entryArr.splice(from, 1);
  const replaced = entryArr.splice(place - 1, 1, ...moved);
  entryArr.splice(-2, 0, ...replaced);
}
