/*
 * Checks with fake timers that the work is done again after the first pause, unless the server
 * says that the file is missing or the wait was called off.
 */
import { expect, test, vi } from 'vitest';
import { whenLineMayBeBetter } from './whenLineMayBeBetter';

test.each([
  ['is there', async () => ({ status: 200 }), 1],
  ['is missing', async () => ({ status: 404 }), 0],
  ["can't be asked for yet", () => Promise.reject(new TypeError('Failed to fetch')), 1],
])('a file that %s', async (_, fetch, times) => {
  vi.useFakeTimers();
  vi.stubGlobal('addEventListener', () => {});
  vi.stubGlobal('removeEventListener', () => {});
  vi.stubGlobal('fetch', fetch);
  const askAgain = vi.fn();
  whenLineMayBeBetter(askAgain, 1, '/film.mp4');
  const callOff = whenLineMayBeBetter(askAgain, 1, '/film.mp4');
  // One millisecond before the first pause of 3000 ends. The second wait is called off here, so
  // only the first can still reach the work.
  await vi.advanceTimersByTimeAsync(2999);
  callOff();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(askAgain).toHaveBeenCalledTimes(times);
});
