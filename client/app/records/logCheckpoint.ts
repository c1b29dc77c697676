import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { reportLocal } from '@/core/reportLocal';
import { saveStatsObjInABit } from './saveStatsObjInABit';

declare module '@/core/registry' {
  interface Registry {
    logCheckpoint: typeof logCheckpoint;
  }
}

/** Leaves a mark in the learner's record of how far a flow got. */
export function logCheckpoint(area: string, code: string): void {
  try {
    if (!gState.statsObject) return;
    gState.statsObject.setCheckpoint(area, code);
    saveStatsObjInABit(3000);
  } catch (error) {
    reportLocal('logCheckpoint', error);
  }
}
registry.logCheckpoint = logCheckpoint;
