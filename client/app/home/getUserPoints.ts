import { gState } from '@/core/gState';

/** Nothing until the learner's record is there. */
export const getUserPoints = (): number | null => gState.statsObject?.getNumberOfPoints() ?? null;
