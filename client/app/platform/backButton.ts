import { BackHandler } from 'react-native';
import type { OnBackPress } from './backButton.types';

export const onBackPress = (listener: () => boolean) => {
  BackHandler.addEventListener('hardwareBackPress', listener);
};
onBackPress satisfies OnBackPress;
