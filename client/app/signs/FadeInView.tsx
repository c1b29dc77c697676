import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { settings } from '@/core/settings';
import { isIos } from '@/platform/os';

interface FadeInViewProps {
  style?: StyleProp<ViewStyle>;
  /** In ms. */
  duration?: number;
  children?: ReactNode;
}

/** Comes up gently where the platform does that smoothly. */
export const FadeInView = (props: FadeInViewProps) =>
  settings.animateFadeIn ? <Fading {...props} /> : <View style={props.style}>{props.children}</View>;

function Fading({ style, duration = settings.timeToFadeIn, children }: FadeInViewProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration, useNativeDriver: isIos }).start();
  }, []);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
