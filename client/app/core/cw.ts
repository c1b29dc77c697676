import { androidContentHeight } from './androidContentHeight';
import { registry } from './registry';
import { screenWidth } from './screenWidth';

declare module './registry' {
  interface Registry {
    cw: typeof cw;
  }
}

const DESIGN_WIDTH = 375;
const DESIGN_RATIO = DESIGN_WIDTH / 812;
const CONTENT_WIDTH = 327;

/**
 * Pixels for a length of the design, which is drawn for a screen 375 wide; without one, the width of the content column.
 * Screens much wider than the design scale with their height instead.
 */
export function cw(x?: number, options?: { maxWidthToHeightFactor?: number }): number {
  if (x === 0) return 0;
  const factor = options?.maxWidthToHeightFactor || 1.15;
  const width = screenWidth();
  const stretch = width / androidContentHeight() / DESIGN_RATIO;
  return (x ?? CONTENT_WIDTH) * (width / DESIGN_WIDTH) * Math.min(1, factor / stretch);
}
registry.cw = cw;

export const getStandardWidth = () => cw(CONTENT_WIDTH);
