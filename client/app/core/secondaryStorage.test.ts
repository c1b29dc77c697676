/*
 * Runs the storage class against a device store kept in a map, with fake timers that also drive
 * `Date.now()`. Most cases fill the map, create an instance, add values and move the clock 2100
 * ms, the delay after which a change is saved. They then compare the JSON in the map with what
 * memory and device should give together.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { SecondaryStorage } from './secondaryStorage';

const KEY = 'secondaryArrStorage';
const store = new Map<string, string>();
/**
 * `vi.mock` is moved above the imports, so the object its factory returns has to be hoisted too.
 */
const deviceStore = vi.hoisted(() => ({ get: vi.fn(), set: vi.fn(), remove: vi.fn(), keys: vi.fn() }));
vi.mock('@/platform/deviceStore', () => ({ deviceStore }));

beforeEach(() => {
  vi.useFakeTimers();
  store.clear();
  // The reset also drops a one-time rejection that an earlier test left unused.
  deviceStore.get.mockReset().mockImplementation(async (key: string) => store.get(key) ?? null);
  deviceStore.set.mockReset().mockImplementation(async (key: string, text: string) => void store.set(key, text));
  deviceStore.remove.mockReset().mockImplementation(async (keys: string[]) => {
    for (const key of keys) store.delete(key);
  });
});

const stored = () => JSON.parse(store.get(KEY) ?? 'null');

// Merging puts L1, L2 from the device before L3, L2 from memory and keeps the first of each, which
// leaves L1, L2, L3. The entry 'broken' is no array and is skipped. The second `init` returns at
// once, hence the single read.
test('what was stored comes first, what was added before loading follows, nothing twice', async () => {
  store.set(KEY, '{"DONE_LESSONS":["L1","L2"],"STREAK_MS":[60000],"broken":7}');
  const sets = new SecondaryStorage();
  const heard: number[] = [];
  sets.addInitListener(() => heard.push(1));
  sets.addInitListener(() => heard.push(2));
  for (const lesson of ['L3', 'L2']) sets.addVal('DONE_LESSONS', lesson);
  await Promise.all([sets.init(), sets.init()]);
  sets.addInitListener(() => heard.push(3));
  expect(sets.getAll()).toEqual({ DONE_LESSONS: ['L1', 'L2', 'L3'], STREAK_MS: [60000] });
  expect(heard).toEqual([1, 2, 3]);
  expect(deviceStore.get).toHaveBeenCalledTimes(1);
});

// `init` is never called here: the save itself reads the device and merges before it writes.
test('a save that falls due before loading costs no finished lesson', async () => {
  store.set(KEY, '{"DONE_LESSONS":["L1"]}');
  const sets = new SecondaryStorage();
  sets.addVal('REPORT', 'early');
  await vi.advanceTimersByTimeAsync(2100);
  expect(stored()).toEqual({ DONE_LESSONS: ['L1'], REPORT: ['early'] });
});

test('a store that fails for a while is read later, not written over', async () => {
  store.set(KEY, '{"DONE_LESSONS":["L1"]}');
  // Only the first read fails. `init` swallows that, and the save 2100 ms after the change reads
  // again and finds L1.
  deviceStore.get.mockRejectedValueOnce(new Error('busy'));
  const sets = new SecondaryStorage();
  await sets.init();
  sets.addVal('DONE_LESSONS', 'L2');
  await vi.advanceTimersByTimeAsync(2100);
  expect(stored()).toEqual({ DONE_LESSONS: ['L1', 'L2'] });
});

// The first text is cut off and fails to parse; the second parses, but an array holds no named
// sets. Either one is copied to a second key before the save replaces it under the main key.
test.each(['{"DONE_LESSONS":["L1', '[]'])('an unreadable text is set aside: %s', async (text) => {
  store.set(KEY, text);
  const sets = new SecondaryStorage();
  await sets.init();
  sets.addVal('DONE_LESSONS', 'L2');
  await vi.advanceTimersByTimeAsync(2100);
  expect(stored()).toEqual({ DONE_LESSONS: ['L2'] });
  expect([...store.values()]).toContain(text);
});

