/*
 * Reads the streak count from the shared state, calculating it first when no record exists.
 */
import { gState } from '@/core/gState';
import { calculateStreakStuff } from './calculateStreakStuff';

export function getStreakCount(): number {
  if (!gState.streakCountRecord) calculateStreakStuff();
  return gState.streakCount ?? 0;
}
