/*
 * Sends the analytics service what is known about a learner, together with how regularly they
 * return. Both ways of identifying end in identifyUserToSegment, which sends, queues or merely
 * logs the traits. Errors there are reported and don't reach the caller. The event for a completed
 * login takes the ordinary route for events instead.
 */
import { doEval } from '@/core/doEval';
import { getIfTestRun } from '@/core/getIfTestRun';
import { getMostRecentOfPages } from '@/core/getMostRecentOfPages';
import { gState } from '@/core/gState';
import { isDevUser } from '@/core/isDevUser';
import { libraryLoadQueue } from '@/core/libraryLoadQueue';
import { pushNewest } from '@/core/pushNewest';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { getIfToTrackUserToSegment } from './getIfToTrackUserToSegment';
import { logEventSegment } from './logEventSegment';
import { logLogEvent } from './logLogEvent';

declare module '@/core/registry' {
  interface Registry {
    identifyUser: typeof identifyUser;
    identifyUserWithActivityStats: typeof identifyUserWithActivityStats;
    logAuthenticatedEvent: typeof logAuthenticatedEvent;
  }
}

type Traits = Record<string, unknown>;

/** Attaches traits to the learner in the analytics service. */
export function identifyUser(traits: Traits): void {
  if (!traits) throw new Error('4ada14f720');
  identifyUserToSegment(traits);
}

export function identifyUserToSegment(traits: Traits): void {
  if (getIfTestRun()) return;
  const log = (comment: string) => logLogEvent({ typeOfThing: 'Segment, identify user', comment, params: traits });
  try {
    // The order decides what becomes of the traits. With tracking off they are logged and dropped,
    // before the client has loaded they wait in the queue, and with a client but no user or stats
    // they are dropped with a log entry.
    if (!getIfToTrackUserToSegment()) log('Not sent since !getIfToTrackUserToSegment()');
    else if (!registry.Segment) pushNewest(libraryLoadQueue.identifyUserToSegment, [traits]);
    else if (gState.userId && gState.statsObject) {
      registry.Segment.identify(gState.userId, traits);
      log('Segment.identify(userId, params) called');
    } else log('!userId or !statsObj, skipping identify');
  } catch (error) {
    report('identifyUserToSegment()', error);
  }
}

export function identifyUserWithActivityStats(): void {
  try {
    // Missing stats don't stop this: the visit list is then empty, which is reported and adds no
    // activity traits.
    const stats = gState.statsObject;
    const params: Traits = {
      hasPushToken: !!stats?.getPushToken(),
      signLanguage: settings.signLanguage,
      language: settings.language,
      codeVersionMs: settings.codeDateMs,
      codeVersionString: settings.codeDate,
      ...getActivityTraits(stats?.getDaysUserVisitedApp() ?? []),
      isDevUser: isDevUser(),
    };
    // The hook receives the very object that is sent next, so it can still change the traits.
    doEval('identify', { params });
    identifyUserToSegment(params);
  } catch (error) {
    report('0f795dbadf', error);
  }
}

const DAY_MS = 86_400_000;
/**
 * Rounds to one decimal and back to a number, so 36 hours become 1.5.
 */
const inDays = (ms: number) => Number((ms / DAY_MS).toFixed(1));

/** How regularly the learner comes back. */
export function getActivityTraits(visitDays: Date[]): Traits {
  const times = visitDays.map(Number);
  // Has to come before the calculations, which read the first and last entry.
  if (!times.length) {
    report('!numberOfDaysWithActivity');
    return {};
  }
  const traits: Traits = {
    numberOfDaysWithActivity: times.length,
    daysBetweenFirstAndLastDayOfActivity: inDays(times.at(-1)! - times[0]!),
  };
  // A single visit has no gaps, and the reduce below has no starting value and would throw on an
  // empty list.
  if (times.length < 2) return traits;
  // Position i in the shortened list is visit i + 1 in the full one, so this pairs neighbours.
  // Visits on days 0, 1, 3 and 10 give gaps of 1, 2 and 7 days, with an average of 3.3 and a
  // median of 2.
  const gaps = times.slice(1).map((time, i) => Math.abs(time - times[i]!));
  const sorted = [...gaps].sort((a, b) => a - b);
  // With an odd number of gaps this is a whole index and both lookups below read the same gap;
  // with four gaps it is 1.5, and the gaps at 1 and 2 are averaged.
  const middle = (sorted.length - 1) / 2;
  return {
    ...traits,
    averageNumberOfDaysBetweenDaysOfActivity: inDays(gaps.reduce((sum, gap) => sum + gap) / gaps.length),
    medianNumberOfDaysBetweenActivity: inDays((sorted[Math.floor(middle)]! + sorted[Math.ceil(middle)]!) / 2),
  };
}

export function logAuthenticatedEvent(): void {
  const via = getMostRecentOfPages('LogInPage', 'RegisterPage', 'OnbAskingEmailPage');
  // An address found in an earlier search means the account existed. Coming from LogInPage also
  // rules out a new user, even when no search result is there.
  const wasFound = !!gState.userEmail && !!gState.userSearches.found[gState.userEmail];
  logEventSegment('Authenticated', { newUser: !wasFound && via !== 'LogInPage', via });
}

registry.identifyUser = identifyUser;
registry.identifyUserWithActivityStats = identifyUserWithActivityStats;
registry.logAuthenticatedEvent = logAuthenticatedEvent;
