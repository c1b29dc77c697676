import { freshCopy, resetOnLogout } from '@/core/defaultState';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { secondaryStorage } from '@/core/secondaryStorage';
import { saveStateVarsAsyncStorage } from '@/core/stateVars';
import { trackObj } from '@/core/trackObj';
import { goPage } from '@/navigation/goPage';
import { openedUrl } from '@/navigation/openedUrl';
import { cookies } from '@/platform/cookies';
import { deviceStore } from '@/platform/deviceStore';
import { forgetPath } from '@/platform/links';
import { otherTabs } from '@/platform/otherTabs';
import { tokenStore } from '@/platform/tokenStore';
import { recordStore, settleRecordWrites } from '@/records/recordStore';
import { Stats } from '@/records/Stats';
import { endSession } from '@/records/session';

declare module '@/core/registry' {
  interface Registry {
    logOut: typeof logOut;
  }
}

const storedOfUser = new Set([
  'userInfoObjectStr',
  'stateVarsAsyncStorage',
  'subscribedCollectionSlugs',
  'myCollections',
  'subscribedCollections',
  'secondaryArrStorage',
  'secondaryArrStorage-unreadable',
  // The website's log-in.
  'brimsel.auth.token',
]);
/** The learner records, and those of older builds, which had a key each. */
const storedRecord = /^(userObjects|SFD_|LUH_|LH_|StatsObj$)/;
/** In older builds: a map whose keys are further keys. */
const OLD_LIST_OF_KEYS = 'objWithIdsOfUpdatedObjects';

const PAUSES_BETWEEN_TRIES_MS = [200, 1000, 3000];

let underWay: Promise<void> | null = null;

/** Ends the session: nothing of the user stays in memory or on the device, and the app begins anew for a guest. */
export async function logOut(): Promise<void> {
  // Only until the user is forgotten: meanwhile the guest may have logged in and want to log out again.
  underWay ??= forgetEverywhere().finally(() => {
    underWay = null;
  });
  await underWay;
  // A failure is reported there.
  await registry.initNonAuthenticatedUser?.().catch(() => null);
}
registry.logOut = logOut;

async function forgetEverywhere(): Promise<void> {
  trackObj.IN('logOut');
  goPage('WelcomePage');
  resetUserSpecificData();
  secondaryStorage.reset();
  trackObj.INCR('logOut');

  await removeUserData();
  otherTabs.tell('logged out');
  trackObj.INCR('logOut');
  // What outlives a log-out was stored under the same key.
  await saveStateVarsAsyncStorage().catch(() => {});
  gState.lastLogOutInSession = Date.now();
  cookies.remove('is-logged-in');
  cookies.remove('user-has-entered-lesson');
  forgetOpenedLink();
  trackObj.OUT('logOut');
}

/** It would lead the guest back to a page of the user's, such as the one that deletes the account. */
function forgetOpenedLink(): void {
  openedUrl.forget();
  forgetPath();
}

/** From then on nothing that still waits can reach the device, the server or the next user. */
function resetUserSpecificData(): Promise<unknown> {
  const farewell = endSession();
  // Nobody has to wait for the guest's start to go on.
  Object.assign(gState, freshCopy({ ...resetOnLogout }), { statsObject: new Stats() });
  recordStore.isTakenIn = true;
  return farewell;
}

otherTabs.listen((what) => what === 'logged out' && resetUserSpecificData());

/** The next user would find what stays: a store that fails is asked again. */
async function removeUserData(): Promise<void> {
  for (const pause of PAUSES_BETWEEN_TRIES_MS) {
    try {
      await settleRecordWrites();
      await Promise.all([tokenStore.remove(), findKeysOfUser().then(deviceStore.remove)]);
      return;
    } catch (error) {
      report('Data of the user could not be removed', error);
      await new Promise((done) => setTimeout(done, pause));
    }
  }
}

async function findKeysOfUser(): Promise<string[]> {
  const oldKeys = parseKeys(await deviceStore.get(OLD_LIST_OF_KEYS));
  const keys = await deviceStore.keys();
  return [...keys.filter((key) => storedOfUser.has(key) || storedRecord.test(key)), ...oldKeys];
}

function parseKeys(text: string | null): string[] {
  try {
    return text ? [OLD_LIST_OF_KEYS, ...Object.keys(JSON.parse(text))] : [];
  } catch {
    return [OLD_LIST_OF_KEYS];
  }
}
