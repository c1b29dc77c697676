import { getStandardWidth } from '@/core/cw';
import { settings } from '@/core/settings';

/** As wide as the content; a low box is no wider than the video in it. */
export const getSignWidth = (height = Number.POSITIVE_INFINITY) =>
  Math.min(getStandardWidth(), height * settings.videoRatio);
