/*
 * Merges `sizeParams` into `GState`; readers must reckon with null.
 */
import type { SizeParams } from './SizeParams';

declare module '@/core/gState' {
  interface GState {
    sizeParams: SizeParams | null;
  }
}
