import { libraryLoadQueue } from '@/core/libraryLoadQueue';
import { registry } from '@/core/registry';
import { outsideServices } from '@/platform/outsideServices';
import type { EventParams } from './addParamsForEvent';
import { getAnalyticsKey } from './getIfToTrackUserToSegment';
import { identifyUserToSegment } from './identifyUser';
import { sendEvent } from './logEventSegment';

declare module '@/core/registry' {
  interface Registry {
    logPageVisitSegment: (page: string, params: EventParams) => void;
  }
}

/** Makes the analytics client where there is a key for it, and sends what happened before. */
export async function startAnalytics(): Promise<void> {
  const key = getAnalyticsKey();
  const client = key ? await outsideServices.loadAnalytics(key) : null;
  if (!client) return;
  registry.Segment = client;
  const parked = <Args>(list: unknown[][]) => list.splice(0) as Args[];
  for (const [traits] of parked<[EventParams]>(libraryLoadQueue.identifyUserToSegment)) identifyUserToSegment(traits);
  for (const args of parked<[string, EventParams]>(libraryLoadQueue.logEventSegment)) sendEvent(...args);
  for (const args of parked<[string, EventParams]>(libraryLoadQueue.logPageVisitSegment))
    registry.logPageVisitSegment?.(...args);
}
