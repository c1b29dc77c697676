/*
 * Runs the restore of stored state against a test store and checks what reaches the shared state,
 * the settings and the next save. Before each test the module registry is emptied and the modules
 * are imported again, so nothing that one test puts into gState or settings is left for the next.
 * A test writes JSON into the store, runs the restore, then reads gState, the reports or the
 * stored text.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { createStore } from '@/records/testing/device';

const report = vi.fn();
const none = { 'SIGN-JPG-IMAGE': {}, 'SIGN-MP4-VIDEO': {}, 'LU-ILLUSTRATION-PNG-IMAGE': {} };

let store: ReturnType<typeof createStore>;
/**
 * Only the types are named up here. The values come from the imports in beforeEach, because a
 * static import would stay bound to one module instance and its first store.
 */
let gState: typeof import('@/core/gState')['gState'];
let settings: typeof import('@/core/settings')['settings'];
let setStateVar: typeof import('@/core/stateVars')['setStateVar'];
let AssetDownloadState: typeof import('@/signs/AssetDownloadState')['AssetDownloadState'];
let initAsyncStorageVars: typeof import('./initAsyncStorageVars')['initAsyncStorageVars'];

const keep = (vars: object) => store.texts.set('stateVarsAsyncStorage', JSON.stringify(vars));
const kept = () => JSON.parse(store.texts.get('stateVarsAsyncStorage')!);

/** The app starts anew. */
beforeEach(async () => {
  vi.resetModules();
  report.mockReset();
  store = createStore();
  // Unlike vi.mock, doMock isn't hoisted and affects only later imports, so both calls must come
  // before the imports below.
  vi.doMock('@/core/report', () => ({ report }));
  vi.doMock('@/platform/deviceStore', () => ({ deviceStore: store }));
  ({ gState } = await import('@/core/gState'));
  ({ settings } = await import('@/core/settings'));
  ({ setStateVar } = await import('@/core/stateVars'));
  ({ AssetDownloadState } = await import('@/signs/AssetDownloadState'));
  ({ initAsyncStorageVars } = await import('./initAsyncStorageVars'));
}, 60_000);

test('a first start changes nothing', async () => {
  const before = { ...gState };
  await initAsyncStorageVars();
  expect({ ...gState }).toEqual(before);
  expect(report).not.toHaveBeenCalled();
});

test('known fields come back; the token, unknown keys and "__proto__" don\'t', async () => {
  // Written as raw text because an object literal would take "__proto__" as its prototype, and
  // JSON.stringify would leave it out. JSON.parse makes it an ordinary key.
  store.texts.set(
    'stateVarsAsyncStorage',
    '{"__proto__":{"odd":1},"older":1,"authToken":"old","onboardingStatus":"Completed","languageChosen":"Norwegian"}',
  );
  await initAsyncStorageVars();
  expect(gState).toMatchObject({ onboardingStatus: 'Completed', authToken: null });
  expect('older' in gState || 'odd' in gState).toBe(false);
  expect(settings.language).toBe('German');
});

test('a chosen language counts where the edition offers it', async () => {
  settings.languageKeys = ['Norwegian'];
  keep({ languageChosen: 'Norwegian' });
  await initAsyncStorageVars();
  expect(settings.language).toBe('Norwegian');
});

test('downloads: older records are carried over, and what this run knows of a file counts more', async () => {
  const live = { msDownload: 5 };
  gState.assetDownloadStateObjects = { ...none, 'SIGN-MP4-VIDEO': { live } } as never;
  keep({
    assetDownloadStateObjects: { 'SIGN-JPG-IMAGE': { a: { msDownload: 1 } }, 'SIGN-MP4-VIDEO': { live: {} } },
    hashesOfDownloadedLuAssets: { 'SIGN-MP4-VIDEO': { v: 'h', w: {} } },
    numberOfDownloadAttempts: { 'SIGN-JPG-IMAGE': { a: 3 } },
  });
  await initAsyncStorageVars();
  // The three stored records become one per file: "a" joins its msDownload 1 with its 3 attempts,
  // and "v" takes over its hash. "live" is in the state already, so the empty stored record
  // doesn't replace it.
  expect(gState.assetDownloadStateObjects).toEqual({
    'SIGN-JPG-IMAGE': { a: new AssetDownloadState({ msDownload: 1, downloadTryCount: 3 }) },
    'SIGN-MP4-VIDEO': {
      v: new AssetDownloadState({ hash: 'h' }),
      w: new AssetDownloadState({ hash: '[object]' }),
      live,
    },
    'LU-ILLUSTRATION-PNG-IMAGE': {},
  });
  expect('hashesOfDownloadedLuAssets' in gState).toBe(false);
});

test('texts that cannot be read are reported and count as not stored', async () => {
  store.texts.set('stateVarsAsyncStorage', '{"a"').set('contentData', 'x');
  await initAsyncStorageVars();
  // Both restores run side by side, so the order of their reports isn't fixed. Hence the sorting.
  expect(report.mock.calls.map(([label]) => label).sort()).toEqual([
    'Stored state variables are unreadable',
    'initContentDataVars',
  ]);
  expect(gState.contentData).toBeNull();
});

test('a refused write has a name of its own in the reports', async () => {
  await initAsyncStorageVars();
  store.failuresToCome = 1;
  await expect(setStateVar('tosCheckButtonValue', 0)).rejects.toThrow('Zq1GC');
  expect(report).toHaveBeenCalledExactlyOnceWith('Zq1GC', new Error('The store failed'));
});

test.each([
  ['once', 1],
  ['for a while', 20],
])('a store that fails %s at the start loses nothing at the next save', async (_, failures) => {
  keep({
    objectsToBePushedToServer: { LUH_Hello: {} },
    trackingObjLocal: { 'Time in app': 8 },
    hasFinishedWelcomePage: 1,
  });
  store.failuresToCome = failures;
  await initAsyncStorageVars();
  // Added when the stored objects may not have been read. The next successful save has to join
  // LUH_Bye with the stored LUH_Hello instead of writing over it.
  Object.assign(gState.objectsToBePushedToServer, { LUH_Bye: {} });
  await setStateVar('onboardingStatus', 'Completed').catch(() => {});
  store.failuresToCome = 0;
  await setStateVar('tosCheckButtonValue', 0);
  expect(kept()).toMatchObject({
    objectsToBePushedToServer: { LUH_Hello: {}, LUH_Bye: {} },
    trackingObjLocal: { 'Time in app': 8 },
    hasFinishedWelcomePage: 1,
    tosCheckButtonValue: 0,
  });
});
