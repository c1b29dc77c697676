import { settings } from '@/core/settings';
import type { LanguageUnit } from '@/course/LanguageUnit';

/** Stills and videos are as high as their box. */
export function getSignMediaHeight(height: number, width: number, languageUnit: LanguageUnit): number {
  if (!height) throw new Error('b1909a5729');
  if (!width) throw new Error('b3d109792b');
  if (!languageUnit) throw new Error('fdc5075567');
  return height;
}

export const getSignMediaWidth = (height: number): number => height * settings.videoRatio;

/** Where a still and its video lie in their box: what doesn't fit is cut so that the signer stays in the middle. */
export function getSignMediaFrame(height: number, width: number, languageUnit: LanguageUnit) {
  const mediaWidth = getSignMediaWidth(height);
  return {
    height: getSignMediaHeight(height, width, languageUnit),
    width: mediaWidth,
    left: (width - mediaWidth) * languageUnit.getXAxisCenterFraction(),
  };
}
