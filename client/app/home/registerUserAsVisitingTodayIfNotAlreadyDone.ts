import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { isSameUTCDay } from '@/records/isSameUTCDay';
import { saveStatsObj } from '@/records/saveStatsObj';

declare module '@/core/registry' {
  interface Registry {
    registerUserAsVisitingTodayIfNotAlreadyDone: typeof registerUserAsVisitingTodayIfNotAlreadyDone;
  }
}

/** A visit counts once for each UTC day. */
export function registerUserAsVisitingTodayIfNotAlreadyDone(): void {
  try {
    const stats = gState.statsObject;
    if (!stats) throw new Error('There is no record to keep the visit in');
    const now = new Date();
    const last = stats.getDaysUserVisitedApp().at(-1);
    if (last && isSameUTCDay(last, now)) return;
    stats.registerUserAsVisitingApp(now);
    saveStatsObj();
  } catch (error) {
    report('registerUserAsVisitingTodayIfNotAlreadyDone', error);
  }
}
registry.registerUserAsVisitingTodayIfNotAlreadyDone = registerUserAsVisitingTodayIfNotAlreadyDone;
