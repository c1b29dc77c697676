/** Files on the device. Addresses are URIs; those of folders end in "/". */
export interface DeviceFiles {
  /** What lies here stays until the app is removed, and goes into the phone's backups. */
  documentDirectory: string;
  /** The system may empty it while the app isn't running. */
  cacheDirectory: string;
  exists(file: string): boolean;
  /** The names of what a folder holds. */
  list(folder: string): Promise<string[]>;
  makeFolder(folder: string): Promise<void>;
  /** Rejects unless a successful reply (2xx) has arrived whole; may then leave a part of the file behind. */
  download(url: string, file: string, options: { signal: AbortSignal; onProgress: () => void }): Promise<void>;
  /** A file takes the place of one that is there already. */
  move(from: string, to: string): Promise<void>;
}
