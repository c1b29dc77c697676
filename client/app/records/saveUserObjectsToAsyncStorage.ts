import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { addUserObjectsToState } from './addUserObjectsToState';
import { dealWithObjectFromServer } from './dealWithObjectFromServer';
import { fetchUserObjectsFromAsyncStorage } from './fetchUserObjectsFromAsyncStorage';
import { findUserObject } from './findUserObject';
import { recordStore, writeRecords } from './recordStore';
import { laterInSession, onSessionEnd } from './session';
import type { UserObject } from './UserObject';
import { upload } from './uploadQueue';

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
  const stored = await fetchUserObjectsFromAsyncStorage();
  if (stored) {
    const { lessonHistoryObjects, languageUnitHistoryObjects, statsObject } = stored;
    const histories = [...languageUnitHistoryObjects, ...lessonHistoryObjects];
    const grown = histories.filter((history) => dealWithObjectFromServer(history).local);
    addUserObjectsToState({ statsObject, lessonHistoryObjects: [], languageUnitHistoryObjects: [] });
    if (grown.length) uploadJoined(grown.map((history) => findUserObject(history.getId())!));
  }
  if (!recordStore.isTakenIn) throw new Error('The stored learner records could not be read');
}

/** The server keeps whole records: what either side sent last lacks the other's answers. */
function uploadJoined(histories: UserObject[]): void {
  const stats = gState.statsObject!;
  // Has the learner's other devices fetch them.
  stats.lastClientUpdate = new Date();
  upload([stats, ...histories]);
}
