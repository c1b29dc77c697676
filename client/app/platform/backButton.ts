/*
 * Passes presses of the hardware back button to a listener, which answers true to stop the
 * system's own handling.
 */
import { BackHandler } from 'react-native';
import type { AddBackStep, OnBackPress } from './backButton.types';

export const onBackPress = (listener: () => boolean) => {
  BackHandler.addEventListener('hardwareBackPress', listener);
};
onBackPress satisfies OnBackPress;

export const addBackStep = () => {};
addBackStep satisfies AddBackStep;
