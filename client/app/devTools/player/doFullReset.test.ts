/*
 * Runs a full reset against a test server and a test device, once with the server working and once
 * with it failing. Either way the learner's data must be gone from the device; only the account on
 * the server and the alert about it differ.
 */
import { expect, test, vi } from 'vitest';
import { openDevice } from '@/records/testing/device';
import { openNetwork } from '@/records/testing/network';
import { openSession } from '../../../../server/sessions.mjs';

// Each test loads the app's code anew.
vi.setConfig({ testTimeout: 60_000 });

const confirm = vi.fn(async () => true);
const alert = vi.fn(async (_text: string) => {});

// The last column is both the number of accounts left and the number of alerts that say so.
test.each([
  ['deletes the account', {}, 0],
  ['forgets the learner even when the server fails', { status: 500 }, 1],
])('a full reset %s', async (_, fate, accountsLeft) => {
  const network = await openNetwork();
  const device = await openDevice();
  // Unlike `vi.mock`, `doMock` isn't hoisted: it affects only later imports, so it must precede
  // the import of `doFullReset`.
  vi.doMock('@/platform/alert', () => ({ confirm, alert }));
  vi.doMock('@/platform/cookies', () => ({ cookies: { get: () => null, remove: () => {} } }));
  const { doFullReset } = await import('./doFullReset');
  const { registry } = await import('@/core/registry');
  const { gState, store, secondaryStorage } = device;
  registry.initNonAuthenticatedUser = async () => null;
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });

  network.store.set('accounts', 'ada', { firstName: 'Ada', email: 'ada@example.org' });
  // The session is opened in the test server's own store, so the token belongs to an account
  // there. `hookField` stands for a field that the reset must remove altogether.
  Object.assign(gState, { authToken: openSession(network.store, 'ada'), userId: 'ada', hookField: 1 });
  store.texts.set('authToken', gState.authToken!).set('deviceId', 'phone');
  secondaryStorage.addVal('DONE_LESSONS', 'NORMAL_Things');
  network.getFate = () => fate;

  // Awaited only after the clock has moved, since the reset may be waiting on faked timers.
  const resetting = doFullReset();
  await vi.advanceTimersByTimeAsync(60_000);
  await expect(resetting).resolves.toBe(true);
  vi.useRealTimers();
  expect(confirm).toHaveBeenCalled();
  expect(alert.mock.calls.filter(([text]) => text.includes('still on the server'))).toHaveLength(accountsLeft);
  expect(network.store.ids('accounts')).toHaveLength(accountsLeft);
  expect([...store.texts.keys()]).toEqual([]);
  expect(secondaryStorage.getArr('DONE_LESSONS')).toEqual([]);
  expect(gState).toMatchObject({ activePage: 'HomePage', authToken: null, userId: null });
  expect(gState).not.toHaveProperty('hookField');
});
