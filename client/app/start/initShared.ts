import { devParams } from '@/core/devParams';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { loadCode, MANY_TRIES } from '@/core/loadCode';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { trackObj } from '@/core/trackObj';
import { tryAgain } from '@/core/tryAgain';
import { cookies } from '@/platform/cookies';
import { deviceStore } from '@/platform/deviceStore';
import { isWebBuild } from '@/platform/os';
import { tokenStore } from '@/platform/tokenStore';
import { loadEditionTables } from './loadEditionTables';

declare module '@/core/registry' {
  interface Registry {
    initAuthenticatedUser: (token: string) => Promise<null>;
    initNonAuthenticatedUser: () => Promise<null>;
    /** Ends a log-in through the school's service, in place of a start-up path. */
    completeSchoolLogin: () => Promise<void>;
  }
}

// The two ways to the first page. The code of each arrives when it is taken.
const initAuthenticatedUser = async (token: string) =>
  (await loadCode(() => import('./initAuthenticatedUser'), MANY_TRIES)).initAuthenticatedUser(token);
const initNonAuthenticatedUser = async () =>
  (await loadCode(() => import('./initNonAuthenticatedUser'), MANY_TRIES)).initNonAuthenticatedUser();
registry.initAuthenticatedUser = initAuthenticatedUser;
registry.initNonAuthenticatedUser = initNonAuthenticatedUser;

/** Where the website keeps the token of who logged in there. */
const WEBSITE_TOKEN_KEY = 'brimsel.auth.token';
const FIRST_PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 60_000;

/** Finds out who opens the app and takes their way to the first page. Rejects only when not even the router is there. */
export async function initShared(): Promise<null> {
  trackObj.IN('initShared');
  // Every way needs the course, and the device's store takes a while to open. A failure is dealt with there.
  loadEditionTables(1).catch(() => {});
  const token = await readToken();
  const comesFromSchool = isWebBuild && settings.useFeideLogin && cookies.get('clicked-to-authenticate-with-feide');
  try {
    if (comesFromSchool && registry.completeSchoolLogin) {
      await registry.completeSchoolLogin();
    } else {
      gState.userWasLoggedInOnLoad = !!token;
      await (token ? initAuthenticatedUser(token) : initNonAuthenticatedUser());
    }
  } catch (error) {
    // The path has reported it. Without its code there is no router and no page.
    if (!registry.goFurther) throw error;
  }
  // A path that failed half-way may not have asked for a page.
  if (!gState.activePage) {
    registry.goFurther?.(gState.authToken ? 'First page authenticated user' : 'First page non-authenticated user');
  }
  trackObj.OUT('initShared');
  return null;
}

async function readToken(): Promise<string | null> {
  if (isDevMode && devParams.pretendNotLoggedIn) return null;
  try {
    return (
      (await tryAgain(tokenStore.get)) || (isWebBuild && cookies.get('is-logged-in') ? await readWebsiteToken() : null)
    );
  } catch (error) {
    report('The log-in token could not be read', error);
    logInOnceKnown();
    return null;
  }
}

/**
 * Until the device's store answers after all, a learner is a guest. What they learn meanwhile comes along. A store that
 * never does is asked more and more rarely.
 */
function logInOnceKnown(pause = FIRST_PAUSE_MS): void {
  setTimeout(async () => {
    const token = await tokenStore.get().catch(() => undefined);
    // Somebody may have logged in meanwhile.
    if (gState.authToken) return;
    if (token === undefined) logInOnceKnown(Math.min(2 * pause, LONGEST_PAUSE_MS));
    else if (token) initAuthenticatedUser(token).catch(() => {});
  }, pause);
}

async function readWebsiteToken(): Promise<string | null> {
  const token = await deviceStore.get(WEBSITE_TOKEN_KEY);
  if (token) tokenStore.set(token).catch((error) => report('c51f7e90ab', error));
  else cookies.remove('is-logged-in');
  return token;
}
