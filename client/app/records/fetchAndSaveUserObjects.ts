import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { trackObj } from '@/core/trackObj';
import { addUserObjectsToState } from './addUserObjectsToState';
import { fetchUserObjectsFromAsyncStorage } from './fetchUserObjectsFromAsyncStorage';
import { fetchUserObjectsFromServer } from './fetchUserObjectsFromServer';
import { giveClassesToUserObjects } from './giveClassesToUserObjects';
import { hasLearned } from './hasLearned';
import { initStatsObjIfNotAlreadyInited } from './initStatsObjIfNotAlreadyInited';
import { refetchMaybe } from './refetchMaybe';
import { saveUserObjectsToAsyncStorage } from './saveUserObjectsToAsyncStorage';
import { rememberSession, SessionOverError } from './session';

/** The first page waits for it. */
const LONGEST_SYNC_MS = 3000;

const pause = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));

/** A signed-in learner's records at the start: from the device, brought in step with the server, else from the server. */
export async function fetchAndSaveUserObjects(): Promise<void> {
  const name = 'fetchAndSaveUserObjects';
  trackObj.IN(name);
  try {
    await load(rememberSession());
  } catch (error) {
    if (!gState.lastObjectFetchFailed && !(error instanceof SessionOverError)) report(name, error);
    throw error;
  } finally {
    trackObj.OUT(name);
  }
}

async function load(isGoingOn: () => boolean): Promise<void> {
  const check = () => {
    if (!isGoingOn()) throw new SessionOverError();
  };
  // Reviving needs the course.
  if (settings.waitForContentDataFetching) await contentDataIsThere(50);
  check();
  const stored = await fetchUserObjectsFromAsyncStorage();
  check();
  if (stored) addUserObjectsToState(stored);
  // Who has learned here goes on at once. After a log-in with a code, what the server has is waited for.
  gState.userObjectsHaveBeenFetched ??= hasLearned();
  if (gState.userObjectsHaveBeenFetched) notify('User-objects loading status changed');
  // What was learned elsewhere may come later, as it does when the learner returns to the app.
  await Promise.race([gState.statsObject ? syncWithServer() : loadFromServer(check), pause(LONGEST_SYNC_MS)]);
  check();
  initStatsObjIfNotAlreadyInited();
  notify('User-objects loading status changed');
}

async function syncWithServer(): Promise<void> {
  const { authToken } = gState;
  await refetchMaybe();
  if (gState.authToken !== authToken) return;
  gState.userObjectsHaveBeenFetched = true;
  notify('User-objects loading status changed');
}

async function loadFromServer(check: () => void): Promise<void> {
  const fetched = await fetchUserObjectsFromServer();
  if (!fetched) {
    // A later sync may bring them, but no screen waits for it.
    gState.userObjectsHaveBeenFetched = true;
    return;
  }
  await contentDataIsThere(100);
  check();
  addUserObjectsToState(giveClassesToUserObjects(fetched));
  gState.userObjectsHaveBeenFetched = true;
  saveUserObjectsToAsyncStorage();
  notify('User-objects loading status changed');
}

async function contentDataIsThere(stepMs: number): Promise<void> {
  while (!gState.contentDataQueryIsDone) await pause(stepMs);
}
