import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

/** A box whose content keeps clear of notches, rounded corners and system bars. */
export type SafeAreaView = (props: { style: ViewStyle; children: ReactNode }) => ReactNode;
/** What that takes off the window's height. */
export type UnsafeHeight = number;
