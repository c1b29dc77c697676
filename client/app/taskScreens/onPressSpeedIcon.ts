/*
 * Flips the shared speed flag before notifying, so that listeners who read it find the new value,
 * then logs which speed was set.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { logPressedButton } from '@/view/logPressedButton';

/** Switches between normal and slow signing. */
export function onPressSpeedIcon(): void {
  const isSlow = !gState.speedButtonIsSelected;
  gState.speedButtonIsSelected = isSlow;
  notify('Speed-button was pressed');
  logPressedButton('Speed-button', 'Bottom-bar button', { speedWasSetToNormal: !isSlow, speedWasSetToSlow: isSlow });
}
