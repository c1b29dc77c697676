import type { DeviceInfo } from './deviceInfo.types';

/** A browser tells none of it. */
export const deviceInfo: DeviceInfo = {
  name: null,
  isPhysical: true,
  model: null,
  yearClass: null,
  nativeBuildVersion: null,
  appOwnership: null,
  getInstalledMs: async () => undefined,
};
