import { Dimensions, type ScaledSize, StatusBar } from 'react-native';

/** The part of the screen that the app has, in layout units. */
export const getWindow = () => Dimensions.get('window');
export const getScreen = () => Dimensions.get('screen');
/** 0 where the platform doesn't say or has none. */
export const getStatusBarHeight = () => StatusBar.currentHeight ?? 0;

export const onDimensionsChange = (listener: (now: { window: ScaledSize; screen: ScaledSize }) => void) =>
  Dimensions.addEventListener('change', listener);

/** In a browser, what is touched has no keys of its own. */
export const hasOnScreenKeyboard = () => !globalThis.matchMedia || globalThis.matchMedia('(pointer: coarse)').matches;
