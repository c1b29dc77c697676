import type { SignState } from '@/signs/SignState';
import { gState } from './gState';

/** The sign videos on screen. */
export const getMountedSignStates = (): SignState[] =>
  Object.values(gState.signStates).filter((sign) => sign && !sign.getIfUnmounted());
