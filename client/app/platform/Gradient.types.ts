import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

export interface GradientProps {
  colors: readonly string[];
  /** From left to right instead of from top to bottom. */
  sideways?: boolean;
  style?: ViewStyle;
  children?: ReactNode;
}
export type GradientView = (props: GradientProps) => ReactNode;
