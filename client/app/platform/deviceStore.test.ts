/*
 * Runs deviceStore on a mocked idb-keyval whose calls hang until the test ends the opening. One
 * store goes from a timeout through refused calls to a late recovery, so the steps build on each
 * other.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { deviceStore } from './deviceStore';

/**
 * Vitest moves vi.mock above the imports, so what its factory uses must be hoisted too.
 */
const { texts, opening } = vi.hoisted(() => {
  const opening = { end: () => {}, isOver: Promise.resolve() };
  opening.isOver = new Promise((done) => {
    opening.end = done;
  });
  return { opening, texts: new Map([['points', '50']]) };
});
vi.mock('idb-keyval', () => ({
  createStore: () => async (_: string, work: (store: object) => unknown) => {
    await opening.isOver;
    return work({ put: (value: string, key: string) => texts.set(key, value), transaction: { commit: () => {} } });
  },
  get: (key: string) => opening.isOver.then(() => texts.get(key)),
  promisifyRequest: async () => {},
}));
afterEach(() => {
  vi.useRealTimers();
});

test('a browser’s store that never answers fails after a while, and one that is late loses nothing', async () => {
  vi.useFakeTimers();
  const first = deviceStore.get('points').catch(() => 'failed');
  await vi.advanceTimersByTimeAsync(8000);
  // The race gives the text only while the read is unsettled: still so after 8 seconds, but failed
  // by 11.
  expect(await Promise.race([first, 'still waiting'])).toBe('still waiting');
  await vi.advanceTimersByTimeAsync(3000);
  expect(await first).toBe('failed');
  // Nobody waits as long again, and what isn't taken now is never written.
  await expect(deviceStore.get('points')).rejects.toThrow();
  await expect(deviceStore.set('points', '0')).rejects.toThrow();

  // From here the mocked store answers. The read gives 50, which shows that the refused 0 wasn't
  // written late.
  opening.end();
  await vi.advanceTimersByTimeAsync(1);
  expect(await deviceStore.get('points')).toBe('50');
  await deviceStore.set('points', '60');
  expect(await deviceStore.get('points')).toBe('60');
});
