import { beforeEach, expect, test, vi } from 'vitest';
import { editionConfig } from '@/core/editionConfig';
import { gState } from '@/core/gState';
import { loadCode } from '@/core/loadCode';
import { settings } from '@/core/settings';
import type { ContentData } from '@/curriculum/contentTypes';
import { fetchAndSaveContentData } from './fetchAndSaveContentData';

const { request, adoptContentData, store, report, loadEditionTables } = vi.hoisted(() => ({
  loadEditionTables: vi.fn(async (_tries: number) => {}),
  request: vi.fn(),
  adoptContentData: vi.fn(),
  store: new Map<string, string>(),
  report: vi.fn(),
}));
vi.mock('@/core/report', () => ({ report }));
vi.mock('@/core/request', () => ({ request }));
vi.mock('@/course/adoptContentData', () => ({ adoptContentData }));
vi.mock('./loadEditionTables', () => ({ loadEditionTables }));
vi.mock('@/platform/deviceStore', () => ({
  deviceStore: {
    get: async (key: string) => store.get(key) ?? null,
    set: async (key: string, text: string) => void store.set(key, text),
  },
}));

const content = (fields: object) => fields as ContentData;

beforeEach(() => {
  vi.useFakeTimers();
  store.clear();
  request.mockReset().mockResolvedValue({});
  adoptContentData.mockReset().mockReturnValue(true);
  report.mockReset();
  gState.contentDataQueryIsDone = null;
  editionConfig.contentData = content({ msUpdate: 10 });
});

test.each([
  ['nothing', undefined, 10],
  ['an equally new copy', '{"msUpdate":10,"own":1}', 10],
  ['a newer copy', '{"msUpdate":11}', 11],
  ['a copy without a date', '{"own":1}', ''],
  ['an unreadable text', '{"msUp', 10],
  ['something else', '[]', 10],
])('with %s on the device, the right copy is used and named to the server', async (_, stored, msUpdate) => {
  if (stored) store.set('contentData', stored);
  await fetchAndSaveContentData();
  expect(gState.contentData?.msUpdate ?? '').toBe(msUpdate);
  expect(request).toHaveBeenCalledWith(
    `/api/getContentData?msUpdate=${msUpdate}&codeDateMs=${settings.codeDateMs}&isAndroid=0&isIos=0&isWeb=1`,
  );
});

test('with a copy on the device the start waits for no lost code', async () => {
  store.set('contentData', '{"msUpdate":9}');
  editionConfig.contentData = undefined;
  loadEditionTables.mockImplementationOnce((tries) => loadCode(() => Promise.reject(new Error('Lost')), tries));
  await fetchAndSaveContentData();
  expect(gState.contentData).toEqual({ msUpdate: 9 });
});

test('a newer copy from the server is stored as it came, 5 seconds later', async () => {
  request.mockResolvedValue({ contentData: { msUpdate: 12 } });
  adoptContentData.mockImplementation((copy) => Object.assign(copy, { builtField: 1 }));
  await fetchAndSaveContentData();
  await vi.advanceTimersByTimeAsync(4999);
  expect(store.has('contentData')).toBe(false);
  await vi.advanceTimersByTimeAsync(1);
  expect(store.get('contentData')).toBe('{"msUpdate":12}');
});

test('nobody waits long for the server: what comes late is stored for the next start', async () => {
  const late = { contentData: { msUpdate: 12 } };
  request.mockReturnValue(new Promise((answer) => setTimeout(() => answer(late), 15_000)));
  const starting = fetchAndSaveContentData();
  await vi.advanceTimersByTimeAsync(3000);
  await starting;
  expect(gState.contentDataQueryIsDone).toBe(true);
  await vi.advanceTimersByTimeAsync(17_000);
  expect(adoptContentData).toHaveBeenCalledWith(late.contentData, true);
  expect(store.get('contentData')).toBe('{"msUpdate":12}');
});

test.each([
  ['is lost', () => Promise.reject(new Error('Lost')), 0],
  ['never comes', () => new Promise<never>(() => {}), 3000],
])('hook code whose file %s keeps nobody out', async (_, load, ms) => {
  vi.doMock('./acceptHookCode', load);
  request.mockResolvedValue({ evalsByKey: {} });
  const starting = fetchAndSaveContentData();
  await vi.advanceTimersByTimeAsync(ms);
  await starting;
  expect(gState.contentDataQueryIsDone).toBe(true);
});

test('a copy that no course can be built from is not stored; the rest of the reply counts', async () => {
  request.mockResolvedValue({ contentData: { msUpdate: 12 }, settingsOverwrite: { lessonLengthTarget: 9 } });
  adoptContentData.mockReturnValue(false);
  await fetchAndSaveContentData();
  await vi.advanceTimersByTimeAsync(5000);
  expect(store.has('contentData')).toBe(false);
  expect(settings.lessonLengthTarget).toBe(9);
});

test.each([
  ['a failed request', () => request.mockRejectedValue(new Error('Network Error'))],
  ['a page instead of JSON', () => request.mockResolvedValue('<html>')],
  ['fields of the wrong kind', () => request.mockResolvedValue({ contentData: 'x', transOverwrites: 5 })],
])('%s leaves the local copy in use and lets the start go on', async (_, answer) => {
  answer();
  expect(await fetchAndSaveContentData()).toBeNull();
  expect(gState.contentData).toEqual({ msUpdate: 10 });
  expect(gState.contentDataQueryIsDone).toBe(true);
  expect(adoptContentData).not.toHaveBeenCalled();
  expect(report).not.toHaveBeenCalled();
});
