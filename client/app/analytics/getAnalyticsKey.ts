import { settings } from '@/core/settings';
import { isAndroid, isIos } from '@/platform/os';

/** Empty where the analytics service isn't used. */
export function getAnalyticsKey(): string {
  if (isAndroid) return settings.segmentWriteKeyAndroid;
  return isIos ? settings.segmentWriteKeyIOS : settings.segmentWriteKeyWeb;
}
