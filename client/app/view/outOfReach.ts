import { isWebBuild } from '@/platform/os';

/** For what something else lies over: keys and screen readers reach it no more than fingers do. */
export const outOfReach = (isCovered: boolean): object =>
  isWebBuild ? { inert: isCovered } : { 'aria-hidden': isCovered };
