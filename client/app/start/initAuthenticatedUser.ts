import '@/records/refetchMaybe';
import './services';
import { fetchAndSaveUserInfo, restoreUserInfo } from '@/account/fetchAndSaveUserInfo';
import { saveAuthToken } from '@/account/saveAuthToken';
import { doMobileAnalyticsStuff } from '@/analytics/doMobileAnalyticsStuff';
import { initAbStuff } from '@/analytics/experiments/initAbStuff';
import { identifyUserWithActivityStats, logAuthenticatedEvent } from '@/analytics/identifyUser';
import { initTimeTrackingMaybe } from '@/analytics/initTimeTrackingMaybe';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { secondaryStorage } from '@/core/secondaryStorage';
import { sleep } from '@/core/sleep';
import { trackObj } from '@/core/trackObj';
import { goFurther } from '@/navigation/goFurther';
import { isLearning } from '@/navigation/goPreviousPage';
import { isPhoneApp } from '@/platform/os';
import { addOrUpdateAppInstance } from '@/records/addOrUpdateAppInstance';
import { dealWithObjectsToBePushedToServerLater } from '@/records/dealWithObjectsToBePushedToServerLater';
import { fetchAndSaveUserObjects } from '@/records/fetchAndSaveUserObjects';
import { initStatsObjIfNotAlreadyInited } from '@/records/initStatsObjIfNotAlreadyInited';
import { saveUserObjectsInABit } from '@/records/saveUserObjectsInABit';
import { rememberSession } from '@/records/session';
import { fetchAndSaveContentData } from './fetchAndSaveContentData';
import { initAsyncStorageVars } from './initAsyncStorageVars';
import { resolveThenGoOn } from './resolveThenGoOn';
import { startInitialPageWatchdog } from './startInitialPageWatchdog';

/** The device knows who they are, but for the first time. */
const LONGEST_WAIT_MS = 3000;

/** The way to the first page with a log-in token: at the start of the app and after a log-in. */
export function initAuthenticatedUser(token: string): Promise<null> {
  return resolveThenGoOn(
    'initAuthenticatedUser',
    async () => {
      if (!token) throw new Error('7a3e90d15c');
      trackObj.IN('initAuthenticatedUser');
      const isGoingOn = rememberSession();
      const tokenBefore = gState.authToken;
      await initAsyncStorageVars();
      await restoreUserInfo().catch((error) => report('restoreUserInfo', error));
      // A log-out meanwhile has begun the guest's way, another log-in its own.
      if (!isGoingOn() || gState.authToken !== tokenBefore) return false;
      await stuffBeforeMakingServerRequests(token);
      secondaryStorage.init();
      const allSucceeded = await fetchAndSaveUserData();
      if (gState.authToken !== token) return false;
      await afterFetchingUserData(allSucceeded);
      return gState.authToken === token;
    },
    () => {
      doMobileAnalyticsStuff();
      initTimeTrackingMaybe();
      gState.authenticatedUserWasInited = true;
      trackObj.OUT('initAuthenticatedUser');
    },
  );
}

async function stuffBeforeMakingServerRequests(token: string): Promise<void> {
  try {
    trackObj.IN('stuffBeforeMakingServerRequests');
    startInitialPageWatchdog();
    await saveAuthToken(token);
    trackObj.OUT('stuffBeforeMakingServerRequests');
  } catch (error) {
    report('initAuthenticatedUser, stuffBeforeMakingServerRequests()', error);
    throw error;
  }
}

/** Tells whether all of it arrived. The learner's records are waited for, with a limit; the rest may come later. */
async function fetchAndSaveUserData(): Promise<boolean> {
  const userInfo = fetchAndSaveUserInfo();
  const results = await Promise.allSettled([
    fetchAndSaveContentData(),
    Promise.race([userInfo, sleep(LONGEST_WAIT_MS)]),
    fetchAndSaveUserObjects(),
  ]);
  const { userId } = gState;
  // Who isn't known by then is named to the analytics service later.
  userInfo.then(() => gState.userId !== userId && identifyUserWithActivityStats()).catch(() => {});
  return results.every(({ status }) => status === 'fulfilled');
}

function afterFetchingUserData(allSucceeded: boolean): Promise<null> {
  const { authToken } = gState;
  return resolveThenGoOn(
    'initAuthenticatedUser, afterFetchingUserData()',
    async () => {
      trackObj.IN('afterFetchingUserData');
      initStatsObjIfNotAlreadyInited();
      initAbStuff();
      if (isPhoneApp) await addOrUpdateAppInstance();
      if (gState.authToken !== authToken) return false;
      // Who opens an account without a code goes on meanwhile, and so does whoever has begun to learn as a guest.
      const isUnderWay = gState.isInOnboarding || isLearning() || (gState.loggedInWithoutCode && gState.activePage);
      if (!isUnderWay) {
        gState.loadingIconIsActive = false;
        goFurther('First page authenticated user');
      }
      registry.registerUserAsVisitingTodayIfNotAlreadyDone?.();
      if (allSucceeded) dealWithObjectsToBePushedToServerLater();
      identifyUserWithActivityStats();
      return true;
    },
    () => {
      registry.setNotificationsMaybe?.('USER-INIT');
      saveUserObjectsInABit(gState.statsObject!);
      logAuthenticatedEvent();
      registry.fetchCollectionsForUser?.();
      trackObj.OUT('afterFetchingUserData');
    },
    'afterFetchingUserData',
  );
}
