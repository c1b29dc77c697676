/*
 * Notes a message on the statistics record and schedules a save. Before that record exists the
 * message is dropped, and a failure is only reported locally, so that logging doesn't interrupt
 * the caller.
 */
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { reportLocal } from '@/core/reportLocal';
import { saveStatsObjInABit } from './saveStatsObjInABit';

declare module '@/core/registry' {
  interface Registry {
    logUserObjMessage: typeof logUserObjMessage;
  }
}

/** Counts a diagnostic message in the learner's record. */
export function logUserObjMessage(message: string, error?: unknown): void {
  try {
    // Only an object's message is added; an error thrown as a string leaves no trace in the text.
    const cause = error && typeof error === 'object' && (error as { message?: unknown }).message;
    const text = cause ? `${message} ${cause}` : message;
    if (!gState.statsObject) return;
    gState.statsObject.setDevMessage(text.length < 100 ? text : `${text.slice(0, 200)}...`);
    saveStatsObjInABit();
  } catch (failure) {
    reportLocal('logUserObjMessage', failure);
  }
}
registry.logUserObjMessage = logUserObjMessage;
