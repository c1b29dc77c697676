/*
 * Gives the content height that the top bar leaves over.
 */
import { androidContentHeight } from './androidContentHeight';
import { topBarHeight } from './topBarHeight';

export const nonTopBarHeight = () => androidContentHeight() - topBarHeight();
