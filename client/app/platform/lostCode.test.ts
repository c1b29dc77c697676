/*
 * Checks with fake timers and a stubbed page when `findLostCode` asks for a file a second time,
 * and that callers share that request. Each test says through `openPage` how the first tries end,
 * then moves the clock and compares what was fetched and run.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { findLostCode } from './lostCode.web';

const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const never = new Promise<void>(() => {});

/** A page whose files come as the first request for each says; what is asked for again comes a second later. */
function openPage(firstTries: Record<string, Promise<void>>) {
  const fetched: string[] = [];
  const run: string[] = [];
  vi.stubGlobal('location', { href: 'https://app.example/page' });
  vi.stubGlobal('document', {
    // Keeps only the first line, since `fetchAndRun` puts a line with the address after the code.
    createElement: () => ({ remove() {} }),
    head: { append: ({ text }: { text: string }) => run.push(text.split('\n')[0]!) },
  });
  vi.stubGlobal('fetch', async (url: string) => {
    // The digits at the end become "n", so the test needn't know them.
    fetched.push(url.replace(/\d+$/, 'n'));
    await new Promise((done) => setTimeout(done, 1000));
    return new Response('code');
  });
  return { load: findLostCode((path) => firstTries[path]!, 8000), fetched, run };
}
beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a file that was lost is asked for again under another address, once for all who need it', async () => {
  const { load, fetched, run } = openPage({ '/a.js': Promise.reject(new Error('lost')) });
  await expect(load('/a.js')).rejects.toThrow('lost');
  const all = Promise.all([load('/a.js'), load('/a.js')]);
  await pass(1000);
  await all;
  expect([fetched, run]).toEqual([['https://app.example/a.js?again=n'], ['code']]);
});

test('so is one that never comes, but not while others do', async () => {
  const comesAfter = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));
  const { load, fetched, run } = openPage({ '/a.js': never, '/b.js': comesAfter(5000), '/c.js': comesAfter(12_000) });
  const dead = Promise.all(['/a.js', '/b.js', '/c.js'].map(load));
  // With a limit of 8 s, `/a.js` is looked at after 8 s (`/b.js` came at 5 s) and 16 s (`/c.js`
  // came at 12 s), and both times it gets longer. Nothing comes until 24 s, so it is fetched again
  // then and runs at 25 s.
  await pass(20_000);
  expect(fetched).toEqual([]);
  await pass(5000);
  await dead;
  expect(run).toEqual(['code']);
});
