import { reportLocal } from '@/core/reportLocal';

/** The minutes, with their fraction, since a time. */
export function minutesSince(time?: Date | number | null): number | undefined {
  if (!time) {
    reportLocal('03345888e6');
    return undefined;
  }
  return (Date.now() - Number(time)) / 60_000;
}
