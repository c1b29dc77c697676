import { gState } from '@/core/gState';
import { type DaysAgoActive, getDaysAgoActiveObj } from './getDaysAgoActiveObj';

export interface Streak {
  start_daysAgo: number;
  end_daysAgo: number;
  /** In calendar days, the days off within it included. */
  length: number;
  wasEnded: boolean;
}

/** Finds every streak, the running one and the longest. */
export function calculateStreaks(): void {
  const days = getDaysAgoActiveObj();
  const streaks = findStreaks(days);
  const last = streaks.at(-1);
  gState.streaks = streaks;
  gState.streakCount = last && !last.wasEnded ? last.length : 0;
  gState.streakCountRecord = Math.max(0, ...streaks.map(({ length }) => length));
  gState.streakWillExtendOnCompletion = !days[0];
}

/** Two days off in a row are forgiven, the third ends a streak. Today isn't one before it is over. */
export function findStreaks(days: DaysAgoActive): Streak[] {
  const streaks: Streak[] = [];
  for (let day = Math.max(-1, ...Object.keys(days).map(Number)); day >= 0; day--) {
    const last = streaks.at(-1);
    const open = last?.wasEnded ? undefined : last;
    if (days[day]) {
      if (open) open.end_daysAgo = day;
      else streaks.push({ start_daysAgo: day, end_daysAgo: day, length: 1, wasEnded: false });
    } else if (open && day > 0 && !days[day + 1]) {
      if (days[day + 2]) open.end_daysAgo = day + 1;
      else open.wasEnded = true;
    }
  }
  for (const streak of streaks) streak.length = streak.start_daysAgo - streak.end_daysAgo + 1;
  return streaks;
}
