import { delMany, get, keys, set } from 'idb-keyval';
import type { DeviceStore } from './deviceStore.types';

export const deviceStore: DeviceStore = {
  get: async (key) => (await get<string>(key)) ?? null,
  set: (key, value) => set(key, value),
  remove: (names) => delMany([...names]),
  keys: async () => (await keys()).map(String),
};
