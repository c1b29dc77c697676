import { cw } from '@/core/cw';

/** The gap between a screen's last button and the bottom edge. */
export const getStandardEdgeMargin = () => cw(36);
