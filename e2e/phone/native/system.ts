import { isIos, phone, tell } from './phone';
import { pausePlayers } from './videos';

/** The phone's screen, with what the system shows over its edges. */
export const insets = { top: 40, bottom: isIos ? 34 : 48, left: 0, right: 0 };
export const window = { width: 400, height: 880, scale: 2, fontScale: 1 };
const frame = { x: 0, y: 0, width: window.width, height: window.height };
const noListeners = { addListener() {}, removeListeners() {} };

const links = {
  ...noListeners,
  getInitialURL: async () => phone.openingLink,
  openURL: async () => {},
  async openSettings() {
    phone.openedSettings = true;
  },
};

/** What React Native's own JavaScript asks of the system. */
export const reactNativeModules = {
  DeviceInfo: { getConstants: () => ({ Dimensions: { window, screen: window } }) },
  AppState: {
    ...noListeners,
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: 'active' }),
  },
  IntentAndroid: links,
  LinkingManager: links,
  DeviceEventManager: {
    // The app then goes to the back (expo, template.tgz, MainActivity.kt, `invokeDefaultOnBackPressed`).
    invokeDefaultBackPressHandler: () => leaveApp(),
  },
  RNCSafeAreaContext: {
    // Android has none before the first layout (react-native-safe-area-context, SafeAreaContextModule.kt).
    getConstants: () => ({ initialWindowMetrics: isIos ? { frame, insets } : null }),
  },
};

/** Tells the insets once it is laid out (SafeAreaProvider.kt, `maybeUpdateInsets`). */
export function SafeAreaProvider({ onInsetsChange, ...props }: { onInsetsChange: (event: object) => void }) {
  const { createElement, useEffect }: typeof import('react') = require('react');
  useEffect(() => onInsetsChange({ nativeEvent: { frame, insets } }), []);
  return createElement('SafeAreaProvider', props);
}

const FONT_MS = 200;
/** They are copied before they can be used (expo-font, FontLoaderModule.kt and .swift, "loadAsync"). */
export const fonts = {
  getLoadedFonts: () => [],
  loadAsync: () => new Promise<void>((done) => setTimeout(done, FONT_MS)),
};

export function leaveApp(): void {
  phone.isInFront = false;
  pausePlayers();
  // iOS says "inactive" first (react-native, RCTAppState.mm).
  if (isIos) tell('appStateDidChange', { app_state: 'inactive' });
  tell('appStateDidChange', { app_state: 'background' });
}

export function returnToApp(): void {
  phone.isInFront = true;
  tell('appStateDidChange', { app_state: 'active' });
}

/** Android's key at the bottom. */
export const pressBack = () => tell('hardwareBackPress');

export function openLink(url: string): void {
  returnToApp();
  tell('url', { url });
}

export const KEYBOARD_HEIGHT = 300;
/**
 * iOS counts from the screen's edge (react-native, RCTKeyboardObserver.mm), Android from that of its buttons
 * (ReactRootView.java, `imeInsets`).
 */
export const showKeyboard = () =>
  tell('keyboardDidShow', { endCoordinates: { height: KEYBOARD_HEIGHT - (isIos ? 0 : insets.bottom) } });
