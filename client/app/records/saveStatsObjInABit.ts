import { registry } from '@/core/registry';
import { saveStatsObj } from './saveStatsObj';
import { laterInSession, onSessionEnd } from './session';

declare module '@/core/registry' {
  interface Registry {
    saveStatsObjInABit: typeof saveStatsObjInABit;
  }
}

let isWaiting = false;
onSessionEnd(() => {
  isWaiting = false;
});

/** While one save waits, further calls ride along, whatever time they ask for. */
export function saveStatsObjInABit(ms?: number): void {
  if (isWaiting) return;
  isWaiting = true;
  laterInSession(() => {
    isWaiting = false;
    saveStatsObj();
  }, ms || 1500);
}
registry.saveStatsObjInABit = saveStatsObjInABit;
