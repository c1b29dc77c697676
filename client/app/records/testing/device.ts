import { vi } from 'vitest';
import type { OtherTabs } from '@/platform/otherTabs.types';

type TabListener = Parameters<OtherTabs['listen']>[0];

/** A device's store that can fail. */
export function createStore() {
  const texts = new Map<string, string>();
  const store = {
    texts,
    /** What each of the tabs that share the store listens with. */
    tabs: [] as TabListener[][],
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

/**
 * A copy of the app's logic with a memory of its own, so that several devices run side by side. Those that share a store
 * are tabs of one browser.
 */
export async function openDevice(store = createStore()) {
  vi.resetModules();
  Reflect.deleteProperty(globalThis, 'appRegistry');
  vi.doMock('@/platform/deviceStore', () => ({ deviceStore: store }));
  vi.doMock('@/platform/otherTabs', () => ({ otherTabs: openTab(store) }));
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

function openTab({ tabs }: ReturnType<typeof createStore>): OtherTabs {
  const mine: TabListener[] = [];
  tabs.push(mine);
  return {
    tell: (what) => {
      for (const listener of tabs.filter((tab) => tab !== mine).flat()) listener(what);
    },
    listen: (listener) => void mine.push(listener),
  };
}
