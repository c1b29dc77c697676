/*
 * Answers questions about the pages visited and shortens the way back. Order is read from
 * gState.pageHistory, whose last item is the newest page, while pageWasVisited asks the user's
 * statistics instead. Two of the functions are also put in the registry.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';

declare module '@/core/registry' {
  interface Registry {
    trimPageHistoryBackTo: typeof trimPageHistoryBackTo;
    whichPageCameLast: typeof whichPageCameLast;
  }
}

/** Makes the most recent of the pages the way back, without moving. */
export function trimPageHistoryBackTo(...names: string[]): void {
  // With Home, Module, Lesson in the history and Home and Module named, the index is 1 and two
  // pages remain. If no name is found, the history stays as it was.
  const index = gState.pageHistory.findLastIndex((page) => names.includes(page));
  if (index >= 0) gState.pageHistory.length = index + 1;
}

/** Whether `first` was visited after `second`; nothing when neither was. */
export function whichPageCameLast(first: string, second: string): boolean | undefined {
  if (!first || !second) throw new Error('f5bfef6fa6');
  const last = gState.pageHistory.findLast((page) => page === first || page === second);
  return last === undefined ? undefined : last === first;
}

export const getPageHistoryLength = (): number => gState.pageHistory?.length ?? 0;

export function pageWasVisited(name: string): boolean {
  if (!name) throw new Error('63d6429f33');
  const stats = gState.statsObject;
  // Either record is enough; without a statistics object the answer is false.
  return !!stats && (!!stats.getWhenPageLastWasVisited(name) || stats.getNumberOfVisitsToPage(name) > 0);
}

registry.trimPageHistoryBackTo = trimPageHistoryBackTo;
registry.whichPageCameLast = whichPageCameLast;
