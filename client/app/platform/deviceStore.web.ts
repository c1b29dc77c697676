import { createStore, delMany, get, keys, promisifyRequest } from 'idb-keyval';
import type { DeviceStore } from './deviceStore.types';

const store = createStore('keyval-store', 'keyval');

export const deviceStore: DeviceStore = {
  get: async (key) => (await get<string>(key, store)) ?? null,
  set: (key, value) =>
    store('readwrite', (texts) => {
      texts.put(value, key);
      // A page that is being left drops what isn't committed yet.
      texts.transaction.commit();
      return promisifyRequest(texts.transaction);
    }),
  remove: (names) => delMany([...names], store),
  keys: async () => (await keys(store)).map(String),
};
