import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { calculateStreakStuff } from '@/course/calculateStreakStuff';
import { listenAppState } from '@/platform/listenAppState';
import { isSameUTCDay } from '@/records/isSameUTCDay';
import { saveStatsObj } from '@/records/saveStatsObj';

declare module '@/core/registry' {
  interface Registry {
    registerUserAsVisitingTodayIfNotAlreadyDone: typeof registerUserAsVisitingTodayIfNotAlreadyDone;
  }
}

/** A visit counts once for each UTC day. Tells whether this one did. */
export function registerUserAsVisitingTodayIfNotAlreadyDone(): boolean {
  try {
    const stats = gState.statsObject;
    if (!stats) throw new Error('There is no record to keep the visit in');
    const now = new Date();
    const last = stats.getDaysUserVisitedApp().at(-1);
    if (last && isSameUTCDay(last, now)) return false;
    stats.registerUserAsVisitingApp(now);
    saveStatsObj();
    return true;
  } catch (error) {
    report('registerUserAsVisitingTodayIfNotAlreadyDone', error);
    return false;
  }
}
registry.registerUserAsVisitingTodayIfNotAlreadyDone = registerUserAsVisitingTodayIfNotAlreadyDone;

// Phones and browsers keep the app in memory for days: coming back on a later one is a visit like any other.
listenAppState((now) => {
  if (now !== 'active' || !gState.statsObject || !registerUserAsVisitingTodayIfNotAlreadyDone()) return;
  calculateStreakStuff();
  notify('User-objects loading status changed');
  registry.setNotificationsMaybe?.('USER-INIT');
});
