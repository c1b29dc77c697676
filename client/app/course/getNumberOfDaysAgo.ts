const DAY_MS = 86_400_000;
/** Who learns after midnight still learns for the day before. */
const HOUR_A_DAY_BEGINS = 4;

/** 0 for today, 1 for yesterday. Negative when the device's clock was set back since. */
export function getNumberOfDaysAgo(time: Date | number): number {
  const daysAgo = getDay(Date.now()) - getDay(time);
  if (Number.isNaN(daysAgo)) throw new Error('7805182cc3');
  return daysAgo;
}

/** By the calendar: when the clocks change, a day has 23 or 25 hours. */
function getDay(time: Date | number): number {
  const date = new Date(time);
  date.setHours(date.getHours() - HOUR_A_DAY_BEGINS);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;
}
