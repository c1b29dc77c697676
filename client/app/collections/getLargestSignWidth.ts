import { androidContentHeight } from '@/core/androidContentHeight';
import { screenWidth } from '@/core/screenWidth';
import { settings } from '@/core/settings';

/** A sign as wide as the screen, unless that makes it higher than a share of the screen's height. */
export const getLargestSignWidth = (highestShare: number): number =>
  Math.min(screenWidth(), highestShare * androidContentHeight() * settings.videoRatio);
