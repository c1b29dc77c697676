import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface FadingProps {
  style?: StyleProp<ViewStyle>;
  /** In ms. */
  duration: number;
  children?: ReactNode;
}
/** Comes up gently when it is first shown. */
export type FadingView = (props: FadingProps) => ReactNode;
