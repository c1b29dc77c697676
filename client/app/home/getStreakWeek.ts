import { type DayEntry, getCurrentStreakArr } from '@/course/getCurrentStreakArr';
import { getDayNumber } from '@/course/getNumberOfDaysAgo';
import type { TextId } from '@/texts/TextId';

/** A day of the streak, or one still to come. */
export type WeekDay = DayEntry | { empty: true; daysAgo: number };

/** The last seven days of the streak; a shorter one is filled up with the days ahead. */
export function getStreakWeek(): WeekDay[] {
  const week: WeekDay[] = getCurrentStreakArr().slice(-7);
  while (week.length < 7) week.push({ empty: true, daysAgo: week.at(-1)!.daysAgo - 1 });
  return week;
}

/** From the first day of 1970 on. */
const names: TextId[] = ['Thu', 'Fri', 'Sat', 'Sun', 'Mon', 'Tue', 'Wed'];

/** Text id of a weekday. */
export const getDayName = (daysAgo: number): TextId => names[(getDayNumber(Date.now()) - daysAgo) % 7]!;
