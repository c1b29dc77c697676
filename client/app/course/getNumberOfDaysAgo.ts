const DAY_MS = 86_400_000;
/** Who learns after midnight still learns for the day before. */
const HOUR_A_DAY_BEGINS = 4;

/** 0 for today, 1 for yesterday. Negative when the device's clock was set back since. */
export function getNumberOfDaysAgo(time: Date | number): number {
  const daysAgo = Math.ceil((getStartOfToday() - new Date(time).getTime()) / DAY_MS);
  if (Number.isNaN(daysAgo)) throw new Error('7805182cc3');
  // Rounding up gives -0 for today.
  return daysAgo || 0;
}

function getStartOfToday(): number {
  const start = new Date(Date.now());
  if (start.getHours() < HOUR_A_DAY_BEGINS) start.setDate(start.getDate() - 1);
  return start.setHours(HOUR_A_DAY_BEGINS, 0, 0, 0);
}
