import { gState } from '@/core/gState';

/** Counts lessons that the course no longer has, too. */
export const getNumberOfCompletedLessons = (): number =>
  Object.keys(gState.statsObject!.lessonCompletionHistoriesById).length;
