/*
 * Checks the phone's token store against two maps that replace the secure and the plain store. One
 * test goes through both special cases in order: a token from the plain store moves over, and a
 * token that outlived the app is dropped.
 */
import { expect, test, vi } from 'vitest';

/**
 * Vitest lifts the mocks above the imports, so the maps they use have to be hoisted too.
 */
const { secure, plain } = vi.hoisted(() => ({ secure: new Map<string, string>(), plain: new Map<string, string>() }));
vi.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => secure.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void secure.set(key, value),
  deleteItemAsync: async (key: string) => void secure.delete(key),
}));
vi.mock('./deviceStore', () => ({
  deviceStore: {
    get: async (key: string) => plain.get(key) ?? null,
    remove: async (keys: string[]) => keys.forEach((key) => void plain.delete(key)),
    keys: async () => [...plain.keys()],
  },
}));

test('on phones the token stays in the secure store, until the app is removed', async () => {
  // Without its ending the name means the browser's half.
  const { tokenStore } = await vi.importActual<typeof import('./tokenStore')>('./tokenStore.ts');
  // The second entry keeps the plain store filled once the token has moved. Without it the next
  // reading would find no keys, take the app for newly installed and delete the token.
  plain.set('userObjects', '{}').set('authToken', 'from an older build');
  expect(await tokenStore.get()).toBe('from an older build');
  expect(plain.has('authToken')).toBe(false);
  expect(await tokenStore.get()).toBe('from an older build');

  // The secure store outlives the app on iOS, the plain one doesn't.
  plain.clear();
  expect(await tokenStore.get()).toBeNull();
  expect(secure.size).toBe(0);
});
