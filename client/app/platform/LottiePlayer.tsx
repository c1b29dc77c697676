import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { LottiePlayerProps, LottiePlayerView } from './LottiePlayer.types';

/** It comes with the app. */
export const preloadLottiePlayer = () => {};

export const LottiePlayer = ({ source, width, height }: LottiePlayerProps) => (
  <LottieView source={source as AnimationObject} autoPlay loop style={{ width, height }} />
);
LottiePlayer satisfies LottiePlayerView;
