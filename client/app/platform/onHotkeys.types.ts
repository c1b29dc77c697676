import type { View } from 'react-native';

/** Presses a view when one of the keys is hit. Returns what ends that. */
export type OnHotkeys = (view: View | null, keys: readonly string[], press: () => void) => () => void;
