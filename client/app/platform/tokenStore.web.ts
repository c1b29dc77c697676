/*
 * Keeps the log-in token under a single key of the device store, with no second store to move it
 * from or to.
 */
import { deviceStore } from './deviceStore';
import type { TokenStore } from './tokenStore.types';

const KEY = 'authToken';

export const tokenStore: TokenStore = {
  get: () => deviceStore.get(KEY),
  set: (token) => deviceStore.set(KEY, token),
  remove: () => deviceStore.remove([KEY]),
};
