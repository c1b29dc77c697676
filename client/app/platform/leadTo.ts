import { AccessibilityInfo } from 'react-native';
import type { HoldFocus, LeadTo } from './leadTo.types';

export const leadTo: LeadTo = (view) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

/** The system goes back by itself. */
export const holdFocus: HoldFocus = (view) => {
  leadTo(view);
  return () => {};
};
