import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { addUserObjectsToState } from './addUserObjectsToState';
import { fetchUserObjectsFromAsyncStorage } from './fetchUserObjectsFromAsyncStorage';
import { mergeLocalAndServerObj } from './mergeLocalAndServerObj';
import { recordStore, writeRecords } from './recordStore';
import { laterInSession, onSessionEnd } from './session';

const WAIT_MS = 750;
const WAIT_AFTER_FAILURE_MS = 5000;

let isWaiting = false;
/** Each report is itself saved with the records: one that the store fails is enough. */
let hasReported = false;

onSessionEnd(() => {
  isWaiting = false;
  hasReported = false;
});

/** Writes all learner records to the device, in a moment or at once. */
export function saveUserObjectsToAsyncStorage(immediately = false): void {
  if (settings.dontUpdateScreen) return;
  if (immediately) write(true);
  else writeIn(WAIT_MS);
}

function writeIn(ms: number): void {
  if (isWaiting) return;
  isWaiting = true;
  laterInSession(() => {
    isWaiting = false;
    write(false);
  }, ms);
}

async function write(isLeaving: boolean): Promise<void> {
  try {
    if (!recordStore.isTakenIn) await takeInStored();
    await writeRecords(isLeaving);
    hasReported = false;
  } catch (error) {
    if (!hasReported) report('The learner records could not be written', error);
    hasReported = true;
    writeIn(WAIT_AFTER_FAILURE_MS);
  }
}

/** The store failed at the start, or another tab wrote: what it holds is joined with what was learned here. */
async function takeInStored(): Promise<void> {
  const hasFailed = !recordStore.isRead;
  const stored = await fetchUserObjectsFromAsyncStorage();
  if (stored) {
    const { statsObject } = gState;
    addUserObjectsToState(stored);
    if (statsObject && stored.statsObject) mergeLocalAndServerObj(statsObject, stored.statsObject);
    // The server may lack some of it: the next sync compares all records, and uploads wait for it.
    if (hasFailed) {
      gState.serverObjCallSucceeded = false;
      gState.statsObject!.lastClientUpdate = new Date();
    }
  }
  if (!recordStore.isTakenIn) throw new Error('The stored learner records could not be read');
}
