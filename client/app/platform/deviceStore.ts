import { Storage } from 'expo-sqlite/kv-store';
import type { DeviceStore } from './deviceStore.types';

export const deviceStore: DeviceStore = {
  get: (key) => Storage.getItemAsync(key),
  set: (key, value) => Storage.setItemAsync(key, value),
  remove: (keys) => Storage.multiRemove([...keys]),
  keys: () => Storage.getAllKeysAsync(),
};
