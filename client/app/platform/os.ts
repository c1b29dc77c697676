import { Platform } from 'react-native';

export type Os = 'android' | 'ios' | 'web';

/** Set before the app's code loads, it makes the web build act as another platform. */
const override = (globalThis as { platformOverride?: { os?: Os; devMode?: boolean } }).platformOverride;

export const os: Os = override?.os ?? (Platform.OS as Os);
export const isAndroid = os === 'android';
export const isIos = os === 'ios';
export const isWebBuild = os === 'web';
export const isPhoneApp = !isWebBuild;
export const devModeOverride = override?.devMode;
