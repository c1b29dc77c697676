import { expect, test } from 'vitest';
import packageJson from '../../../../package.json';
import { germany } from './germany';

const { exclude } = packageJson.expo.autolinking;

/** Without its package a service breaks as it starts; without its key the package asks for rights in vain. */
test.each([
  [germany.adjustId, ['react-native-adjust']],
  [germany.clarityIdAndroid, ['@microsoft/react-native-clarity']],
  [germany.facebookAppId, ['react-native-fbsdk-next']],
  [germany.firebaseAppId, ['@react-native-firebase/analytics', '@react-native-firebase/app']],
  [
    germany.segmentWriteKeyIOS || germany.segmentWriteKeyAndroid,
    ['@segment/analytics-react-native', '@segment/sovran-react-native'],
  ],
])('with the key "%s" phone builds hold %j, without one they don\'t', (key, packages) => {
  expect(exclude.filter((name) => packages.includes(name))).toEqual(key ? [] : packages);
});
