import { doEval } from '@/core/doEval';
import { getIfTestRun } from '@/core/getIfTestRun';
import { libraryLoadQueue } from '@/core/libraryLoadQueue';
import { prodWrap } from '@/core/prodWrap';
import { pushNewest } from '@/core/pushNewest';
import { registry } from '@/core/registry';
import { isWebBuild } from '@/platform/os';
import type { AnalyticsClient } from '@/platform/outsideServices.types';
import { addParamsForEvent, type EventParams } from './addParamsForEvent';
import { getIfToTrackUserToSegment } from './getIfToTrackUserToSegment';
import { logLogEvent } from './logLogEvent';
import { logToServer } from './logToServer';

declare module '@/core/registry' {
  interface Registry {
    logEventSegment: typeof logEventSegment;
    /** The analytics client, once it has started. */
    Segment: AnalyticsClient;
  }
}

const DELAY_MS = 250;

/** Tells the statistics that something happened. What the caller still changes within the delay goes along. */
export function logEventSegment(name: string, params: EventParams = {}, atOnce?: boolean): void {
  if (getIfTestRun()) return;
  const isReady = prodWrap(() => {
    if (!name) throw new Error('1519c7b81f');
    addParamsForEvent(params, false, name);
    return true;
  }, 'logEventSegment e.d.');
  if (!isReady) return;
  prodWrap(() => {
    doEval('logEventSegment: pre-send', { eventName: name, params });
    if (!getIfToTrackUserToSegment()) log(name, params, 'Not sent since !getIfToTrackUserToSegment()');
    else if (!registry.Segment) pushNewest(libraryLoadQueue.logEventSegment, [name, params]);
    else if (atOnce) sendEvent(name, params);
    else setTimeout(() => sendEvent(name, params), DELAY_MS);
  }, 'logEventSegment main');
}
registry.logEventSegment = logEventSegment;

const log = (id: string, params: EventParams, comment: string) =>
  logLogEvent({ typeOfThing: 'Segment, event', id, comment, params });

const pagesCopiedToServer = new Set<unknown>(['WelcomePage', 'RepetitionWithCardsPage']);

export function sendEvent(name: string, params: EventParams): void {
  prodWrap(() => {
    registry.Segment!.track(name, params);
    log(name, params, isWebBuild ? 'Segment.track' : 'Segment.trackWithProperties was called');
    if (name === 'Page-visit' && pagesCopiedToServer.has(params.pageName))
      logToServer({ type: `Segment-page-visit-${params.pageName}`, eventParams: params });
  }, 'jziAHh');
}
