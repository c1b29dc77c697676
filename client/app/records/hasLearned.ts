import { gState } from '@/core/gState';

/** Whether this device knows of anything that the learner has learned. */
export const hasLearned = (): boolean =>
  !!gState.statsObject?.getNumberOfPoints() || gState.languageUnitHistoryObjects.length > 0;
