/*
 * Loads the animation document after mounting, then plays it in a loop. Until it is there, an
 * empty box of the same size keeps the layout around it from jumping.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { LottiePlayerProps, LottiePlayerView } from './LottiePlayer.types';

/** It comes with the app. */
export const preloadLottiePlayer = async () => {};

export function LottiePlayer({ load, width, height }: LottiePlayerProps) {
  const [source, setSource] = useState<object>();
  useEffect(() => {
    // Another load function starts another load; the animation shown so far stays until that one
    // resolves.
    load().then(setSource);
  }, [load]);
  if (!source) return <View style={{ width, height }} />;
  return <LottieView source={source as AnimationObject} autoPlay loop style={{ width, height }} />;
}
LottiePlayer satisfies LottiePlayerView;
