/** What the platform tells of the device and the installed app. */
export interface DeviceInfo {
  name: string | null;
  isPhysical: boolean;
  model: string | null;
  yearClass: number | null;
  nativeBuildVersion: string | null;
  /** How the running app is hosted. */
  appOwnership: string | null;
  /** An update leaves it as it is. */
  getInstalledMs(): Promise<number | undefined>;
}
