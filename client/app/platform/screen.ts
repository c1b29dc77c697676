import { Dimensions, type ScaledSize, StatusBar } from 'react-native';
import { isIos } from './os';
import { getBars } from './SafeArea';

/** The part of the screen that pages can use, in layout units. */
export const getWindow = () => {
  const window = Dimensions.get('window');
  const { top, bottom } = getBars();
  return { ...window, height: window.height - top - bottom };
};
export const getScreen = () => Dimensions.get('screen');
/** 0 where the platform doesn't say or has none. */
export const getStatusBarHeight = () => StatusBar.currentHeight ?? 0;

export const onDimensionsChange = (listener: (now: { window: ScaledSize; screen: ScaledSize }) => void) =>
  Dimensions.addEventListener('change', () => listener({ window: getWindow(), screen: getScreen() }));

/** What a keyboard takes from the pages. iOS counts the bar below them as well, Android doesn't. */
export const getCoveredHeight = (keyboardHeight: number) =>
  isIos ? Math.max(0, keyboardHeight - getBars().bottom) : keyboardHeight;

/** In a browser, what is touched has no keys of its own. */
export const hasOnScreenKeyboard = () => !globalThis.matchMedia || globalThis.matchMedia('(pointer: coarse)').matches;
