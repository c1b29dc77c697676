/*
 * Runs loadLuAsset against a phone whose disk and network live in memory. Before each test the
 * clock, the disk and the content are set anew and the media folders are made. The tests then
 * download, break or move files and check three things against each other: what was requested,
 * what lies on the disk, and which address a sign would play.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { State } from '@/core/defaultState';
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { getLU } from '@/course/getLU';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import { getIfAssetIsLoaded } from './getIfAssetIsLoaded';
import { loadLuAsset } from './loadLuAsset';
import { prepareForLuAssetLoading } from './prepareForLuAssetLoading';
import { SignState } from './SignState';
import { openDeviceFiles } from './testing/deviceFiles';

/**
 * Hoisted above the imports, so that the platform already reads as iOS when the modules load. The
 * object itself stays the same; beforeEach fills it with a new disk.
 */
const phone = vi.hoisted(() => {
  Object.assign(globalThis, { platformOverride: { os: 'ios' } });
  return {} as ReturnType<typeof openDeviceFiles>;
});
// A getter, because phone.files is still unset when the mock is made and changes before each test.
vi.mock('@/platform/files', () => ({
  get files() {
    return phone.files;
  },
}));

const VIDEO = 'greet_g1_ab[3s]';
const ON_DISK = 'file:///cache/German_Sign_Language/SIGN-MP4-VIDEOS/greet_g1_ab%5B3s%5D.mp4';
const IN_BUCKET = 'https://bucket/signs/medium-size/mp4-videos/greet_g1_ab%5B3s%5D.mp4';

/** Each test is a day of its own, so that nothing was asked for shortly before. */
let day = 0;
/**
 * The async variant also lets promises settle between the timers, which the downloads need.
 */
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const getSource = () => new SignState({ lu: getLU('Hello')!, videoId: VIDEO }).getVideoSource();
const load = (videoId = VIDEO) => loadLuAsset('SIGN-MP4-VIDEO', videoId);

beforeEach(async () => {
  // The map of requests in loadLuAsset.ts outlives a test, so without the jump in time a later
  // test could be handed the promise of an earlier one.
  vi.useFakeTimers({ now: Date.UTC(2025, 0, ++day) });
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  Object.assign(phone, openDeviceFiles());
  holdContent();
  settings.bucketRoot = 'https://bucket';
  await prepareForLuAssetLoading();
});

test('a video is fetched once, plays from the device and is still known after a restart', async () => {
  expect(getSource()).toEqual({ uri: IN_BUCKET });
  // The video id and the unit lead to the same state key, so the second call shares the first
  // download.
  await Promise.all([load(), loadLuAsset('SIGN-MP4-VIDEO', getLU('Hello')!)]);
  // Twenty seconds are beyond the repeat guard: the next call is held back by the file on the
  // disk, not by the guard.
  await pass(20_000);
  await load();
  expect(phone.requested).toEqual([IN_BUCKET]);
  expect(phone.disk.get(ON_DISK)).toBe(`all of ${IN_BUCKET}`);

  // Going through JSON strips the class from the download states, as storage does; reading one
  // must turn it into an instance again.
  const stored = JSON.parse(JSON.stringify(gState.assetDownloadStateObjects));
  Object.assign(gState, new State(), { contentData: sampleContent, assetDownloadStateObjects: stored });
  expect(getSource()).toEqual({ uri: ON_DISK });
});

test('what an older build left in the backups moves out; what the system removed since is streamed and fetched', async () => {
  const [kept, lost] = ['greet_g1_ab[5s]', 'greet_g1_ab[7s]'];
  const folder = 'file:///documents/German_Sign_Language/';
  // The disk is emptied because the move to the cache is skipped when the language folder is
  // already there.
  phone.disk.clear();
  for (const path of ['file:///documents/', 'file:///cache/', folder, `${folder}SIGN-MP4-VIDEOS/`])
    phone.disk.set(path, '');
  phone.disk.set(`${folder}SIGN-MP4-VIDEOS/${encodeURIComponent(kept)}.mp4`, 'kept');
  // Both are marked as downloaded though only one has a file, so the mark alone must not count.
  for (const id of [kept, lost]) gState.assetDownloadStateObjects['SIGN-MP4-VIDEO']![id] = { msDownload: 1 } as never;
  await prepareForLuAssetLoading();
  expect([...phone.disk.keys()].filter((path) => path.startsWith(folder))).toEqual([]);
  const areLoaded = () => [kept, lost].map((id) => getIfAssetIsLoaded('SIGN-MP4-VIDEO', id));
  expect(areLoaded()).toEqual([true, false]);
  await load(lost);
  expect(areLoaded()).toEqual([true, true]);
});

test.each(['missing', 'cut off', 'silence'] as const)('%s: never taken for a video, fetched later', async (reply) => {
  phone.replies.push(reply);
  // The expectation is attached before time moves on, so that the rejection finds a handler when
  // it comes.
  const failure = expect(load()).rejects.toThrow();
  // Long enough for the silent request to be aborted, and beyond the repeat guard, so that the
  // load below asks anew.
  await pass(150_000);
  await failure;
  expect(phone.disk.has(ON_DISK)).toBe(false);
  expect(getSource()).toEqual({ uri: IN_BUCKET });
  await load();
  expect(getSource()).toEqual({ uri: ON_DISK });
});

test('a copy that fails to play is streamed until a new one is there, whatever the clock says', async () => {
  await load();
  const sign = new SignState({ lu: getLU('Hello')!, videoId: VIDEO });
  sign.onNativeError(new Error('broken'));
  expect(sign.getVideoSource()).toEqual({ uri: IN_BUCKET });
  // An hour back makes the last request lie in the future. The guard compares the absolute
  // distance, so it doesn't block the new download.
  vi.setSystemTime(Date.now() - 3_600_000);
  await load();
  expect(sign.getVideoSource()).toEqual({ uri: ON_DISK });
});

test('two units share the picture of their meaning: a broken second download leaves the first whole', async () => {
  // From here on both units point to Book.png, while each keeps a download state of its own.
  getLU('Ball')!.conceptId = 'Book';
  await loadLuAsset('LU-ILLUSTRATION-PNG-IMAGE', getLU('Book')!);
  // The fake disk writes a fragment before it fails. Book.png stays whole only if a download
  // doesn't write straight to its final place.
  phone.replies.push('cut off');
  await loadLuAsset('LU-ILLUSTRATION-PNG-IMAGE', 'Ball').catch(() => {});
  const file = 'file:///cache/German_Sign_Language/LU-ILLUSTRATION-PNG-IMAGES/Book.png';
  expect(phone.disk.get(file)).toBe('all of https://bucket/lu-illustrations/png-images/Book.png');
  const areLoaded = ['Book', 'Ball'].map((id) => getIfAssetIsLoaded('LU-ILLUSTRATION-PNG-IMAGE', id));
  // The file is there for both, yet Ball counts as not loaded, because its own download never
  // succeeded.
  expect(areLoaded).toEqual([true, false]);
});

test.each(['../../stateVars', 'a/b[1s]', 'a\\b[1s]', '..'])(
  '%s leads elsewhere: streamed, not kept',
  async (videoId) => {
    await load(videoId);
    // Even a state that claims a download must not make such an id count as loaded.
    gState.assetDownloadStateObjects['SIGN-MP4-VIDEO']![videoId] = { msDownload: 1 } as never;
    expect(getIfAssetIsLoaded('SIGN-MP4-VIDEO', videoId)).toBe(false);
    expect(phone.requested).toEqual([]);
  },
);
