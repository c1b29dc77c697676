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
    /** After a log-in or log-out in another tab they load anew, once this is done. */
    farewells: Promise.resolve() as Promise<unknown>,
    /** The tabs do one after the other what each does alone. */
    lastWork: Promise.resolve() as Promise<unknown>,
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
  vi.doMock('@/platform/alert', () => ({ alert: async () => {}, confirm: async () => true }));
  vi.doMock('@/platform/cookies', () => ({ cookies: { get: () => null, set: () => {}, remove: () => {} } }));
  vi.doMock('@/platform/links', () => ({
    getOpeningLink: async () => 'web://',
    onLinkOpened: () => {},
    pushPath: () => {},
    forgetPath: () => {},
  }));
  await import('@/tasks/TaskResponse');
  const modules = {
    ...(await import('@/core/gState')),
    ...(await import('@/core/secondaryStorage')),
    ...(await import('@/core/settings')),
    ...(await import('@/course/getLesson')),
    ...(await import('@/course/getLU')),
    ...(await import('@/course/testing/sampleContent')),
    ...(await import('@/engine/addPointsForLearnStep')),
    ...(await import('@/platform/otherTabs')),
    ...(await import('@/tasks/TaskResponse')),
    ...(await import('../addUserObjectsToState')),
    ...(await import('../dealWithObject')),
    ...(await import('../fetchAndSaveUserObjects')),
    ...(await import('../fetchStatsObjectFromServer')),
    ...(await import('../fetchUserObjectsFromAsyncStorage')),
    ...(await import('../getLUH')),
    ...(await import('../getOrCreateLessonHistory')),
    ...(await import('../initStatsObjIfNotAlreadyInited')),
    ...(await import('../LanguageUnitHistory')),
    ...(await import('../ownProgress')),
    ...(await import('../refetchMaybe')),
    ...(await import('../RepSessionCompletion')),
    ...(await import('../saveStatsObj')),
    ...(await import('../saveStatsObjInABit')),
    ...(await import('../saveUserObjectsInABit')),
    ...(await import('../session')),
    ...(await import('../stopKeepingRecords')),
  };
  const { gState, secondaryStorage } = modules;
  return {
    store,
    ...modules,
    /** The app ends from one moment to the next: what is in memory only is gone. */
    crash(): void {
      gState.authToken = null;
      modules.endSession();
      secondaryStorage.stop();
      Object.assign(secondaryStorage, new modules.SecondaryStorage());
      modules.holdContent();
    },
  };
}

function openTab(store: ReturnType<typeof createStore>): OtherTabs {
  const { tabs } = store;
  const mine: TabListener[] = [];
  tabs.push(mine);
  return {
    tell: (what) => {
      const listeners = tabs.filter((tab) => tab !== mine).flat();
      const farewells = Promise.allSettled(listeners.map(async (listener) => listener(what)));
      if (what !== 'wrote records') store.farewells = farewells;
    },
    listen: (listener) => void mine.push(listener),
    alone(work) {
      const done = store.lastWork.then(work);
      store.lastWork = done.catch(() => {});
      return done;
    },
  };
}
