/*
 * Gives the content height left above the keyboard, or all of it while that is closed.
 */
import { androidContentHeight } from './androidContentHeight';
import { gState } from './gState';
import { keyboardHeightEstimate } from './keyboardHeightEstimate';

export const nonKeyboardHeight = () =>
  androidContentHeight() - (gState.keyboardIsOpened ? keyboardHeightEstimate() : 0);
