import type { ReactNode } from 'react';

export interface LottiePlayerProps {
  /** The animation document. */
  source: object;
  width: number;
  height: number;
}
/** Plays an animation from its start, again and again. */
export type LottiePlayerView = (props: LottiePlayerProps) => ReactNode;
