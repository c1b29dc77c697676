import { gState } from '@/core/gState';
import { calculateStreaks } from './calculateStreaks';
import { getCurrentStreakArr, getStreakArrFullHistory } from './getCurrentStreakArr';
import { buildDaysAgoActiveObj } from './getDaysAgoActiveObj';

/** Works out all that is shown of the learner's streaks. It describes the day on which it ran. */
export function calculateStreakStuff(): void {
  gState.daysAgoActiveObj = buildDaysAgoActiveObj();
  gState.streakArr = getCurrentStreakArr();
  gState.streakArrFullHistory = getStreakArrFullHistory();
  calculateStreaks();
}
