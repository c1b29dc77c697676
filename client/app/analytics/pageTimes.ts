/*
 * Measures the time since a moment and looks back in the page history, with `null` where there is
 * nothing to go by.
 */
import { gState } from '@/core/gState';
import { reportLocal } from '@/core/reportLocal';

type Time = number | Date | null | undefined;

function since(time: Time, unitMs: number, problem: string): number | null {
  // A time of 0 counts as missing. A moment 90,000 ms ago gives 90 in seconds and 0.025 in hours.
  if (time) return (Date.now() - +time) / unitMs;
  reportLocal(problem);
  return null;
}

export const secondsSince = (time: Time): number | null => since(time, 1000, '55b8f07f36');
export const hoursSince = (time: Time): number | null => since(time, 3_600_000, '539feae316');

function getPageBefore(steps: number, problem: string): string | null {
  if (!Array.isArray(gState.pageHistory)) throw new Error(problem);
  // With pages A, B, C, one step back reads index -2, which is B.
  return gState.pageHistory.at(-1 - steps) ?? null;
}

export const getPreviousPage = (): string | null => getPageBefore(1, '5a03995053');
export const getSecondPreviousPage = (): string | null => getPageBefore(2, 'c2fb442229');
