import { existsSync, mkdtempSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { lastCodeFor } from '../mailbox.mjs';
import { openStore } from '../store.mjs';
import { routes } from './accounts.mjs';
import { routes as logRoutes } from './logObjects.mjs';

const dir = mkdtempSync(join(tmpdir(), 'accounts-'));
const store = openStore(dir);
const email = 'ada@example.org';

beforeEach(() => {
  vi.useRealTimers();
  store.clear();
});
afterAll(() => rmSync(dir, { recursive: true, force: true }));

/** @param {string} route @param {object} [body] @param {string} [token] @param {object} [usedStore] @returns {any} */
const call = (route, body, token, usedStore = store) =>
  /** @type {Function} */ (routes[route])({ body, store: usedStore, headers: token ? { 'x-auth': token } : {} });
/** @param {any} reply */
const tokenIn = (reply) => reply.tokens.at(-1).token;
/** @param {string} [authCode] */
const enterCode = (authCode = lastCodeFor(email) ?? '') => call('POST /api/logInWithAuthCode', { email, authCode });
const sendCode = () => call('POST /api/sendAuthCode', { email });
const getWrongCode = () => (lastCodeFor(email) === '1111' ? '2222' : '1111');

test('with an account goes what the log says of its user, and nothing of others', () => {
  const token = tokenIn(call('POST /api/logInWithoutAuthCode', { email }));
  const others = ['nada@example.org', 'ada@example.org.uk', 'ü'.repeat(2 ** 20), 'nobody'];
  /** @param {string} userEmail @param {string} [as] */
  const log = (userEmail, as) => {
    const body = { stringifiedParams: JSON.stringify({ userEmail }, null, 2) };
    /** @type {Function} */ (logRoutes[`POST /api/${as ? 'auth' : 'non-auth'}/addLogObj`])({
      body,
      store,
      headers: { 'x-auth': as },
    });
  };
  log('Ada@example.org');
  log('a nickname', token);
  log('Write to\nada@example.org');
  for (const other of others) log(other);
  call('POST /api/deleteAccount', undefined, token);
  log('later');
  const lines = readFileSync(join(dir, 'log.jsonl'), 'utf8').trim().split('\n');
  expect(lines.map((line) => JSON.parse(JSON.parse(line).stringifiedParams).userEmail)).toEqual([...others, 'later']);
});

test('with an account goes the record that was being written when the server was killed', () => {
  const token = tokenIn(call('POST /api/logInWithoutAuthCode', { email }));
  const { userId } = call('GET /api/mobile/getUserInfo', undefined, token);
  const folder = join(dir, 'records', userId);
  store.set(`records/${userId}`, 'StatsObj', {});
  renameSync(join(folder, 'StatsObj.json'), join(folder, 'StatsObj.json.new'));
  call('POST /api/deleteAccount', undefined, token);
  expect(existsSync(folder)).toBe(false);
});

test('an address with an account is entered by a code only', () => {
  const first = tokenIn(call('POST /api/logInWithoutAuthCode', { email }));
  expect(call('POST /api/logInWithoutAuthCode', { email: ' ADA@example.org' })).toBe('ALREADY-A-USER');
  sendCode();
  const second = tokenIn(enterCode());
  expect(call('GET /api/mobile/getUserInfo', undefined, second).email).toBe(email);
  // The address may have been somebody else's.
  expect(() => call('GET /api/mobile/getUserInfo', undefined, first)).toThrow('Not signed in');
  sendCode();
  enterCode();
  expect(call('GET /api/mobile/getUserInfo', undefined, second).email).toBe(email);
});

test('a code counts once, for a short while, and not after many wrong tries', () => {
  expect(enterCode('1234')).toBe('NO-USER');
  sendCode();
  expect(enterCode(getWrongCode())).toBe('INCORRECT-AUTH-CODE');
  expect(tokenIn(enterCode())).toBeTruthy();
  expect(enterCode()).toBe('NO-AUTH-CODE-TO-MATCH');

  vi.useFakeTimers();
  sendCode();
  vi.advanceTimersByTime(11 * 60_000);
  expect(enterCode()).toBe('NO-AUTH-CODE-TO-MATCH');

  // New codes bring no new tries.
  for (let i = 0; i < 10; i++) {
    sendCode();
    enterCode(getWrongCode());
  }
  sendCode();
  expect(enterCode()).toBe('NO-AUTH-CODE-TO-MATCH');
});

test('wrong tries of a clock that was ahead lock nobody out once it is right', () => {
  vi.useFakeTimers();
  const now = Date.now();
  vi.setSystemTime(now + 365 * 24 * 60 * 60_000);
  sendCode();
  for (let i = 0; i < 10; i++) enterCode(getWrongCode());
  vi.setSystemTime(now);
  sendCode();
  expect(tokenIn(enterCode())).toBeTruthy();
});

/** The store of a server that is killed before its next write but so many. @param {number} writesLeft */
function killedAfter(writesLeft) {
  let left = writesLeft;
  const write = (/** @type {'set' | 'remove'} */ name, /** @type {any} */ args) => {
    if (left-- === 0) throw new Error('killed');
    /** @type {Function} */ (store[name])(...args);
  };
  return {
    ...store,
    set: (/** @type {any} */ ...args) => write('set', args),
    remove: (/** @type {any} */ ...args) => write('remove', args),
  };
}

test.each(['logInWithoutAuthCode', 'deleteAccount'])(
  'whenever the server is killed in %s, the address has one account at most',
  (name) => {
    for (let writes = 0, isKilled = true; isKilled; writes++) {
      store.clear();
      const token = name === 'deleteAccount' ? tokenIn(call('POST /api/logInWithoutAuthCode', { email })) : '';
      try {
        call(`POST /api/${name}`, { email }, token, killedAfter(writes));
        isKilled = false;
      } catch (error) {
        expect(String(error)).toBe('Error: killed');
      }
      sendCode();
      const own = tokenIn(enterCode());
      expect(() => call('POST /api/deleteAccount', undefined, token)).toThrow();
      expect(call('GET /api/mobile/getUserInfo', undefined, own).email).toBe(email);
      expect(store.ids('accounts')).toHaveLength(1);
    }
  },
);

test('a code that was sent late in the hour of tries outlives it', () => {
  vi.useFakeTimers();
  sendCode();
  vi.advanceTimersByTime(55 * 60_000);
  sendCode();
  vi.advanceTimersByTime(6 * 60_000);
  call('POST /api/sendAuthCode', { email: 'ben@example.org' });
  expect(enterCode(getWrongCode())).toBe('INCORRECT-AUTH-CODE');
  const code = lastCodeFor(email);
  sendCode();
  expect(lastCodeFor(email)).toBe(code);
  expect(tokenIn(enterCode())).toBeTruthy();
});
