import { doEval } from '@/core/doEval';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { loadAdjust } from '@/platform/adjust';

/** Has the system ask whether advertisers may recognise the learner. The answer counts when their services start. */
export async function requestAdjustTrackingPermission(): Promise<void> {
  try {
    const requestTracking = Math.random() < (settings.requestTrackingProbability || 1);
    if (doEval('trackingPermission', { requestTracking }) || !requestTracking || !settings.adjustId) return;
    const library = await loadAdjust();
    library?.Adjust.requestAppTrackingAuthorization(() => {});
  } catch (error) {
    report('requestAdjustTrackingPermission', error);
  }
}
