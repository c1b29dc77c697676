import { type DayEntry, getCurrentStreakArr } from '@/course/getCurrentStreakArr';
import type { TextId } from '@/texts/TextId';

/** A day of the streak, or one still to come. */
export type WeekDay = DayEntry | { empty: true; daysAgo: number };

/** The last seven days of the streak; a shorter one is filled up with the days ahead. */
export function getStreakWeek(): WeekDay[] {
  const week: WeekDay[] = getCurrentStreakArr().slice(-7);
  while (week.length < 7) week.push({ empty: true, daysAgo: week.at(-1)!.daysAgo - 1 });
  return week;
}

const names: TextId[] = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
/** Who learns after midnight still learns for the day before. */
const HOUR_A_DAY_BEGINS = 4;

/** Text id of a weekday. */
export function getDayName(daysAgo: number): TextId {
  const now = new Date();
  const isStillYesterday = now.getHours() < HOUR_A_DAY_BEGINS;
  const day = new Date(now.getFullYear(), now.getMonth(), now.getDate() - daysAgo - (isStillYesterday ? 1 : 0));
  return names[day.getDay()]!;
}
