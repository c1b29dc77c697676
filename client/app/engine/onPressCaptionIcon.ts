/*
 * Flips the caption flag in gState before notifying, so listeners already read the new value, and
 * then logs which way it was switched.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { logPressedButton } from '@/view/logPressedButton';

/** Switches the texts under signs on or off. */
export function onPressCaptionIcon(): void {
  const isOn = !gState.captionButtonIsSelected;
  gState.captionButtonIsSelected = isOn;
  notify('Caption-button was pressed');
  logPressedButton('Caption-button', 'Bottom-bar button', { captionsWereTurnedOn: isOn, captionsWereTurnedOff: !isOn });
}
