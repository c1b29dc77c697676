import { libraryLoadQueue } from '@/core/libraryLoadQueue';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { outsideServices } from '@/platform/outsideServices';
import { onSessionEnd } from '@/records/session';
import type { EventParams } from './addParamsForEvent';
import { getAnalyticsKey } from './getAnalyticsKey';
import { identifyUserToSegment } from './identifyUser';
import { sendEvent, sendWaitingEvents } from './sendEvent';

declare module '@/core/registry' {
  interface Registry {
    logPageVisitSegment: (page: string, params: EventParams) => void;
  }
}

/** Starts the services that tell the makers how the app is used, each where there is a key for it. */
export async function startAnalytics(): Promise<void> {
  const key = getAnalyticsKey();
  if (key) await initClient(key);
  await initSessionAnalytics();
}

/** Makes the analytics client, and sends what happened before. */
async function initClient(key: string): Promise<void> {
  const loading = outsideServices.loadAnalytics(key);
  // No other service remembers who the learner is.
  onSessionEnd(() => {
    sendWaitingEvents();
    loading.then((client) => client.reset()).catch(() => {});
  });
  registry.Segment = await loading;
  const parked = <Args>(list: unknown[][]) => list.splice(0) as Args[];
  for (const [traits] of parked<[EventParams]>(libraryLoadQueue.identifyUserToSegment)) identifyUserToSegment(traits);
  for (const args of parked<[string, EventParams]>(libraryLoadQueue.logEventSegment)) sendEvent(...args, true);
  for (const args of parked<[string, EventParams]>(libraryLoadQueue.logPageVisitSegment))
    registry.logPageVisitSegment?.(...args);
}

async function initSessionAnalytics(): Promise<void> {
  if (settings.clarityIdAndroid) await outsideServices.startSessionAnalytics(settings.clarityIdAndroid);
}
