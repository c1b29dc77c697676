import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { topBarHeight } from '@/core/topBarHeight';
import { getAssetHeightForWidth } from './getAssetHeightForWidth';

export const BUBBLE_WIDTH_CW = 215;

/** The mascot is a little taller than what it says. */
export const getMascotHeight = () => 1.3 * getAssetHeightForWidth('SpeechBouble1', cw(BUBBLE_WIDTH_CW))!;

/** What the top bar and the mascot take of the screen. */
export const getSpeechBubbleSectionHeight = () => topBarHeight() + getMascotHeight();

/** What they leave to the page. */
export const getJoyPageHeight = () => androidContentHeight() - getSpeechBubbleSectionHeight();
