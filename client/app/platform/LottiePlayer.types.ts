import type { ReactNode } from 'react';

export interface LottiePlayerProps {
  /** Gives the animation document; must stay the same function while one animation is shown. */
  load: () => Promise<object>;
  width: number;
  height: number;
}
/** Plays an animation from its start, again and again. */
export type LottiePlayerView = (props: LottiePlayerProps) => ReactNode;
