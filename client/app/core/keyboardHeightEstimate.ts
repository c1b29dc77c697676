import { isAndroid, isIos } from '@/platform/os';
import { getScreen, hasOnScreenKeyboard } from '@/platform/screen';
import { androidContentHeight } from './androidContentHeight';
import { gState } from './gState';

/** The keyboard's height as last seen, else a guess. */
export function keyboardHeightEstimate(): number {
  if (gState.keyboardHeight) return gState.keyboardHeight;
  const height = androidContentHeight();
  if (isIos) return 0.3 * height;
  if (isAndroid) return 0.36 * height;
  if (!hasOnScreenKeyboard()) return 0;
  // A browser window much lower than the screen has already made room for the keyboard.
  const percentLost = Math.abs((height / getScreen().height) * 100 - 100);
  return percentLost < 15 ? 0.38 * height : 0;
}
