/*
 * Shows its children at an opacity that runs from 0 to 1 after mounting. The effect has no
 * dependencies, so a later change of duration doesn't run it again.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { FadingProps, FadingView } from './Fading.types';
import { isIos } from './os';

export function Fading({ style, duration, children }: FadingProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration, useNativeDriver: isIos }).start();
  }, []);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
Fading satisfies FadingView;
