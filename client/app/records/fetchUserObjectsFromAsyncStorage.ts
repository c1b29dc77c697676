import { report } from '@/core/report';
import { giveClassesToUserObjects } from './giveClassesToUserObjects';
import { readRecords, recordStore } from './recordStore';
import { SessionOverError } from './session';
import type { StoredUserObjects, UserObjects } from './UserObject';

const PAUSES_BETWEEN_TRIES_MS = [100, 400];

/** A store that fails is asked every few seconds: one report is enough. */
let hasReported = false;

/**
 * The learner's records as the device keeps them; null when there are none or the store fails. In the latter case nothing
 * is written until the store could be read after all.
 */
export async function fetchUserObjectsFromAsyncStorage(): Promise<UserObjects | null> {
  try {
    const stored = await readWithRetries();
    if (stored) return giveClassesToUserObjects(stored, recordStore);
    recordStore.isTakenIn = true;
  } catch (error) {
    if (error instanceof SessionOverError || hasReported) return null;
    hasReported = true;
    report('fetchUserObjectsFromAsyncStorage', error);
  }
  return null;
}

async function readWithRetries(): Promise<StoredUserObjects | null> {
  for (const pause of PAUSES_BETWEEN_TRIES_MS) {
    try {
      return await readRecords();
    } catch (error) {
      if (error instanceof SessionOverError) throw error;
      await new Promise((done) => setTimeout(done, pause));
    }
  }
  return readRecords();
}
