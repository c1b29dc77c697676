import './services';
import { doMobileAnalyticsStuff } from '@/analytics/doMobileAnalyticsStuff';
import { initAbStuff } from '@/analytics/experiments/initAbStuff';
import { initTimeTrackingMaybe } from '@/analytics/initTimeTrackingMaybe';
import { editionConfig } from '@/core/editionConfig';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { secondaryStorage } from '@/core/secondaryStorage';
import { trackObj } from '@/core/trackObj';
import { goFurther } from '@/navigation/goFurther';
import { loadPage } from '@/navigation/PageLoader';
import { isPhoneApp } from '@/platform/os';
import { addOrUpdateAppInstance } from '@/records/addOrUpdateAppInstance';
import { addUserObjectsToState } from '@/records/addUserObjectsToState';
import { fetchStatsObjectFromServer } from '@/records/fetchStatsObjectFromServer';
import { fetchUserObjectsFromAsyncStorage } from '@/records/fetchUserObjectsFromAsyncStorage';
import { initStatsObjIfNotAlreadyInited } from '@/records/initStatsObjIfNotAlreadyInited';
import { saveUserObjectsInABit } from '@/records/saveUserObjectsInABit';
import { rememberSession } from '@/records/session';
import { fetchAndSaveContentData } from './fetchAndSaveContentData';
import { initAsyncStorageVars } from './initAsyncStorageVars';
import { resolveThenGoOn } from './resolveThenGoOn';

/** The guest's way to the first page: at the start of the app and after a log-out. */
export function initNonAuthenticatedUser(): Promise<null> {
  return resolveThenGoOn(
    'initNonAuthenticatedUser',
    async () => {
      trackObj.IN('initNonAuthenticatedUser');
      const isGoingOn = rememberSession();
      // Whoever is new begins with a lesson. It is read while the device's store answers, unless hook code may change it.
      if (!editionConfig.hookCodePublicKey) loadPage('LessonPage').catch(() => {});
      const isStillGuest = () => isGoingOn() && !gState.authToken;
      await fetchAndSaveContentData();
      await initAsyncStorageVars();
      secondaryStorage.init();
      const storedObjects = await fetchUserObjectsFromAsyncStorage();
      if (!isStillGuest()) return false;
      if (storedObjects) addUserObjectsToState(storedObjects);
      initStatsObjIfNotAlreadyInited();
      // Who then opens an account goes on with them at once.
      gState.userObjectsHaveBeenFetched = true;
      initAbStuff();
      if (isPhoneApp) await addOrUpdateAppInstance();
      if (!isStillGuest()) return false;
      registry.registerUserAsVisitingTodayIfNotAlreadyDone?.();
      gState.loadingIconIsActive = false;
      // After a log-out one may have gone on from the welcome page already.
      if (!gState.activePage || gState.activePage === 'WelcomePage') goFurther('First page non-authenticated user');
      return true;
    },
    () => {
      registry.setNotificationsMaybe?.('USER-INIT');
      saveUserObjectsInABit(gState.statsObject!);
      fetchStatsObjectFromServer();
      doMobileAnalyticsStuff();
      initTimeTrackingMaybe();
      trackObj.OUT('initNonAuthenticatedUser');
    },
  );
}
