import { vi } from 'vitest';

/** A device's store that can fail. */
export function createStore() {
  const texts = new Map<string, string>();
  const store = {
    texts,
    failuresToCome: 0,
    get: async (key: string) => {
      store.failMaybe();
      return texts.get(key) ?? null;
    },
    set: async (key: string, value: string) => {
      store.failMaybe();
      texts.set(key, value);
    },
    remove: async (keys: readonly string[]) => {
      store.failMaybe();
      for (const key of keys) texts.delete(key);
    },
    keys: async () => [...texts.keys()],
    failMaybe() {
      if (store.failuresToCome <= 0) return;
      store.failuresToCome -= 1;
      throw new Error('The store failed');
    },
  };
  return store;
}

/** A copy of the app's logic with a memory and a store of its own, so that several devices run side by side. */
export async function openDevice() {
  const store = createStore();
  vi.resetModules();
  Reflect.deleteProperty(globalThis, 'appRegistry');
  vi.doMock('@/platform/deviceStore', () => ({ deviceStore: store }));
  await import('@/tasks/TaskResponse');
  const modules = {
    ...(await import('@/core/gState')),
    ...(await import('@/core/secondaryStorage')),
    ...(await import('@/core/settings')),
    ...(await import('@/course/getLesson')),
    ...(await import('@/course/getLU')),
    ...(await import('@/course/testing/sampleContent')),
    ...(await import('@/tasks/TaskResponse')),
    ...(await import('../addUserObjectsToState')),
    ...(await import('../dealWithObject')),
    ...(await import('../dealWithObjectsToBePushedToServerLater')),
    ...(await import('../fetchAndSaveUserObjects')),
    ...(await import('../fetchStatsObjectFromServer')),
    ...(await import('../fetchUserObjectsFromAsyncStorage')),
    ...(await import('../getLUH')),
    ...(await import('../getOrCreateLessonHistory')),
    ...(await import('../initStatsObjIfNotAlreadyInited')),
    ...(await import('../LanguageUnitHistory')),
    ...(await import('../refetchMaybe')),
    ...(await import('../saveStatsObj')),
    ...(await import('../saveUserObjectsInABit')),
    ...(await import('../session')),
  };
  return { store, ...modules };
}
