const DAY_MS = 86_400_000;
/** Who learns after midnight still learns for the day before. */
const HOUR_A_DAY_BEGINS = 4;

/** 0 for today, 1 for yesterday. Negative when the device's clock was set back since. */
export function getNumberOfDaysAgo(time: Date | number): number {
  const daysAgo = getDayNumber(Date.now()) - getDayNumber(time);
  if (Number.isNaN(daysAgo)) throw new Error('7805182cc3');
  return daysAgo;
}

/** Days since 1970, by the calendar: when the clocks change, a day has 23 or 25 hours. */
export function getDayNumber(time: Date | number): number {
  const date = new Date(time);
  date.setHours(date.getHours() - HOUR_A_DAY_BEGINS);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;
}