// The first change starts the timer and the others find it running. The text '1' and the number 1
// are different values, while the second number 1 is a duplicate.
test('a burst of changes is written once', async () => {
  const sets = new SecondaryStorage();
  await sets.init();
  for (let i = 0; i < 5; i++) sets.addVal('STREAK_MS', i);
  sets.addVal('STREAK_MS', '1');
  sets.addVal('STREAK_MS', 1);
  await vi.advanceTimersByTimeAsync(5000);
  expect(deviceStore.set).toHaveBeenCalledTimes(1);
  expect(stored()).toEqual({ STREAK_MS: [0, 1, 2, 3, 4, '1'] });
});

// Both instances loaded an empty store, so each knows only its own lesson. Whichever writes second
// has to read the other's first; the sort leaves open which one that is.
test('two tabs keep what was finished in both', async () => {
  const tabs = [new SecondaryStorage(), new SecondaryStorage()];
  for (const tab of tabs) await tab.init();
  tabs.forEach((tab, i) => void tab.addVal('DONE_LESSONS', `L${i}`));
  await vi.advanceTimersByTimeAsync(2100);
  expect(stored().DONE_LESSONS.sort()).toEqual(['L0', 'L1']);
});

test('a finished lesson that the store refuses is written a little later', async () => {
  const sets = new SecondaryStorage();
  await sets.init();
  sets.addVal('DONE_LESSONS', 'L1');
  deviceStore.set.mockRejectedValueOnce(new Error('busy'));
  // The refused write at 2100 ms schedules another, which runs at 4200 ms.
  await vi.advanceTimersByTimeAsync(5000);
  expect(stored()).toEqual({ DONE_LESSONS: ['L1'] });
});

test('a clock that is set back holds up no save', async () => {
  const sets = new SecondaryStorage();
  await sets.init();
  sets.addVal('DONE_LESSONS', 'L1');
  await vi.advanceTimersByTimeAsync(2100);
  // One hour back. A due time left over from the first save would now lie in the future and hold
  // back the second, so it has to be cleared when the timer fires.
  vi.setSystemTime(Date.now() - 3_600_000);
  sets.addVal('DONE_LESSONS', 'L2');
  await vi.advanceTimersByTimeAsync(2100);
  expect(stored()).toEqual({ DONE_LESSONS: ['L1', 'L2'] });
});

// `reset` has to cancel the waiting timer as well as remove the keys, and later changes must still
// be saved.
test('the next user starts with nothing, whatever was waiting to be saved', async () => {
  store.set(KEY, '{"DONE_LESSONS":["L1"]}');
  const sets = new SecondaryStorage();
  await sets.init();
  sets.addVal('DONE_LESSONS', 'L2');
  sets.reset();
  await vi.advanceTimersByTimeAsync(5000);
  expect([...store]).toEqual([]);
  sets.addVal('STREAK_MS', 60000);
  await vi.advanceTimersByTimeAsync(5000);
  expect(stored()).toEqual({ STREAK_MS: [60000] });
});

test('only the newest reports are kept, and every finished lesson', () => {
  const sets = new SecondaryStorage();
  for (let i = 0; i < 1000; i++) {
    sets.addVal('REPORT', `r${i}`);
    sets.addVal('DONE_LESSONS', `L${i}`);
  }
  expect(sets.getValueCount('DONE_LESSONS')).toBe(1000);
  // The limit is 300, so r700 to r999 remain.
  expect(sets.getValueCount('REPORT')).toBeLessThan(500);
  expect(sets.getArr('REPORT').at(-1)).toBe('r999');
});

test('foreign values are refused', () => {
  const sets = new SecondaryStorage();
  sets.addVal('A', {} as never);
  expect(sets.getValueCount('A')).toBe(0);
  // On an ordinary object this name would find the inherited constructor function, whose length is
  // 1; the sets have no prototype.
  expect(sets.getValueCount('constructor')).toBe(0);
  expect(() => sets.addVal(5 as never, 'x')).toThrow('setKeyVal !key');
});
