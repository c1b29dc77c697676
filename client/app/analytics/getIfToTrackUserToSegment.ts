import { getIfRundo } from '@/core/getIfRundo';
import { settings } from '@/core/settings';
import { isAndroid, isIos } from '@/platform/os';

/** Empty where the analytics service isn't used. */
export function getAnalyticsKey(): string {
  if (isAndroid) return settings.segmentWriteKeyAndroid;
  return isIos ? settings.segmentWriteKeyIOS : settings.segmentWriteKeyWeb;
}

/** Whether events leave the app for the analytics service. */
export function getIfToTrackUserToSegment(): boolean {
  if (!getAnalyticsKey() || settings.useFeideLogin) return false;
  return settings.segmentIsBeingTestedNow || !getIfRundo();
}
