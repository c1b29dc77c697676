import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { HttpError } from '@/core/request';
import { saveStateVarsAsyncStorage } from '@/core/stateVars';
import { noteChange, stampChanges } from './changes';
import { findUserObject } from './findUserObject';
import { ownDevice } from './ownProgress';
import { settleRecordWrites } from './recordStore';
import type { Stats } from './Stats';
import { writeNow } from './saveUserObjectsToAsyncStorage';
import { laterInSession, onSessionEnd, RECORDS_TIMEOUT_MS, requestInSession, SessionOverError } from './session';
import type { UserObject } from './UserObject';

const WAIT_MS = 500;
const WAIT_BEFORE_STORING_MS = 350;
/** An app left open overnight doesn't know what was learned on the phone. */
const TRUSTED_MS = 5 * 60_000;
/** Asking again wouldn't help: the request itself is at fault. */
const REFUSALS = new Set<number | undefined>([400, 413, 422]);

const atFirst = () => ({
  isWaiting: false,
  isPreparing: false,
  isSending: false,
  /** What has to be sent after the request that is on its way. */
  hasMore: false,
  isSyncing: false,
  syncedMs: 0,
  /** Each report is saved with the records and uploaded: one per outage is enough, and one for each refused record. */
  hasReported: false,
  refusedIds: new Set<string>(),
});
let queue = atFirst();
onSessionEnd(() => {
  queue = atFirst();
});

/** Half a second after a save what has changed is sent; at once when the learner leaves the app. */
export function upload(immediately = false): void {
  // A guest's records wait for an account, and an app that is ended now may not get an answer.
  if (immediately) storeQueue();
  else if (!gState.authToken) laterInSession(storeQueue, WAIT_BEFORE_STORING_MS);
  if (!gState.authToken) return;
  if (immediately) sendQueue(true);
  else if (!queue.isWaiting) {
    queue.isWaiting = true;
    laterInSession(() => {
      queue.isWaiting = false;
      writeNow().then(() => sendQueue());
    }, WAIT_MS);
  }
}

/** The server may replace its copies by ours, so they must have been merged into ours: in this run, and not long ago. */
const mayReplaceServerCopies = (): boolean =>
  !!gState.serverObjCallSucceeded && !(queue.syncedMs && Date.now() - queue.syncedMs > TRUSTED_MS);

export function noteSync(): void {
  queue.syncedMs = Date.now();
}

/** After a sync the queue is sent. At a start both happen anyway. */
function syncFirst(): void {
  const mine = queue;
  if (mine.isSyncing || !gState.authenticatedUserWasInited) return;
  mine.isSyncing = true;
  registry.refetchMaybe?.().finally(() => {
    mine.isSyncing = false;
  });
}

/**
 * Sends all that the server may lack, in one request. What doesn't arrive stays queued. One request waits for the other, or
 * a slow one would take back what came after it; only who leaves the app can't wait.
 */
export async function sendQueue(isLeaving = false): Promise<void> {
  const mine = queue;
  if (gState.isInFastTestMode || mine.isPreparing) return;
  mine.isPreparing = true;
  await settleRecordWrites();
  mine.isPreparing = false;
  if (queue !== mine || !gState.authToken || gState.isInFastTestMode) return;
  if (!mayReplaceServerCopies()) {
    storeQueue();
    syncFirst();
    return;
  }
  if (mine.isSending && !isLeaving) {
    mine.hasMore = true;
    return;
  }
  stampChanges();
  const queued = { ...gState.objectsToBePushedToServer };
  const records = Object.keys(queued).flatMap((id) => findUserObject(id) ?? []);
  const stats = gState.statsObject;
  if (!records.length || !stats) return;
  Object.assign(mine, { isSending: true, hasMore: false });
  try {
    const histories = records.filter((record) => record !== stats);
    const sentStats = withStoredPoints(stats);
    await sendUpdatedObjectsToServer([...histories, sentStats]);
    mine.hasReported = false;
    // The points that were held back go with the next upload, which waits for them to be stored.
    const sent = sentStats === stats ? records : histories;
    // What was queued again meanwhile has changed since.
    for (const id of sent.map((record) => record.getId()))
      if (gState.objectsToBePushedToServer[id] === queued[id]) delete gState.objectsToBePushedToServer[id];
  } catch (error) {
    if (error instanceof SessionOverError) return;
    storeQueue();
    if (isDevMode) console.log(`FAILED to save to server: ${Object.keys(queued).join(', ')}`);
    if (!mine.hasReported) report('Learner records could not be uploaded', error);
    mine.hasReported = true;
  } finally {
    mine.isSending = false;
    if (mine.hasMore) sendQueue();
  }
}

/**
 * Sends records in one request: another device must not find the new statistics beside old histories. A record that the
 * server refuses doesn't hold back the others; then the statistics have to come last.
 */
export async function sendUpdatedObjectsToServer(
  records: UserObject[],
  ask: typeof requestInSession = requestInSession,
): Promise<void> {
  try {
    const reply = await ask('/api/mobile/updateObjects', {
      signedIn: true,
      body: { objectsToStore: records },
      timeoutMs: RECORDS_TIMEOUT_MS,
    });
    if (reply !== 'Success') throw new Error(`The server did not store learner records: ${reply}`);
  } catch (error) {
    if (!(error instanceof HttpError) || !REFUSALS.has(error.status)) throw error;
    if (records.length <= 1) return noteRefused(records[0]!.getId(), error);
    const half = Math.floor(records.length / 2);
    await sendUpdatedObjectsToServer(records.slice(0, half), ask);
    await sendUpdatedObjectsToServer(records.slice(half), ask);
  }
}

function noteRefused(id: string, error: unknown): void {
  if (!queue.refusedIds.has(id)) report(`The server refuses ${id}`, error);
  queue.refusedIds.add(id);
}

/**
 * What the server knows of this device's points must be stored here: else a crash, and the next start would count up to
 * the same number again.
 */
function withStoredPoints(stats: Stats): Stats {
  const { key, isKeyStored, unstoredPoints } = ownDevice;
  const progress = stats.progressByDevice?.[key];
  if (!unstoredPoints || !isKeyStored || !progress) return stats;
  const stored = { ...progress, points: progress.points - unstoredPoints };
  return Object.assign(Object.create(stats), stats, {
    numberOfPoints: stats.numberOfPoints - unstoredPoints,
    progressByDevice: { ...stats.progressByDevice, [key]: stored },
  });
}

/** Queues records for the server, over restarts too. */
export function specifyThatObjectsShouldBeUpdatedToServer(records: UserObject[]): void {
  for (const record of records) noteChange(record);
  laterInSession(storeQueue, WAIT_BEFORE_STORING_MS);
}

function storeQueue(): void {
  const { objectsToBePushedToServer } = gState;
  // A failure is reported there.
  saveStateVarsAsyncStorage({ objectsToBePushedToServer }).catch(() => {});
}
