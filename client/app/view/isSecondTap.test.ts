/*
 * Checks `isSecondTap` with pairs of taps on a mocked clock. The module remembers the last tap it
 * let through, and that memory outlives a test, so 5000 ms pass before each test to take it out of
 * the 750 ms window. The table taps once at (100, 100), moves the clock and perhaps the button,
 * and judges the second tap; the last two tests follow longer or delayed series.
 */
import type { GestureResponderEvent } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { isSecondTap } from './isSecondTap';

vi.useFakeTimers();
beforeEach(() => void vi.advanceTimersByTime(5000));

/**
 * One number serves for both axes, so distances are diagonal: `at(108)` is about 11 px from
 * `at(100)` and counts as the same place, `at(140)` is about 57 px off and doesn't.
 */
const at = (pageX?: number, detail?: number) =>
  ({ nativeEvent: { pageX, pageY: pageX, detail } }) as unknown as GestureResponderEvent;

const somewhere = { x: 80, y: 80, width: 44 };
const gone = { x: 0, y: 0, width: 0 };
const shown = (shownAt = 0, place = somewhere) => ({ shownAt, getPlace: () => place });

interface Case {
  ms: number;
  event?: GestureResponderEvent;
  /** The second tap hits something else, which has been there for so long. */
  otherFor?: number;
  /** Where the first one is by then. */
  place?: typeof somewhere;
  isRepeatable?: boolean;
  /** From the first tap on. */
  wasRepeatable?: boolean;
}

test.each<[string, Case, boolean]>([
  ['the same again', { ms: 100 }, true],
  ['slowly', { ms: 700 }, true],
  ['a moment later', { ms: 760 }, false],
  ['what the first tap brought, after a look', { ms: 760, otherFor: 700 }, false],
  ['a little beside', { ms: 400, event: at(108) }, true],
  ['its neighbour', { ms: 100, event: at(140), otherFor: 5000 }, false],
  ['its neighbour, near their common edge', { ms: 100, event: at(104), otherFor: 5000 }, false],
  ['what has moved there', { ms: 400, otherFor: 5000, place: { ...somewhere, x: 36 } }, true],
  ['what the first one lay over', { ms: 400, otherFor: 5000, place: gone }, true],
  ['what has come there late', { ms: 2000, otherFor: 300 }, true],
  ['a sign, to stop and play it', { ms: 200, isRepeatable: true }, false],
  ['a key that takes back by now what it has typed', { ms: 200, isRepeatable: true, wasRepeatable: false }, true],
  ['a sign that has just come', { ms: 200, isRepeatable: true, otherFor: 100 }, true],
  ['by a key', { ms: 100, event: undefined, otherFor: 0 }, false],
  ['after the clock was set back', { ms: -3_600_000 }, false],
  ['by a screen reader of a browser', { ms: 100, event: at(100, 0) }, false],
  ['by one of a phone', { ms: 100, event: at() }, false],
])('%s', (_, { ms, otherFor, place = somewhere, isRepeatable, wasRepeatable = isRepeatable, ...rest }, isSecond) => {
  const first = shown();
  expect(isSecondTap(at(100), first, wasRepeatable)).toBe(false);
  // Sets the date without running timers, so it can also go backwards, as the case with the
  // negative `ms` needs.
  vi.setSystemTime(Date.now() + ms);
  first.getPlace = () => place;
  const second = otherFor === undefined ? first : shown(Date.now() - otherFor);
  // A default value would replace an `undefined` event, but the key press is just that: given, and
  // undefined.
  const event = 'event' in rest ? rest.event : at(100);
  expect(isSecondTap(event, second, isRepeatable)).toBe(isSecond);
});

test('whoever keeps tapping gets on', () => {
  const button = shown();
  const taps = Array.from({ length: 8 }, () => {
    vi.advanceTimersByTime(300);
    return isSecondTap(at(300), button);
  });
  // A refused tap doesn't renew the window: those after 300 and 600 ms are refused, the one after
  // 900 ms passes and starts the next window.
  expect(taps).toEqual([false, true, true, false, true, true, false, true]);
});

test('a double tap stays one though the app was busy in between', () => {
  const button = shown();
  const tap = (timeStamp: number) =>
    isSecondTap({ nativeEvent: { pageX: 500, pageY: 500, timeStamp } } as unknown as GestureResponderEvent, button);
  expect(tap(1000)).toBe(false);
  vi.advanceTimersByTime(900);
  expect(tap(1250)).toBe(true);
});
