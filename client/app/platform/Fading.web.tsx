import { StyleSheet, View } from 'react-native';
import type { FadingProps, FadingView } from './Fading.types';

// The toolkit's own animations weigh as much as a whole lesson here.
const styles = StyleSheet.create({ fading: { animationKeyframes: { from: { opacity: 0 } } } as object });

export const Fading = ({ style, duration, children }: FadingProps) => (
  <View style={[styles.fading, { animationDuration: `${duration}ms` } as object, style]}>{children}</View>
);
Fading satisfies FadingView;
