/*
 * Records messages to outside services in memory, newest entries being kept by pushNewest, with
 * page names going to a history of their own. The entry is completed in place, so the caller's
 * object changes too.
 */
import { gState } from '@/core/gState';
import type { LogEntry } from '@/core/LogEntry';
import { pushNewest } from '@/core/pushNewest';
import { registry } from '@/core/registry';
import { reportLocal } from '@/core/reportLocal';
import { deviceTypeStr } from './deviceTypeStr';

declare module '@/core/registry' {
  interface Registry {
    logLogEvent: typeof logLogEvent;
  }
}

/** Keeps what was told to an outside service, or why it wasn't, for the developers' log page. */
export function logLogEvent(entry: LogEntry): void {
  // An entry without a type is reported and not kept.
  if (!entry.typeOfThing) {
    reportLocal('e736437a8f', 'e2697e21ad');
    return;
  }
  entry.when = new Date();
  entry.params ??= {};
  // Nothing is sent here; the entry is marked and given the device type and the learner's address.
  // These go into the caller's params object if there was one.
  if (isWorthSending(entry)) {
    entry.params.deviceTypeStr = deviceTypeStr;
    entry.params.userEmail = gState.userEmail || gState.emailGivenInAuthFlow;
    entry.wouldHaveBeenSentToServer = true;
  }
  pushNewest(gState.loggingLog, entry, 1000);
  if (entry.pageName) pushNewest(gState.pageVisitLogHistory, entry.pageName, 1000);
}
registry.logLogEvent = logLogEvent;

/**
 * Applies to the callback listener alone; other callbacks are logged without the mark.
 */
const failures = new Set(['Event Tracking Failed', 'Session Tracking Failed']);

const isWorthSending = ({ typeOfThing, id = '' }: LogEntry): boolean =>
  typeOfThing === 'Adjust, event' ||
  (typeOfThing === 'Adjust, callback-listener' && failures.has(id)) ||
  (typeOfThing === 'Segment, event' && id === 'Onboarding-event');
