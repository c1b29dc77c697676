/*
 * Turns a move to a page into one 'Page-visit' event. One params object travels the whole way: it
 * is filled with the common values, then with the button that led here, shown to hook code, and at
 * last tracked, logged or queued. The queue takes it while the tracking library is not in the
 * registry yet. The sender is also put in the registry, where it can be reached without importing
 * this module.
 */
import { addParamsForEvent } from '@/analytics/addParamsForEvent';
import { getIfToTrackUserToSegment } from '@/analytics/getIfToTrackUserToSegment';
import { logLogEvent } from '@/analytics/logLogEvent';
import { doEval } from '@/core/doEval';
import { getIfTestRun } from '@/core/getIfTestRun';
import { gState } from '@/core/gState';
import { libraryLoadQueue } from '@/core/libraryLoadQueue';
import { pushNewest } from '@/core/pushNewest';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { isWebBuild } from '@/platform/os';

type Params = Record<string, unknown>;

export function logPageVisit(name: string): void {
  if (!name) throw new Error('9beee5bffd');
  const params: Params = {};
  addParamsForEvent(params, true);
  addLastButtonParams(params);
  doEval('logPageVisit: pre-send', params);
  logPageVisitSegment(name, params);
}

/** Names the button whose press led here, if the last press was one move ago. */
export function addLastButtonParams(params: Params): void {
  // The distance may be one in either direction: a press at 4 pages counts for a move on to 5 and
  // for one back to 3. At 4 or 6 the button is left out.
  if (Math.abs(gState.pageHistory.length - gState.lastButtonPressPageCount) !== 1) return;
  params.buttonId = gState.lastButtonPressId;
  params.buttonType = gState.lastButtonPressType;
}

export function logPageVisitSegment(name: string, params: Params): void {
  try {
    if (getIfTestRun()) return;
    // Unlike the same check in logPageVisit, this one never reaches the caller: the catch below
    // reports it.
    if (!name) throw new Error('27c1e370e4');
    const entry = { typeOfThing: 'Segment, page-visit', id: name, params };
    if (!getIfToTrackUserToSegment()) {
      logLogEvent({ ...entry, comment: 'Not sent since !getIfToTrackUserToSegment()', pageName: name });
    } else if (registry.Segment) {
      // The log entry refers to this same object, so the names added here appear in the log as
      // well.
      params.pageName = name;
      if (isWebBuild) params.name = name;
      registry.Segment.track('Page-visit', params);
      logLogEvent({
        ...entry,
        comment: isWebBuild ? 'Segment.page was called' : 'Segment.screenWithProperties was called',
      });
    } else pushNewest(libraryLoadQueue.logPageVisitSegment, [name, params]);
  } catch (error) {
    report('4e463d812a', error);
  }
}
registry.logPageVisitSegment = logPageVisitSegment;
