import type { View } from 'react-native';

/** Takes whoever uses keys or a screen reader to what has come in place of something else: its heading, if it has one. */
export type LeadTo = (view: View | null) => void;

/**
 * Called before something is drawn over the page, whose text field may take the focus at once. Gives what keeps them in it,
 * and that gives what takes them back.
 */
export type HoldFocus = () => (view: View | null) => () => void;
