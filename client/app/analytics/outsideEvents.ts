/*
 * Sends named milestones to Adjust and copies chosen ones to Firebase. `logEventAdjust` starts
 * both: the copy goes through `copyAdjustEventToFirebaseMaybe` to `logCustomFirebaseEvent`, the
 * original through `trackEvent`. At each of the two Firebase steps `doEval` runs first and may end
 * the step with a truthy result. Callers of `logEventAdjust` don't wait, and its asynchronous
 * failures go to `report`, whereas `logCustomFirebaseEvent` rejects to whoever called it directly.
 */
import { doEval } from '@/core/doEval';
import { addArgs, addStandardArg } from '@/core/evalsObj';
import { getIfTestRun } from '@/core/getIfTestRun';
import { logToDevConsole } from '@/core/logToDevConsole';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { loadAdjust } from '@/platform/adjust';
import { outsideServices } from '@/platform/outsideServices';
import { logLogEvent } from './logLogEvent';

declare module '@/core/registry' {
  interface Registry {
    logEventAdjust: typeof logEventAdjust;
  }
}

type Params = Record<string, unknown>;

/** A milestone for the attribution service, named as in the edition's table of tokens. */
export function logEventAdjust(id: string, revenue?: number, currency?: string): void {
  logToDevConsole(`logEventAdjust ${id} ${revenue ?? ''}`);
  // The copy comes before the checks below, so it doesn't depend on Adjust being set up or on this
  // being no test run.
  copyAdjustEventToFirebaseMaybe(id, revenue, currency);
  if (!settings.adjustId || settings.turnOffAdjust || getIfTestRun()) return;
  trackEvent(id, revenue, currency).catch((error) => report('2690a619f5', error));
}
registry.logEventAdjust = logEventAdjust;

async function trackEvent(id: string, revenue?: number, currency?: string): Promise<void> {
  // Thrown in an async function, these errors become rejections, which `logEventAdjust` reports.
  // They come before the library is loaded, so a revenue of 4.99 without a currency never gets
  // that far. A revenue of 0 passes and is sent as an event without revenue.
  if (!settings.adjustEvents) throw new Error('3bc94b3e64');
  if (!Object.hasOwn(settings.adjustEvents, id)) throw new Error(`91092edd4f, ${id}`);
  if (revenue && typeof revenue !== 'number') throw new Error('51a24e9329');
  if (revenue && !currency) throw new Error('80067c672a');
  const eventId = settings.adjustEvents[id]!;
  const library = await loadAdjust();
  if (!library) return;
  const event = new library.AdjustEvent(eventId);
  if (revenue) event.setRevenue(revenue, currency!);
  library.Adjust.trackEvent(event);
  const params = { eventId, revenueNumber: revenue, revenueCurrency: currency };
  logLogEvent({ typeOfThing: 'Adjust, event', comment: 'Adjust.trackEvent was called', id, params });
}

/** Attribution events that the measurement service gets too. */
export function copyAdjustEventToFirebaseMaybe(
  eventName: string,
  revenueNumber?: number,
  revenueCurrency?: string,
): void {
  const fail = (error: unknown) => report('eed7b28232', error);
  try {
    addStandardArg('logCustomFirebaseEvent', logCustomFirebaseEvent);
    if (doEval('copyAdjustEventToFirebaseMaybe', { eventName, revenueNumber, revenueCurrency })) return;
    // A missing table counts as an empty one, and names inherited from Object don't match.
    if (!Object.hasOwn(settings.firebaseCopyEvents ?? {}, eventName)) return;
    // A revenue of 0 or none gives no parameters at all, so the currency isn't sent alone.
    const hasParams = revenueNumber && !settings.skipCustomParams;
    logCustomFirebaseEvent(eventName, hasParams ? { revenueNumber, revenueCurrency } : undefined).catch(fail);
  } catch (error) {
    fail(error);
  }
}

/**
 * The import runs when the function is called, so the project's module isn't loaded along with
 * this one.
 */
const findProject = async () => (await import('./getFirebaseProject')).getFirebaseProject();

/** The measurement service, where the edition has one. */
export const initFirebaseIfNotInited = async () =>
  settings.firebaseAppId ? outsideServices.loadMeasurement(findProject) : null;

/** For hooks, which can't wait for the service. */
const firebaseAnalytics = {
  // Where the edition has no service, this resolves to undefined and nothing is sent.
  logEvent: async (name: string, params: Params = {}) => (await initFirebaseIfNotInited())?.logEvent(name, params),
};

export async function logCustomFirebaseEvent(eventName: string, customParams?: Params): Promise<void> {
  // The arguments must be added before `doEval` runs, as its code may use them.
  addArgs({ firebaseAnalytics, initFirebaseIfNotInited });
  if (doEval('logCustomFirebaseEvent', { eventName, customParams })) return;
  const measurement = await initFirebaseIfNotInited();
  if (!measurement) return;
  await measurement.logEvent(eventName, customParams ?? {});
  const params = { eventName, customParams };
  logLogEvent({ typeOfThing: 'Firebase, custom event', comment: 'analytics().logEvent', id: eventName, params });
}
