/*
 * Gathers what Expo's modules tell of the device and the app. The plain values are read once at
 * import, the installation time at each call.
 */
import { getInstallationTimeAsync, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { deviceName, deviceYearClass, isDevice, modelName } from 'expo-device';
import type { DeviceInfo } from './deviceInfo.types';

export const deviceInfo: DeviceInfo = {
  name: deviceName,
  isPhysical: isDevice,
  model: modelName,
  yearClass: deviceYearClass,
  nativeBuildVersion,
  appOwnership: Constants.appOwnership ?? null,
  getInstalledMs: async () => (await getInstallationTimeAsync()).getTime(),
};
