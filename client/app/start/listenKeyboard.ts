/*
 * Mirrors the device's keyboard in the shared state and notifies listeners after the state has
 * changed.
 */
import { Keyboard } from 'react-native';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { getCoveredHeight } from '@/platform/screen';

export function listenKeyboard(): void {
  Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
    gState.keyboardIsOpened = true;
    gState.keyboardHasBeenOpenedInSession = true;
    const height = getCoveredHeight(endCoordinates.height);
    const heightBefore = gState.keyboardHeight;
    // A height of 0 leaves the last known one in place. The extra notice goes out only for the
    // first: 0 to 300 sends it, 300 to 320 doesn't.
    if (height) gState.keyboardHeight = height;
    if (height && !heightBefore) notify('Height of keyboard was set');
    notify('Keyboard toggle');
  });
  Keyboard.addListener('keyboardDidHide', () => {
    gState.keyboardIsOpened = false;
    notify('Keyboard toggle');
  });
}
