import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { deviceStore } from './deviceStore';
import type { TokenStore } from './tokenStore.types';

const KEY = 'authToken';

export const tokenStore: TokenStore = {
  async get() {
    // Older builds kept the token among the plain texts.
    const plain = await deviceStore.get(KEY);
    if (plain) {
      await setItemAsync(KEY, plain);
      await deviceStore.remove([KEY]);
      return plain;
    }
    // iOS keeps the secure store when the app is removed. Who installs it anew begins signed out.
    if (!(await deviceStore.keys()).length) await deleteItemAsync(KEY);
    return getItemAsync(KEY);
  },
  set: (token) => setItemAsync(KEY, token),
  remove: () => deleteItemAsync(KEY),
};
