import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, View } from 'react-native';

interface Props {
  /** How much of it is seen. */
  widthNum: number;
  pixelsPerSecond: number;
  children: ReactNode;
}

/** Nobody watches it to the end. */
const YEAR_S = 365 * 24 * 60 * 60;

/** A row that moves to the left, on and on. */
export function SlidingImage({ widthNum, pixelsPerSecond, children }: Props) {
  const { current: offset } = useRef(new Animated.Value(0));
  useEffect(() => {
    offset.setValue(0);
    const animation = Animated.timing(offset, {
      toValue: -pixelsPerSecond * YEAR_S,
      duration: YEAR_S * 1000,
      easing: Easing.linear,
      isInteraction: false,
      // The phone's own driver would work out every frame of the year first.
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [offset, pixelsPerSecond]);
  return (
    <View style={{ width: widthNum, overflow: 'hidden' }}>
      <Animated.View style={{ flexDirection: 'row', transform: [{ translateX: offset }] }}>{children}</Animated.View>
    </View>
  );
}
