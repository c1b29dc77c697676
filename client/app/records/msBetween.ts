/*
 * Gives the gap between two times whatever their order, or null when either is missing or 0.
 */
import { reportLocal } from '@/core/reportLocal';

type Time = Date | number | null | undefined;

export function msBetween(a: Time, b: Time): number | null {
  if (!a || !b) {
    reportLocal(a ? 'c55b72364c' : 'a5074d9139');
    return null;
  }
  return Math.abs(Number(a) - Number(b));
}
