/**
 * Puts models of the native modules below React Native's and Expo's own JavaScript, for as much as the app uses. They
 * behave as the packages' native sources say, and refuse what those refuse.
 */
import { jest } from '@jest/globals';
import { ExpoSQLite } from './database';
import * as notifications from './notifications';
import { phone } from './phone';
import { countRequests } from './requests';
import { fonts, reactNativeModules, SafeAreaProvider } from './system';
import { ExpoVideo, VideoView } from './videos';

// As in the stores' builds.
Object.assign(globalThis, { __DEV__: false });
countRequests();

const known = require('react-native/Libraries/BatchedBridge/NativeModules').default;
for (const [name, value] of Object.entries(reactNativeModules)) Object.defineProperty(known, name, { value });
for (const name of ['AppState/AppState', 'Linking/Linking']) jest.dontMock(`react-native/Libraries/${name}`);
jest.doMock('react-native-safe-area-context/src/specs/NativeSafeAreaProvider', () => SafeAreaProvider);

const expoModules: Record<string, object> = {
  ...notifications,
  ExpoSQLite,
  ExpoVideo,
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => phone.secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void phone.secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void phone.secrets.delete(key),
  },
  ExpoApplication: { getInstallationTimeAsync: async () => phone.installedMs },
  ExpoClipboard: { setStringAsync: async () => true },
  ExpoFontLoader: fonts,
  ExpoDevice: { isDevice: true, deviceName: 'Phone' },
};
/** Those that a store's build lacks. */
const absent = new Set(['ExpoGo', 'ExpoUpdates']);

jest.doMock('expo-modules-core', () => {
  const actual = jest.requireActual<typeof import('expo-modules-core')>('expo-modules-core');
  const { EventEmitter, NativeModule, SharedObject } = globalThis.expo;
  const { createElement }: typeof import('react') = require('react');
  const find = (name: string) => {
    if (absent.has(name)) return null;
    // Its files outlive the app.
    if (name === 'FileSystem')
      return (expoModules[name] ??= jest.requireActual('../../../node_modules/expo-file-system/mocks/FileSystem'));
    return Object.assign(new NativeModule(), expoModules[name] ?? actual.requireOptionalNativeModule(name));
  };
  return {
    ...actual,
    EventEmitter,
    NativeModule,
    SharedObject,
    requireNativeModule: find,
    requireOptionalNativeModule: find,
    requireNativeViewManager: (name: string) =>
      name === 'ExpoVideo' ? VideoView : (props: object) => createElement(name, props),
  };
});
