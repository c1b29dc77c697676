import { msBetween } from './msBetween';

const MS_PER_DAY = 86_400_000;

/** Days with fraction, 0 when a time is missing. */
export function daysBetween(...times: Parameters<typeof msBetween>): number {
  return (msBetween(...times) ?? 0) / MS_PER_DAY;
}
