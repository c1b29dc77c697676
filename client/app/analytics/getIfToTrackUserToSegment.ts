import { getIfRundo } from '@/core/getIfRundo';
import { settings } from '@/core/settings';
import { getAnalyticsKey } from './getAnalyticsKey';

/** Whether events leave the app for the analytics service. */
export function getIfToTrackUserToSegment(): boolean {
  if (!getAnalyticsKey() || settings.useFeideLogin) return false;
  return settings.segmentIsBeingTestedNow || !getIfRundo();
}
