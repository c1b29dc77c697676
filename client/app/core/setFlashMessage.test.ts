/*
 * Checks when the banner's text changes and how often subscribers are told, with fake timers and
 * one subscriber shared by all tests.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from './gState';
import { subscribe } from './notify';
import { registry } from './registry';
import { dismissFlashMessage, setFlashMessage } from './setFlashMessage';

const redraw = vi.fn();
subscribe('Flash-message updated', redraw);
beforeEach(() => {
  vi.useFakeTimers();
  dismissFlashMessage();
  // Dismissing notifies too, so the count is cleared after it.
  redraw.mockClear();
});

test('a timer takes away its own text only', () => {
  setFlashMessage('A', 2000, true);
  vi.advanceTimersByTime(1500);
  setFlashMessage('A', 2000);
  // At 2000 ms the first timer finds the same text 'A' and clears it, though the second call came
  // at 1500 ms. The later timers find 'B' and leave it.
  vi.advanceTimersByTime(500);
  expect(gState.flashMessage).toBe('');
  setFlashMessage('A', 2000);
  setFlashMessage('B');
  vi.advanceTimersByTime(60_000);
  expect(gState.flashMessage).toBe('B');
});

test('an empty text over an empty banner redraws nothing', () => {
  setFlashMessage('');
  expect(redraw).not.toHaveBeenCalled();
  expect(registry.flashMessageLog?.at(-1)).toBe('');
  setFlashMessage('A', 0, false, true);
  expect(gState).toMatchObject({ flashMessage: 'A', flashMessageIsBlue: true });
  expect(redraw).toHaveBeenCalledTimes(1);
});
