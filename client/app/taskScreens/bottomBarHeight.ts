import { cw } from '@/core/cw';

export const bottomBarHeight = () => cw(104);

/** What the bar has around it at most, and what the verdict on an answer takes in its place. */
export const bottomBarSectionHeight = () => cw(126);
