/*
 * Runs SignState against a fake browser player on fake timers. A helper builds the sign, records
 * its events and the times of its play calls, and hands over the player, which sets off autoplay
 * unless it is turned off. The tests then move the clock, press, or report the end of the video,
 * and compare the records. The clock starts at 0 for each test, so the times can be read as
 * milliseconds from the start.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { subscribe } from '@/core/notify';
import { getLU } from '@/course/getLU';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import { SignState, type SignStateParams } from './SignState';
import { signEvents } from './signEvents';

const VIDEO = 'greet_g1_ab[3s]';
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  holdContent();
});

/** A sign with a browser's player, which fails a number of times first. */
function open(params: Partial<SignStateParams> = {}, failures = 0) {
  const sign = new SignState({ lu: getLU('Hello')!, videoId: VIDEO, ...params });
  const playedAt: number[] = [];
  const player = {
    playbackRate: 1,
    play: async () => {
      playedAt.push(Date.now());
      // With one failure the first call rejects and the second succeeds; Infinity makes every call
      // reject.
      if (playedAt.length <= failures) throw new Error('no data');
    },
  };
  const events: string[] = [];
  for (const [event, name] of Object.entries(signEvents(VIDEO))) subscribe(name, () => events.push(event));
  // Has to come last, because it may start the video at once and the listeners must be in place by
  // then.
  sign.setVideoRef(player);
  return { sign, player, playedAt, events };
}

test('starts by itself, repeats after a pause, holds and goes on', async () => {
  const { sign, player, playedAt } = open();
  await pass(1000);
  sign.onEnded();
  await pass(1000);
  // The end at 1000 plus the pause of 400 gives 1400.
  expect(playedAt).toEqual([0, 1400]);
  sign.signWasPressed();
  expect(player.playbackRate).toBe(0);
  // An end that comes in during a hold must not lead to another round.
  sign.onEnded();
  await pass(1000);
  expect(playedAt).toHaveLength(2);
  sign.signWasPressed();
  expect(player.playbackRate).toBe(1);
});

test('a sign that waits plays once when pressed, and again from the start', async () => {
  const { sign, events } = open({ dontAutoplay: true, playOnce: true });
  await pass(5000);
  expect([sign.getVideoSpeed(), events]).toEqual([0, []]);
  sign.signWasPressed();
  await pass(0);
  sign.onEnded();
  // The first two are sent during the press itself, the third once play() has resolved.
  expect(events).toEqual(['pressedToPlay', 'restarted', 'started', 'finished']);
  sign.signWasPressed();
  await pass(0);
  expect([sign.getNumberOfReplays(), sign.getIfPlaying(), sign.getVideoSpeed()]).toEqual([1, true, 1]);
});

test('a video that never comes is asked for eleven times, ever less often', async () => {
  const { playedAt } = open({}, Infinity);
  await pass(600_000);
  const waits = playedAt.slice(1).map((ms, i) => ms - playedAt[i]!);
  // Up to the fourth failure the wait is 250 times its number, from the fifth 250 times its
  // square: 5 gives 6250, 10 gives 25000. The eleventh failure sets no timer.
  expect(waits).toEqual([250, 500, 750, 1000, 6250, 9000, 12250, 16000, 20250, 25000]);
});

test('after a start the retries count anew', async () => {
  const { sign, player, playedAt } = open();
  // Twelve good starts are more than the retries allowed in a row. If they added up, the failure
  // of the 13th call would be final and the 14th would never come.
  for (let round = 0; round < 12; round++) {
    await pass(1000);
    sign.onEnded();
  }
  player.play = async () => {
    playedAt.push(Date.now());
    if (playedAt.length === 13) throw new Error('interrupted');
  };
  await pass(400 + 250);
  expect(playedAt).toHaveLength(14);
});

test('held while an old retry is due: nothing happens', async () => {
  const { sign, playedAt } = open({}, 1);
  await pass(100);
  // The first call failed at 0, so a retry is due at 250. This press starts the sign at 100, the
  // next one holds it, and the old retry must then find it held and do nothing.
  sign.signWasPressed();
  await pass(0);
  sign.signWasPressed();
  expect(sign.getIfPaused()).toBe(true);
  await pass(1000);
  expect(playedAt).toEqual([0, 100]);
});

test('pressed twice on a finished sign: it is held, and the next press plays it', async () => {
  const { sign, player } = open({ playOnce: true });
  await pass(0);
  sign.onEnded();
  sign.signWasPressed();
  // Comes before play() has resolved. The late success must not undo the hold.
  sign.signWasPressed();
  await pass(0);
  expect([sign.getIfPaused(), player.playbackRate]).toEqual([true, 0]);
  sign.signWasPressed();
  await pass(0);
  expect([sign.getIfPlaying(), player.playbackRate]).toEqual([true, 1]);
});

// The turtle beats videoSpeedMax, and the fast signer's factor applies to it as well: 0.4 * 0.9 =
// 0.36. A videoSpeedMax is taken as it is, so 1.2 stays 1.2 for that signer.
test.each([
  [{}, false, VIDEO, 1],
  [{}, true, VIDEO, 0.4],
  [{ videoSpeedMax: 0.7 }, false, VIDEO, 0.7],
  [{ videoSpeedMax: 0.7 }, true, VIDEO, 0.4],
  [{}, false, 'fast[1s]', 0.9],
  [{}, true, 'fast[1s]', 0.36],
  [{ videoSpeedMax: 1.2 }, false, 'fast[1s]', 1.2],
])('%j, turtle %s, %s: %d', (params, isSlow, videoId, speed) => {
  holdContent({ ...sampleContent, sourceVidCategories: { fast: 'Thomas 2021', greet_g1_ab: 'Anna' } });
  gState.speedButtonIsSelected = isSlow;
  expect(new SignState({ lu: getLU('Hello')!, videoId, ...params }).getVideoSpeed()).toBeCloseTo(speed);
});
