import { cw } from '@/core/cw';

/** The gap between a button and its neighbour above or below. */
export const getButtonEdgeMargin = () => cw() * 0.022;
