import { getIfTestRun } from '@/core/getIfTestRun';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { request } from '@/core/request';
import { addUserObjectsToState } from './addUserObjectsToState';
import type { LearnerRecords } from './findUserObject';
import { giveClassesToUserObjects } from './giveClassesToUserObjects';
import { getOwnProgress, renameUnstored } from './ownProgress';
import { readLastRecords } from './recordStore';
import { Stats } from './Stats';
import { beforeSessionEnd, isOfDeletedAccount, isRefused, RECORDS_TIMEOUT_MS } from './session';
import type { StoredUserObjects } from './UserObject';
import { sendUpdatedObjectsToServer } from './uploadQueue';

const PAUSES_BETWEEN_TRIES_MS = [0, 1000, 3000, 10_000, 30_000];

/** A log-out takes everything off the device. What the server lacks still goes there, and nobody waits for it. */
beforeSessionEnd(() => {
  const { authToken, statsObject, ...state } = gState;
  if (!authToken || !statsObject) return undefined;
  const { languageUnitHistoryObjects, languageUnitHistoriesByLuId, lessonHistoriesByLessonId } = state;
  const records = { statsObject, languageUnitHistoryObjects, languageUnitHistoriesByLuId, lessonHistoriesByLessonId };
  // After a test run only the device knows what the learner did.
  const own = getIfTestRun() ? noRecords() : records;
  return sendLast(own, takeLeave(), renameUnstored(own.statsObject));
});

const noRecords = () => ({
  statsObject: new Stats(),
  languageUnitHistoryObjects: [],
  languageUnitHistoriesByLuId: {},
  lessonHistoriesByLessonId: {},
});

/**
 * Notes who logs out, for what is still to be sent. What can't be sent then is lost: a server that fails is asked again.
 */
export function takeLeave() {
  const address = getAddress();
  let token = gState.authToken!;
  return async (send: (token: string) => Promise<unknown>): Promise<void> => {
    let failure: unknown;
    for (const pause of PAUSES_BETWEEN_TRIES_MS) {
      await new Promise((done) => setTimeout(done, pause));
      // Who is back with a code has ended the log-in before, if that was begun without one.
      if (address && address === getAddress()) token = gState.authToken ?? token;
      try {
        await send(token);
        return;
      } catch (error) {
        if (isOfDeletedAccount(error)) return;
        failure = error;
      }
    }
    if (!isRefused(failure)) report('After the log-out something could not be sent', failure);
  };
}

/** The server may not have told yet who it is. */
export const getAddress = () => gState.userEmail || gState.emailGivenInAuthFlow;

async function sendLast(
  records: LearnerRecords,
  sendLater: ReturnType<typeof takeLeave>,
  ownKey: string,
): Promise<void> {
  // Another tab may have stored what it could not send.
  await readLastRecords()
    .then((stored) => stored && addUserObjectsToState(giveClassesToUserObjects(stored), records))
    .catch(() => {});
  await sendLater((token) => bringInStep(records, token, ownKey));
}

async function bringInStep(records: LearnerRecords, token: string, ownKey: string): Promise<void> {
  const options = { signedIn: true, token, timeoutMs: RECORDS_TIMEOUT_MS };
  const ask: typeof request = (path, more) => request(path, { ...more, ...options });
  const loaded = giveClassesToUserObjects(await ask<StoredUserObjects>('/api/mobile/getUserObjects'));
  const { missingThere } = addUserObjectsToState(loaded, records);
  if (!missingThere.length) return;
  const stats = records.statsObject!;
  getOwnProgress(stats, ownKey).msChange = Date.now();
  await sendUpdatedObjectsToServer([...missingThere.filter((record) => record !== stats), stats], ask);
}
