/*
 * Checks on a phone platform that progress reports start a sign, but not right after its end.
 */
import { expect, test, vi } from 'vitest';
import { getLU } from '@/course/getLU';
import { holdContent } from '@/course/testing/sampleContent';
import { SignState } from './SignState';

// Hoisted so that the platform is set before the imported modules run.
vi.hoisted(() => Object.assign(globalThis, { platformOverride: { os: 'android' } }));

test('a report that comes in after the end starts nothing', () => {
  holdContent();
  const sign = new SignState({ lu: getLU('Hello')!, videoId: 'greet_g1_ab[3s]', playOnce: true });
  // Still below the 0.02 that counts as a start.
  sign.onProgress({ currentTime: 0.01 });
  expect(sign.getIfPlaying()).toBe(false);
  sign.onProgress({ currentTime: 1.2 });
  expect(sign.getIfPlaying()).toBe(true);
  sign.onEnded();
  // Lies past the last position, 1.2, and comes within 500 ms of the end, so it is dropped as
  // late.
  sign.onProgress({ currentTime: 1.3 });
  expect([sign.getIfPlaying(), sign.getIfFinished()]).toEqual([false, true]);
});
