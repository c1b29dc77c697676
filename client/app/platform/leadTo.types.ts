import type { View } from 'react-native';

/** Takes whoever uses keys or a screen reader to what has come in place of something else: its heading, if it has one. */
export type LeadTo = (view: View | null) => void;

/** Keeps them in what has opened over the page. The function that it gives takes them back. */
export type HoldFocus = (view: View | null) => () => void;
