/*
 * Holds each event for a short while, then passes it to the analytics client and the log, and
 * copies visits to certain pages to the server. `sendWaitingEvents` empties the queue early. The
 * client must be in the registry by the time an event is tracked.
 */
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import { isWebBuild } from '@/platform/os';
import type { EventParams } from './addParamsForEvent';
import { logLogEvent } from './logLogEvent';
import { logToServer } from './logToServer';

declare module '@/core/registry' {
  interface Registry {
    /** There once the analytics client is. */
    sendEvent: typeof sendEvent;
  }
}

const DELAY_MS = 250;
const waiting = new Set<() => void>();

/** What the caller still changes within the delay goes along. */
export function sendEvent(name: string, params: EventParams, atOnce?: boolean): void {
  const send = () => {
    // Deleting succeeds just once, so a timer that fires after `sendWaitingEvents` finds its event
    // gone and doesn't send it twice.
    if (waiting.delete(send)) track(name, params);
  };
  // The event has to be in the set before `send` runs, or an immediate one would be dropped.
  waiting.add(send);
  if (atOnce) send();
  else setTimeout(send, DELAY_MS);
}
registry.sendEvent = sendEvent;

export function sendWaitingEvents(): void {
  for (const send of waiting) send();
}

const pagesCopiedToServer = new Set<unknown>(['WelcomePage', 'RepetitionWithCardsPage']);

function track(name: string, params: EventParams): void {
  prodWrap(() => {
    registry.Segment!.track(name, params);
    const comment = isWebBuild ? 'Segment.track' : 'Segment.trackWithProperties was called';
    logLogEvent({ typeOfThing: 'Segment, event', id: name, comment, params });
    if (name === 'Page-visit' && pagesCopiedToServer.has(params.pageName))
      logToServer({ type: `Segment-page-visit-${params.pageName}`, eventParams: params });
  }, 'jziAHh');
}
