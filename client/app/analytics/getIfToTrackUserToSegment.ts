import { getIfRundo } from '@/core/getIfRundo';
import { settings } from '@/core/settings';
import { isAndroid, isPhoneApp } from '@/platform/os';

/** Empty where the analytics service isn't used. */
export const getAnalyticsKey = (): string =>
  isPhoneApp ? settings[isAndroid ? 'segmentWriteKeyAndroid' : 'segmentWriteKeyIOS'] : '';

/** Whether events leave the app for the analytics service. */
export function getIfToTrackUserToSegment(): boolean {
  if (!getAnalyticsKey() || settings.useFeideLogin) return false;
  return settings.segmentIsBeingTestedNow || !getIfRundo();
}
