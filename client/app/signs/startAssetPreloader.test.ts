/*
 * Lets the preloader run on a phone held in memory, with faked time, and reads from the list of
 * requests what it fetched, in which order and how fast. The tests cover the order for an active
 * lesson, the slower pace while a sign is mounted, and the stop after a failure.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';

import { holdProgress } from '@/course/testing/holdProgress';
import { holdContent } from '@/course/testing/sampleContent';
import '@/tasks/taskTypeDescriptors';
import { SignState } from './SignState';
import { startAssetPreloader } from './startAssetPreloader';
import { openDeviceFiles } from './testing/deviceFiles';

/**
 * Must run before the imports, which may read the platform as they load; the disk is put in later
 * by beforeEach.
 */
const phone = vi.hoisted(() => {
  Object.assign(globalThis, { platformOverride: { os: 'ios' } });
  return {} as ReturnType<typeof openDeviceFiles>;
});
vi.mock('@/platform/files', () => ({
  get files() {
    return phone.files;
  },
}));

let day = 0;
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
/**
 * Shortens addresses for comparison: a file greet_g1_ab%5B2s%5D.mp4 becomes ab[2s].mp4, while
 * House.png has no such prefix and stays as it is.
 */
const getRequested = () =>
  phone.requested.map((url) => decodeURIComponent(url.split('/').at(-1)!).replace(/^.*_g\d_/, ''));

beforeEach(() => {
  vi.useFakeTimers({ now: Date.UTC(2025, 0, ++day) });
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  Object.assign(phone, openDeviceFiles());
  holdContent();
  holdProgress([]);

  settings.bucketRoot = 'https://bucket';
});

test('what the learner takes now comes first and whole, and nothing comes twice', async () => {
  gState.activeLesson = getLesson('NORMAL_Things')!;
  startAssetPreloader();
  await pass(50);
  expect(getRequested().slice(0, 12)).toEqual([
    ...['ab[2s].jpg', 'House.png', 'ab[2s].mp4'],
    ...['ab[6s].jpg', 'ab[10s].jpg', 'ab[14s].jpg'],
    ...['Book.png', 'Ball.png', 'Tree.png'],
    ...['ab[6s].mp4', 'ab[10s].mp4', 'ab[14s].mp4'],
  ]);
  await pass(60_000);
  // After a minute everything within reach has come; the second minute must add nothing, though
  // the preloader keeps looking.
  const all = phone.requested.length;
  expect(all).toBeGreaterThan(30);
  await pass(60_000);
  expect(phone.requested).toHaveLength(all);
  expect(new Set(phone.requested).size).toBe(all);
  const preloaded = Object.values(gState.preloadedLuAssets).flatMap((media) => Object.values(media));
  expect(new Set(preloaded)).toEqual(new Set(phone.requested));
});

test('while a sign plays, what is for later comes slowly', async () => {
  const sign = new SignState({ lu: getLU('Hello')!, videoId: 'some' });
  // Entered by hand as if it were on screen, so that the preloader finds a mounted sign and counts
  // as busy.
  gState.signStates.some = sign;
  startAssetPreloader();
  const countIn = async (ms: number) => {
    const before = phone.requested.length;
    await pass(ms);
    return phone.requested.length - before;
  };
  // Urgent media pause for half a second at most even now. Those for later wait 5 or 10 seconds,
  // hence the bound of two in the next ten.
  expect(await countIn(5000)).toBeGreaterThan(3);
  expect(await countIn(10_000)).toBeLessThanOrEqual(2);
  sign.notifyOfUnmount();
  // The run already planned still waits out its long pause; after it the pauses shrink to 200 and
  // 400 ms.
  expect(await countIn(15_000)).toBeGreaterThan(5);
});

test('a failed download ends it for this run', async () => {
  // The second download fails, and the preloader plans no further run after an error.
  phone.replies.push('whole', 'missing');
  startAssetPreloader();
  await pass(120_000);
  expect(phone.requested).toHaveLength(2);
});
