import { getIfTestRun } from '@/core/getIfTestRun';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { otherTabs } from '@/platform/otherTabs';
import { addUserObjectsToState } from './addUserObjectsToState';
import { noteChange } from './changes';
import { fetchUserObjectsFromAsyncStorage } from './fetchUserObjectsFromAsyncStorage';
import { recordStore, writeAlone, writeRecords } from './recordStore';
import { laterInSession, onSessionEnd } from './session';

const WAIT_MS = 750;
const WAIT_AFTER_FAILURE_MS = 5000;

/** Calls off the write that waits. */
let stopWaiting: (() => void) | null = null;
/** Each report is itself saved with the records: one that the store fails is enough. */
let hasReported = false;

onSessionEnd(() => {
  stopWaiting = null;
  hasReported = false;
});

/** Writes all learner records to the device, in a moment or at once. */
export function saveUserObjectsToAsyncStorage(immediately = false): void {
  if (settings.dontUpdateScreen) return;
  if (immediately) writeNow(true);
  else writeIn(WAIT_MS);
}

function writeIn(ms: number): void {
  stopWaiting ??= laterInSession(() => writeNow(), ms);
}

/** Never rejects: what the store refuses is written a little later. */
export async function writeNow(isLeaving = false): Promise<void> {
  stopWaiting?.();
  stopWaiting = null;
  // A save from before may still have waited, and a sync asks for one too.
  if (getIfTestRun()) return;
  try {
    await writeAlone(async () => {
      if (!recordStore.isTakenIn) await takeInStored();
      await writeRecords(isLeaving);
    }, isLeaving);
    hasReported = false;
  } catch (error) {
    if (!hasReported) report('The learner records could not be written', error);
    hasReported = true;
    writeIn(WAIT_AFTER_FAILURE_MS);
  }
}

/** The store failed at the start, or another tab wrote: what it holds is joined with what was learned here. */
async function takeInStored(): Promise<void> {
  const stored = await fetchUserObjectsFromAsyncStorage();
  if (stored) {
    // Whether the other tab could send it isn't known here.
    for (const record of addUserObjectsToState(stored).grownHere) noteChange(record);
  }
  if (!recordStore.isTakenIn) throw new Error('The stored learner records could not be read');
}

/** Whoever leaves the page has no time to read first: what this tab adds could not be written then. */
otherTabs.listen((what) => {
  if (what !== 'wrote records' || !gState.statsObject) return;
  // A failure is reported there, and the next write tries again.
  laterInSession(() => {
    if (!recordStore.isTakenIn) writeAlone(takeInStored, false).catch(() => {});
  }, WAIT_MS);
});
