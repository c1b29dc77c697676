import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

interface SafeAreaProps {
  style: ViewStyle;
  children: ReactNode;
  /** They take more or less of the window now. */
  onBarsChange: () => void;
}

/** A box whose content keeps clear of notches, rounded corners and system bars. */
export type SafeAreaView = (props: SafeAreaProps) => ReactNode;
/** What that takes off the window's height at both ends. */
export type GetBars = () => { top: number; bottom: number };
