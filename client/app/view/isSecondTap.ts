import type { GestureResponderEvent } from 'react-native';
import { gState } from '@/core/gState';

const DOUBLE_TAP_MS = 300;

/** Whether a press is the rest of a double tap that has already changed the page: nobody meant the button now there. */
export function isSecondTap(event?: GestureResponderEvent): boolean {
  if (!event || Date.now() - (gState.pageHistoryMs.at(-1) ?? 0) > DOUBLE_TAP_MS) return false;
  // Browsers count the taps; phones don't.
  const taps = (event.nativeEvent as { detail?: number })?.detail;
  return taps === undefined || taps > 1;
}
