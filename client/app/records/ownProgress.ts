import type { Stats } from './Stats';

/** What one device, or one guest before a log-in, has added to the learner's records. Both numbers only grow. */
export interface DeviceProgress {
  points: number;
  /** When it last changed the history of a sign or lesson, in ms. */
  msChange: number;
}

export const ownDevice = {
  /** Names this device in `progressByDevice`. It is stored with the records, and a log-out ends it with them. */
  key: '',
  /** Whether the next start goes on under this name. */
  isKeyStored: false,
  /** What this app has earned since the records were stored last. Another tab goes on with the same count. */
  unstoredPoints: 0,
};

/** This device's entry. */
export function getOwnProgress(stats: Stats, key = (ownDevice.key ||= createKey())): DeviceProgress {
  stats.progressByDevice ??= {};
  stats.progressByDevice[key] ??= { points: 0, msChange: 0 };
  return stats.progressByDevice[key];
}

/**
 * For who logs out. Another tab may have gone on with a stored count, so what only this one knows of gets a name of its own,
 * which is given.
 */
export function renameUnstored(stats: Stats): string {
  const { key, isKeyStored, unstoredPoints } = ownDevice;
  const newKey = createKey();
  if (!isKeyStored || !unstoredPoints) return key || newKey;
  getOwnProgress(stats, key).points -= unstoredPoints;
  getOwnProgress(stats, newKey).points = unstoredPoints;
  return newKey;
}

/**
 * While the device has no room, the server keeps what is earned: under a name that no next start goes on with, or both would
 * count the same.
 */
export function countElsewhere(stats: Stats): void {
  const key = renameUnstored(stats);
  if (key !== ownDevice.key) Object.assign(ownDevice, { key, isKeyStored: false });
}

const createKey = (): string => Math.random().toString(36).slice(2, 10);

/** Whether two copies of the statistics speak of the same histories. */
export function haveSameHistories({ progressByDevice: some }: Stats, { progressByDevice: others }: Stats): boolean {
  if (!some || !others) return false;
  return Object.keys({ ...some, ...others }).every(
    (key) => (some[key]?.msChange ?? 0) === (others[key]?.msChange ?? 0),
  );
}
