import { gState } from '@/core/gState';
import { listenAppState } from '@/platform/listenAppState';
import { otherTabs } from '@/platform/otherTabs';
import { saveUserObjects } from './saveUserObjects';
import { takeWaitingUserObjects } from './saveUserObjectsInABit';
import { writeNow } from './saveUserObjectsToAsyncStorage';

/** At once when the learner leaves the app; then with all that still waits to be saved. */
export function saveStatsObj(immediately = false): void {
  const waiting = immediately ? takeWaitingUserObjects() : [];
  const records = new Set([...waiting, gState.statsObject].filter((record) => !!record));
  if (records.size) saveUserObjects([...records], immediately);
}

/** From the first page on: the rest of what listens may still be on its way. */
listenAppState((now) => {
  if (now !== 'active') saveStatsObj(true);
});

/** Who has logged in in another tab learned here as well: before another learner's log-in, the tabs are told of a log-out. */
otherTabs.listen((what) => {
  if (what !== 'logged in' || !gState.statsObject) return undefined;
  saveUserObjects([...takeWaitingUserObjects(), gState.statsObject]);
  return writeNow();
});
