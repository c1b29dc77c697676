/*
 * Completes an event's parameters and then sends it, queues it until the client has started, or
 * logs why it wasn't sent. The work is split into two guarded steps, so that trouble while
 * preparing an event ends it before the sending step. Test runs leave at once.
 */
import { doEval } from '@/core/doEval';
import { getIfTestRun } from '@/core/getIfTestRun';
import { libraryLoadQueue } from '@/core/libraryLoadQueue';
import { prodWrap } from '@/core/prodWrap';
import { pushNewest } from '@/core/pushNewest';
import { registry } from '@/core/registry';
import type { AnalyticsClient } from '@/platform/outsideServices.types';
import { addParamsForEvent, type EventParams } from './addParamsForEvent';
import { getIfToTrackUserToSegment } from './getIfToTrackUserToSegment';
import { logLogEvent } from './logLogEvent';

declare module '@/core/registry' {
  interface Registry {
    logEventSegment: typeof logEventSegment;
    /** The analytics client, once it has started. */
    Segment: AnalyticsClient;
  }
}

/** Tells the statistics that something happened. */
export function logEventSegment(name: string, params: EventParams = {}, atOnce?: boolean): void {
  if (getIfTestRun()) return;
  // Yields true only after the name was checked and the parameters were added.
  const isReady = prodWrap(() => {
    if (!name) throw new Error('1519c7b81f');
    addParamsForEvent(params, false, name);
    return true;
  }, 'logEventSegment e.d.');
  if (!isReady) return;
  prodWrap(() => {
    // Runs before the choice below, so what a hook changes in the parameters also shows in the
    // queue and the log.
    doEval('logEventSegment: pre-send', { eventName: name, params });
    // Asked before the client is looked for, so events that may not leave don't pile up in the
    // queue.
    if (!getIfToTrackUserToSegment()) {
      const comment = 'Not sent since !getIfToTrackUserToSegment()';
      logLogEvent({ typeOfThing: 'Segment, event', id: name, comment, params });
    } else if (registry.Segment) registry.sendEvent!(name, params, atOnce);
    else pushNewest(libraryLoadQueue.logEventSegment, [name, params]);
  }, 'logEventSegment main');
}
registry.logEventSegment = logEventSegment;
