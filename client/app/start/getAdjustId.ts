import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { loadAdjust } from '@/platform/adjust';

/** The id that the attribution service gives this device. It may never answer: then only a time-out ends the wait. */
export async function getAdjustId(timeoutMs?: number): Promise<string | null> {
  if (settings.turnOffAdjust) return null;
  if (gState.adjustId) return gState.adjustId;
  return new Promise((done, failed) => {
    loadAdjust().then((library) => {
      library?.Adjust.getAdid((id) => {
        if (!id) return;
        gState.adjustId = id;
        done(id);
      });
    }, failed);
    if (timeoutMs !== undefined) setTimeout(() => done(gState.adjustId), timeoutMs);
  });
}
