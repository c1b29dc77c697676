import { reportLocal } from '@/core/reportLocal';

const MS_PER_DAY = 86_400_000;

/** Days, with fraction, from a date or epoch milliseconds until now. */
export function daysSince(time: Date | number | null | undefined): number | null {
  if (!time) {
    reportLocal('539feae316');
    return null;
  }
  return (Date.now() - Number(time)) / MS_PER_DAY;
}
