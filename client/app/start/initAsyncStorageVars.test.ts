import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { AssetDownloadState } from '@/signs/AssetDownloadState';
import { initAsyncStorageVars } from './initAsyncStorageVars';

const { store, report } = vi.hoisted(() => ({ store: new Map<string, string>(), report: vi.fn() }));
vi.mock('@/core/report', () => ({ report }));
vi.mock('@/platform/deviceStore', () => ({ deviceStore: { get: async (key: string) => store.get(key) ?? null } }));

const keep = (vars: object) => store.set('stateVarsAsyncStorage', JSON.stringify(vars));
const none = { 'SIGN-JPG-IMAGE': {}, 'SIGN-MP4-VIDEO': {}, 'LU-ILLUSTRATION-PNG-IMAGE': {} };

beforeEach(() => {
  store.clear();
  report.mockReset();
  Object.assign(gState, {
    contentData: null,
    authToken: null,
    onboardingStatus: null,
    assetDownloadStateObjects: none,
  });
});

test('a first start changes nothing', async () => {
  const before = { ...gState };
  await initAsyncStorageVars();
  expect({ ...gState }).toEqual(before);
  expect(report).not.toHaveBeenCalled();
});

test('known fields come back; the token, unknown keys and "__proto__" don\'t', async () => {
  store.set(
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
  store.set('stateVarsAsyncStorage', '{"a"');
  store.set('contentData', 'x');
  await initAsyncStorageVars();
  expect(report.mock.calls.map(([label]) => label).sort()).toEqual(['initContentDataVars', 'initStateVars']);
  expect(gState.contentData).toBeNull();
});
