import { gState } from '@/core/gState';
import { calculateStreakStuff } from '@/course/calculateStreakStuff';

export function getStreakRecord(): number {
  if (!gState.streakCountRecord) calculateStreakStuff();
  return gState.streakCountRecord ?? 0;
}

/** Whether the running streak has beaten all before it. The first one beats none. */
export function isNewStreakRecord(): boolean {
  const current = gState.streaks?.at(-1);
  const earlier = gState.streaks?.slice(0, -1) ?? [];
  return !!current && !current.wasEnded && !!earlier.length && earlier.every(({ length }) => length < current.length);
}
