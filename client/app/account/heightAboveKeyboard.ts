import { androidContentHeight } from '@/core/androidContentHeight';
import { keyboardHeightEstimate } from '@/core/keyboardHeightEstimate';
import { nonKeyboardHeight } from '@/core/nonKeyboardHeight';
import { isWebBuild } from '@/platform/os';

/** Browsers don't tell when their keyboard opens: there its place stays free. */
export const heightAboveKeyboard = () =>
  isWebBuild ? androidContentHeight() - keyboardHeightEstimate() : nonKeyboardHeight();
