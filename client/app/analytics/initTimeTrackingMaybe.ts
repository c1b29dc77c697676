/*
 * Adds up the time a learner spends in the app and on groups of pages, in fixed steps. A tick
 * merges the stats record with the local copy, adds its step, sends an event if a milestone was
 * crossed, and now and then stores the result. The counts live in the stats' own object, which is
 * changed in place, while the tick counter and the running flag belong to the module and outlast a
 * change of user.
 */
import { AppState } from 'react-native';
import { doEval } from '@/core/doEval';
import { getIfTestRun } from '@/core/getIfTestRun';
import { gState } from '@/core/gState';
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import { setStateVar } from '@/core/stateVars';
import { addAnswerParams } from './addAnswerParams';
import { logEventSegment } from './logEventSegment';
import { getMilestones } from './milestones';
import { type TimeCategory, timeCategories } from './timeCategories';

declare module '@/core/registry' {
  interface Registry {
    initTimeTrackingMaybe: typeof initTimeTrackingMaybe;
  }
}

const TICK_MS = 8000;
const categories = Object.keys(timeCategories) as TimeCategory[];

let tickCount = 0;
let isRunning = false;

/** Starts counting the learner's time, once. With `tickNow` it counts one tick at once and starts nothing. */
export function initTimeTrackingMaybe(tickNow?: boolean): void {
  prodWrap(() => {
    if (tickNow) tick();
    else if (!isRunning) {
      // Never set back, so repeated calls can't start a second interval and count time twice.
      isRunning = true;
      // Between two users there is nobody whose time could be counted.
      setInterval(() => gState.statsObject && tick(), TICK_MS);
    }
  }, 'initTimeTrackingMaybe');
}
registry.initTimeTrackingMaybe = initTimeTrackingMaybe;

function tick(): void {
  // Goes up even when the app is in the background, so the rhythm of storing follows ticks and not
  // counted time.
  tickCount += 1;
  if (AppState.currentState !== 'active' || getIfTestRun()) return;
  // The interval checks for stats itself; a call with `tickNow` doesn't and can end up here.
  if (!gState.statsObject) throw new Error('7404b323e1');
  const times = gState.statsObject.getTimeTrackingObj();
  // The record may come from the server and be older than what this device has counted.
  for (const category of categories)
    times[category] = Math.max(times[category] ?? 0, Number(gState.trackingObjLocal[category] ?? 0));

  const pageCategory = categories.find((name) => (timeCategories[name] as string[]).includes(gState.activePage));
  times['Time in app']! += TICK_MS;
  if (pageCategory) times[pageCategory]! += TICK_MS;

  const milestone = pageCategory && sendNewMilestone(times, pageCategory);
  // A milestone is stored at once, whatever the rhythm says.
  if (milestone || isTimeToStore()) setStateVar('trackingObjLocal', times);
}

function sendNewMilestone(times: Record<string, number>, pageCategory: TimeCategory): string | undefined {
  const milestones = getMilestones();
  doEval('milestonesMsObj', milestones);
  // Gives the name of the highest milestone not above the time, or undefined before the first.
  // Sorting is needed because a hook may have changed the table.
  const getLast = (time: number) =>
    Object.entries(milestones)
      .filter(([, ms]) => ms <= time)
      .sort(([, a], [, b]) => a - b)
      .at(-1)?.[0];

  const time = times[pageCategory]!;
  const milestone = getLast(time);
  // True for a milestone that an earlier tick had already reached. With one at 60,000 ms, going
  // from 56,000 to 64,000 reports it; at 72,000 it is no longer above 64,000 and stays silent.
  if (!milestone || milestones[milestone]! <= time - TICK_MS) return undefined;
  const params: Record<string, unknown> = { milestone, what: pageCategory };
  for (const category of categories) {
    // The other categories are added as context, left out while they have no milestone yet.
    const last = category !== pageCategory && getLast(times[category]!);
    if (last) params[`Last milestone ${category}`] = last;
  }
  addAnswerParams(params);
  logEventSegment('Time spent milestone', params);
  return milestone;
}

/** Often at first, then ever more rarely. */
function isTimeToStore(): boolean {
  if (tickCount < 5) return true;
  // Stores at ticks 1 to 4, then 6, 8, 12, 16, 20, 25 and so on, which ends at one in 40 seconds
  // of ticking.
  const every = tickCount < 10 ? 2 : tickCount < 20 ? 4 : 5;
  return tickCount % every === 0;
}
