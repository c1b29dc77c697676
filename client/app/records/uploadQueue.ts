import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { saveStateVarsAsyncStorage } from '@/core/stateVars';
import { laterInSession, onSessionEnd, RECORDS_TIMEOUT_MS, requestInSession, SessionOverError } from './session';
import type { UserObject, UserObjectName } from './UserObject';

const WAIT_MS = 500;
const WAIT_BEFORE_STORING_MS = 350;
/** An app left open overnight doesn't know what was learned on the phone. */
const TRUSTED_MS = 5 * 60_000;

/** Lists on their way to the server, by the ids of their records. */
const waitingRoom = new Map<string, UserObject[]>();
/** Each report is saved with the records and uploaded: one per outage is enough. */
let hasReported = false;
let syncedMs = 0;
let isSyncing = false;

onSessionEnd(() => {
  waitingRoom.clear();
  hasReported = false;
  syncedMs = 0;
  isSyncing = false;
});

const idForRequest = (records: UserObject[]): string => records.map((record) => record.getId()).join('|');

/** A guest's records wait for an account. */
export function upload(records: UserObject[], immediately = false): void {
  if (!gState.authToken) specifyThatObjectsShouldBeUpdatedToServer(records, immediately);
  else if (immediately) uploadNow(records);
  else uploadSoon(records);
}

/** Half a second after the first save of the records; what is saved meanwhile goes along. */
function uploadSoon(records: UserObject[]): void {
  const key = idForRequest(records);
  const isWaiting = waitingRoom.has(key);
  waitingRoom.set(key, records);
  if (!isWaiting) laterInSession(() => sendWaiting(key), WAIT_MS);
}

/** The learner leaves the app, which may be ended before the server has answered: the records are queued as well. */
function uploadNow(records: UserObject[]): void {
  waitingRoom.set(idForRequest(records), records);
  specifyThatObjectsShouldBeUpdatedToServer([...waitingRoom.values()].flat(), true);
  for (const key of waitingRoom.keys()) sendWaiting(key);
}

function sendWaiting(key: string): void {
  const records = waitingRoom.get(key);
  waitingRoom.delete(key);
  if (records) sendUpdatedObjectsToServer(records);
}

/** The server replaces its copies by ours, so they must have been merged into ours: in this run, and not long ago. */
const mayReplaceServerCopies = (): boolean =>
  !!gState.serverObjCallSucceeded && !(syncedMs && Date.now() - syncedMs > TRUSTED_MS);

export function noteSync(): void {
  syncedMs = Date.now();
}

/** After a sync the queue is sent. At a start both happen anyway. */
function syncFirst(): void {
  if (isSyncing || !gState.authenticatedUserWasInited) return;
  isSyncing = true;
  registry.refetchMaybe?.().finally(() => {
    isSyncing = false;
  });
}

/** Sends records as they are now. What doesn't arrive stays queued. */
export async function sendUpdatedObjectsToServer(records: UserObject[]): Promise<void> {
  if (gState.isInFastTestMode) return;
  if (!mayReplaceServerCopies()) {
    specifyThatObjectsShouldBeUpdatedToServer(records);
    syncFirst();
    return;
  }
  const queuedBefore = records.map((record) => gState.objectsToBePushedToServer[record.getId()]);
  try {
    const reply = await requestInSession('/api/mobile/updateObjects', {
      signedIn: true,
      body: { objectsToStore: records },
      timeoutMs: RECORDS_TIMEOUT_MS,
    });
    if (reply !== 'Success') return reportOnce('The server did not store learner records', { reply });
    hasReported = false;
    // What was queued again meanwhile has changed since.
    const queue = gState.objectsToBePushedToServer;
    records.forEach((record, i) => {
      if (queue[record.getId()] === queuedBefore[i]) delete queue[record.getId()];
    });
  } catch (error) {
    if (error instanceof SessionOverError) return;
    specifyThatObjectsShouldBeUpdatedToServer(records);
    if (isDevMode) console.log(`FAILED to save to server: ${records.map((record) => record.getId()).join(', ')}`);
    reportOnce('Learner records could not be uploaded', error);
  }
}

function reportOnce(message: string, cause: unknown): void {
  if (!hasReported) report(message, cause);
  hasReported = true;
}

/**
 * Queues records for the server, over restarts too. Only what names them is kept: what is sent is the record as it is
 * then.
 */
export function specifyThatObjectsShouldBeUpdatedToServer(records: UserObject[], immediately = false): void {
  for (const record of records) gState.objectsToBePushedToServer[record.getId()] = nameOf(record);
  if (immediately) storeQueue();
  else laterInSession(storeQueue, WAIT_BEFORE_STORING_MS);
}

function storeQueue(): void {
  const { objectsToBePushedToServer } = gState;
  // A failure is reported there.
  saveStateVarsAsyncStorage({ objectsToBePushedToServer }).catch(() => {});
}

function nameOf(record: UserObject): UserObjectName {
  const { objectType } = record;
  if (objectType === 'LessonHistory') return { objectType, lessonId: record.lessonId };
  if (objectType === 'LanguageUnitHistory') return { objectType, languageUnitId: record.languageUnitId };
  return { objectType };
}
