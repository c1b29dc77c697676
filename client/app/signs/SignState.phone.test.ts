import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { getLU } from '@/course/getLU';
import { holdContent } from '@/course/testing/sampleContent';
import { SignState, type SignStateParams } from './SignState';

vi.hoisted(() => Object.assign(globalThis, { platformOverride: { os: 'android' } }));

const VIDEO = 'greet_g1_ab[3s]';
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  vi.useFakeTimers({ now: 1000 });
  holdContent();
});

/** A sign with a player view, and the rates that the view has drawn. */
function open(params: Partial<SignStateParams>, isOnDevice: boolean) {
  if (isOnDevice) gState.assetDownloadStateObjects['SIGN-MP4-VIDEO'] = { [VIDEO]: { msDownload: 1 } as never };
  const sign = new SignState({ lu: getLU('Hello')!, videoId: VIDEO, ...params });
  const rates = [sign.getVideoSpeed()];
  sign.setVideoRef({ playbackRate: 1, play: () => {} });
  sign.setForceUpdateFunction(() => rates.push(sign.getVideoSpeed()));
  sign.onLoad();
  return { sign, rates };
}

test.each([
  ['streamed', {}, false, [1]],
  ['from the device: the still stays in front for a second', {}, true, [0.0001, 1]],
  ['waiting for its press', { dontAutoplay: true }, true, [0, 0]],
])('Android starts a sign %s', async (_, params, isOnDevice, expected) => {
  const { rates } = open(params, isOnDevice);
  await pass(999);
  expect(rates).toHaveLength(1);
  await pass(1);
  expect(rates).toEqual(expected);
});

test('a report that comes in after the end starts nothing', () => {
  const { sign } = open({ playOnce: true }, false);
  sign.onProgress({ currentTime: 0.01 });
  expect(sign.getIfPlaying()).toBe(false);
  sign.onProgress({ currentTime: 1.2 });
  expect(sign.getIfPlaying()).toBe(true);
  sign.onEnded();
  sign.onProgress({ currentTime: 1.3 });
  expect([sign.getIfPlaying(), sign.getIfFinished()]).toEqual([false, true]);
});
