import { findStreaks } from './calculateStreaks';
import { type DaysAgoActive, getDaysAgoActiveObj } from './getDaysAgoActiveObj';

/** A day in a row of flames. */
export type DayEntry = { activeDay: true; daysAgo: number } | { breakDay: true; daysAgo: number };

/** Each day of the running streak, today last. Without one, today alone. */
export function getCurrentStreakArr(): DayEntry[] {
  const days = getDaysAgoActiveObj();
  const last = findStreaks(days).at(-1);
  const first = last && !last.wasEnded ? last.start_daysAgo : 0;
  return Array.from({ length: first + 1 }, (_, i) => toEntry(days, first - i));
}

/** Every day since the first one, today first. Days off in a row are one entry. */
export function getStreakArrFullHistory(): DayEntry[] {
  const days = getDaysAgoActiveObj();
  const activeDays = Object.keys(days).map(Number);
  const oldest = Math.max(0, ...activeDays);
  const entries: DayEntry[] = [];
  for (let daysAgo = Math.min(0, ...activeDays); daysAgo <= oldest; daysAgo++) {
    if (daysAgo === 0 || days[daysAgo] || days[daysAgo - 1]) entries.push(toEntry(days, daysAgo));
  }
  return entries;
}

const toEntry = (days: DaysAgoActive, daysAgo: number): DayEntry =>
  days[daysAgo] ? { activeDay: true, daysAgo } : { breakDay: true, daysAgo };
