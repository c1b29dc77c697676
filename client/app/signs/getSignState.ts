import { gState } from '@/core/gState';
import type { SignState } from './SignState';

/** The playback of a video, as the latest box made for it has it. */
export function getSignState(videoId: string): SignState {
  if (!videoId) throw new Error('ef05b3d3b1');
  const state = Object.hasOwn(gState.signStates, videoId) && gState.signStates[videoId];
  if (!state) throw new Error(`getSignState, !signState, ${videoId}`);
  return state;
}
