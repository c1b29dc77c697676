import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

export interface GradientProps {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1. Without them they are spread evenly. */
  stops?: readonly number[];
  /** From left to right instead of from top to bottom. */
  sideways?: boolean;
  style?: ViewStyle;
  children?: ReactNode;
}
export type GradientView = (props: GradientProps) => ReactNode;
