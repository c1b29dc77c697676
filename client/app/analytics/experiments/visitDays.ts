/*
 * Reads the learner's visit days from the stats, throwing when there are none loaded; an empty
 * list gives 0 and undefined.
 */
import { gState } from '@/core/gState';

export function getNumberOfDaysUserVisitedApp(): number {
  if (!gState.statsObject) throw new Error('445272df6b');
  return gState.statsObject.getDaysUserVisitedApp().length;
}

export function getFirstDayUserVisitedApp(): Date | undefined {
  if (!gState.statsObject) throw new Error('63f7a05b82d35');
  return gState.statsObject.getDaysUserVisitedApp()[0];
}
