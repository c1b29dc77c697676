/*
 * Starts the measurement and social services on phones and reports a new log-in to them and to the
 * attribution service. The two services run side by side, and a failure in one is reported without
 * stopping the other. `lastAuthHasBeenLogged` in the state makes sure a log-in is told once, while
 * guests and returning learners only cause the services to start.
 */
import { getIfTestRun } from '@/core/getIfTestRun';
import { getMostRecentOfPages } from '@/core/getMostRecentOfPages';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { setStateVar } from '@/core/stateVars';
import { loadAdjust } from '@/platform/adjust';
import { isIos } from '@/platform/os';
import { outsideServices } from '@/platform/outsideServices';
import { logLogEvent } from './logLogEvent';
import { initFirebaseIfNotInited, logEventAdjust } from './outsideEvents';

declare module '@/core/registry' {
  interface Registry {
    /**
     * Lets other modules call the function through the registry without importing this one.
     */
    doMobileAnalyticsStuff: typeof doMobileAnalyticsStuff;
  }
}

/** Starts the phones' outside services, and tells them once of each log-in. */
export function doMobileAnalyticsStuff(): void {
  if (getIfTestRun()) return;
  // Worked out before the mark is set below and handed on as an argument, so the services still
  // see the log-in as new.
  const isNewLogIn = !!gState.authToken && !gState.lastAuthHasBeenLogged;
  doMobileFirebaseAnalytics(isNewLogIn).catch((error) => report('doMobileFirebaseAnalytics', error));
  doMobileFacebookAnalytics(isNewLogIn).catch((error) => report('doMobileFacebookAnalytics', error));
  if (!isNewLogIn) return;
  setStateVar('lastAuthHasBeenLogged', true);
  logEventAdjust('account_authentication');
}
registry.doMobileAnalyticsStuff = doMobileAnalyticsStuff;

async function doMobileFirebaseAnalytics(isNewLogIn: boolean): Promise<void> {
  const logInMethod = settings.emailIsDefaultLogin ? 'email' : 'phone';
  // Read before the first await, since the page history can change while the service loads.
  const isSignUp = getIfSignUp();
  const measurement = await initFirebaseIfNotInited();
  // Without a measurement service there is nobody to tell; without a new log-in, starting it was
  // all there was to do.
  if (!measurement || !isNewLogIn) return;
  await measurement[isSignUp ? 'logSignUp' : 'logLogIn'](logInMethod);
  const call = isSignUp ? 'logSignUp' : 'logLogin';
  logLogEvent({ typeOfThing: `Firebase, ${call}`, comment: `analytics().${call} was called`, params: { logInMethod } });
}

/** Whether the learner came by a page where one signs up. */
export function getIfSignUp(): boolean {
  // RegisterPage and GiveNamePage mean a sign-up, LogInPage a log-in. If none of them was visited,
  // it counts as a log-in.
  const page = getMostRecentOfPages('RegisterPage', 'LogInPage', 'GiveNamePage');
  return !!page && page !== 'LogInPage';
}

let socialServiceWasStarted = false;

async function doMobileFacebookAnalytics(isNewLogIn: boolean): Promise<void> {
  const appId = settings.facebookAppId;
  const service = appId ? await outsideServices.loadSocialService() : null;
  if (!service) return;
  if (!socialServiceWasStarted) {
    // Set before the awaits below, so that a second call in the meantime doesn't start the service
    // again.
    socialServiceWasStarted = true;
    await service.start(appId, await getIfTrackingIsPermitted());
    const comment = 'Settings.initializeSDK was called';
    logLogEvent({ typeOfThing: 'FB-sdk, initializeSDK', comment, params: { appId } });
  }
  if (!isNewLogIn) return;
  service.logRegistration(settings.smsIsDefaultLogin ? 'phone' : 'email');
  const comment = 'Called AppEventsLogger.logEvent with AppEvents.CompletedRegistration';
  logLogEvent({ typeOfThing: 'FB-sdk, logEvent', comment });
}

/**
 * The one status that permits tracking; with 2, for example, the social service starts without it.
 */
const AUTHORIZED = 3;

/** What the learner answered when iOS asked; nobody is tracked unasked. Elsewhere the library never calls back. */
async function getIfTrackingIsPermitted(): Promise<boolean> {
  const library = isIos && settings.adjustId ? await loadAdjust() : null;
  if (!library) return false;
  // Turns the library's callback into a promise. It would stay pending without an answer, which is
  // why other platforms return earlier.
  const status = await new Promise<number>((answer) => library.Adjust.getAppTrackingAuthorizationStatus(answer));
  return status === AUTHORIZED;
}
