/*
 * Resolves with null, so callers must manage without the library.
 */
import type { LoadAdjust } from './adjust.types';

export const loadAdjust: LoadAdjust = async () => null;
