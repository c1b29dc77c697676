import { reportLocal } from './reportLocal';

type Time = Date | number | null | undefined;

/** How long ago a time was, with its fraction; nothing, with a note to developers, when there is none. */
function since(time: Time, unitMs: number, problem: string): number | null {
  if (time) return (Date.now() - Number(time)) / unitMs;
  reportLocal(problem);
  return null;
}

export const secondsSince = (time: Time) => since(time, 1000, '55b8f07f36');
export const minutesSince = (time: Time) => since(time, 60_000, '03345888e6');
export const hoursSince = (time: Time) => since(time, 3_600_000, '539feae316');
export const daysSince = (time: Time) => since(time, 86_400_000, '539feae316');
