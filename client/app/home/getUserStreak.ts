import { gState } from '@/core/gState';
import { report } from '@/core/report';

/** On how many days in a row the app was opened, up to the last visit. */
export function getUserStreak(): number {
  const days = gState.statsObject?.getDaysUserVisitedApp() ?? [];
  let first = days.length - 1;
  while (first > 0 && dateXIsFromDayBeforeDateY(days[first - 1]!, days[first]!)) first--;
  return days.length - Math.max(first, 0);
}

/** Also true for two times on one day: a day of visits is one of UTC, and two of these can meet in one here. */
export function dateXIsFromDayBeforeDateY(x: Date, y: Date): boolean {
  if (x > y) {
    report('getUserStreak, millisecondsBetweenXAndY < 0');
    return false;
  }
  return x >= new Date(y.getFullYear(), y.getMonth(), y.getDate() - 1);
}
