import { AccessibilityInfo, TextInput, type View } from 'react-native';
import type { HoldFocus, LeadTo } from './leadTo.types';

/** Whoever types isn't taken away from the keyboard. */
export const leadTo: LeadTo = (view) => {
  if (!TextInput.State.currentlyFocusedInput()) moveTo(view);
};

/** The system goes back by itself. */
export const holdFocus: HoldFocus = () => (view) => {
  moveTo(view);
  return () => {};
};

const moveTo = (view: View | null) => view && AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
