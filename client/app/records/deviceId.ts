import { gState } from '@/core/gState';
import { deviceStore } from '@/platform/deviceStore';

const KEY = 'deviceId';

let deviceId: string | null = null;

/** The id under which this device's record is kept, also over log-outs; none before its first start. */
export async function readDeviceId(): Promise<string | null> {
  deviceId ??= await deviceStore.get(KEY);
  return deviceId;
}

export async function writeDeviceId(id: string): Promise<void> {
  deviceId = id;
  await deviceStore.set(KEY, id);
}

export async function forgetDeviceId(): Promise<void> {
  deviceId = null;
  await deviceStore.remove([KEY]);
}

export const getRunningDeviceId = (): string | null => gState.appInstance?.getId() ?? deviceId;
