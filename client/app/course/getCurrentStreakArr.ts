import { type DaysAgoActive, getDaysAgoActiveObj } from './getDaysAgoActiveObj';

/** A day in a row of flames. */
export type DayEntry = { activeDay: true; daysAgo: number } | { breakDay: true; daysAgo: number };

const NOTHING_YET: DayEntry = { breakDay: true, daysAgo: 0 };

/** The current streak, today last. One day off stays in it, two in a row end it. */
export function getCurrentStreakArr(): DayEntry[] {
  const days = getDaysAgoActiveObj();
  const entries: DayEntry[] = [];
  for (let daysAgo = 0, entry = toEntry(days, 0); entry; entry = toEntry(days, ++daysAgo)) entries.push(entry);
  if (entries.at(-1) && 'breakDay' in entries.at(-1)!) entries.pop();
  return entries.length ? entries.reverse() : [NOTHING_YET];
}

/** Every day since the first one, today first. Days off in a row are one entry. */
export function getStreakArrFullHistory(): DayEntry[] {
  const days = getDaysAgoActiveObj();
  const activeDays = Object.keys(days).map(Number);
  const oldest = Math.max(0, ...activeDays);
  const entries: DayEntry[] = [];
  for (let daysAgo = Math.min(0, ...activeDays); daysAgo <= oldest; daysAgo++) {
    const entry = toEntry(days, daysAgo);
    if (entry) entries.push(entry);
  }
  return entries;
}

/** Nothing for a day off that follows another one. */
function toEntry(days: DaysAgoActive, daysAgo: number): DayEntry | undefined {
  if (days[daysAgo]) return { activeDay: true, daysAgo };
  return daysAgo === 0 || days[daysAgo - 1] ? { breakDay: true, daysAgo } : undefined;
}
