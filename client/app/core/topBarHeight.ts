/*
 * Gives the bar height through `cw`, worked out at each call.
 */
import { cw } from './cw';

export const topBarHeight = () => cw(64);
