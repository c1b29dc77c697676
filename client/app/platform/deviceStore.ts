import { Storage } from 'expo-sqlite/kv-store';
import type { DeviceStore } from './deviceStore.types';

export const deviceStore: DeviceStore = {
  get: (key) => Storage.getItemAsync(key),
  set: (key, value) => Storage.setItemAsync(key, value),
  // Its `multiRemove` opens a second connection, and what others write meanwhile fails.
  async remove(keys) {
    await Promise.all(keys.map((key) => Storage.removeItemAsync(key)));
  },
  keys: () => Storage.getAllKeysAsync(),
};
