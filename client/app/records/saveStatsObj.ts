import { gState } from '@/core/gState';
import { saveUserObjects } from './saveUserObjects';
import { saveWaitingUserObjects } from './saveUserObjectsInABit';

/** At once when the learner leaves the app; then with all that still waits to be saved. */
export function saveStatsObj(immediately = false): void {
  if (immediately) saveWaitingUserObjects();
  if (gState.statsObject) saveUserObjects(gState.statsObject, immediately);
}
