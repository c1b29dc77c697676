import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { HttpError, request } from '@/core/request';
import { addUserObjectsToState } from './addUserObjectsToState';
import type { LearnerRecords } from './findUserObject';
import { giveClassesToUserObjects } from './giveClassesToUserObjects';
import { getOwnProgress, renameUnstored } from './ownProgress';
import { readLastRecords } from './recordStore';
import { beforeSessionEnd, RECORDS_TIMEOUT_MS } from './session';
import type { StoredUserObjects } from './UserObject';
import { sendUpdatedObjectsToServer } from './uploadQueue';

const ACCOUNT_IS_GONE = new Set<number | undefined>([401, 410]);
const PAUSES_BETWEEN_TRIES_MS = [0, 1000, 3000, 10_000, 30_000];

/** A log-out takes everything off the device. What the server lacks still goes there, and nobody waits for it. */
beforeSessionEnd(() => {
  const { authToken, statsObject, ...state } = gState;
  if (!authToken || !statsObject) return;
  const { languageUnitHistoryObjects, languageUnitHistoriesByLuId, lessonHistoriesByLessonId } = state;
  const records = { statsObject, languageUnitHistoryObjects, languageUnitHistoriesByLuId, lessonHistoriesByLessonId };
  sendLast(records, authToken, renameUnstored(statsObject)).catch((error) =>
    report('The last records could not be sent', error),
  );
});

async function sendLast(records: LearnerRecords, token: string, ownKey: string): Promise<void> {
  // Another tab may have stored what it could not send.
  const stored = await readLastRecords().catch(() => null);
  if (stored) addUserObjectsToState(giveClassesToUserObjects(stored), records);
  let failure: unknown;
  for (const pause of PAUSES_BETWEEN_TRIES_MS) {
    await new Promise((done) => setTimeout(done, pause));
    try {
      return await bringInStep(records, token, ownKey);
    } catch (error) {
      if (error instanceof HttpError && ACCOUNT_IS_GONE.has(error.status)) return;
      failure = error;
    }
  }
  throw failure;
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
