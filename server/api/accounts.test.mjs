import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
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

/** @param {string} route @param {object} [body] @param {string} [token] @returns {any} */
const call = (route, body, token) =>
  /** @type {Function} */ (routes[route])({ body, store, headers: token ? { 'x-auth': token } : {} });
/** @param {any} reply */
const tokenIn = (reply) => reply.tokens.at(-1).token;
/** @param {string} [authCode] */
const enterCode = (authCode = lastCodeFor(email) ?? '') => call('POST /api/logInWithAuthCode', { email, authCode });
const sendCode = () => call('POST /api/sendAuthCode', { email });
const getWrongCode = () => (lastCodeFor(email) === '1111' ? '2222' : '1111');

test('with an account goes what the log says of its user, and nothing of others', () => {
  const token = tokenIn(call('POST /api/logInWithoutAuthCode', { email }));
  const others = ['nada@example.org', 'ada@example.org.uk', 'nobody'];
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
  for (const other of others) log(other);
  call('POST /api/deleteAccount', undefined, token);
  log('later');
  const lines = readFileSync(join(dir, 'log.jsonl'), 'utf8').trim().split('\n');
  expect(lines.map((line) => JSON.parse(JSON.parse(line).stringifiedParams).userEmail)).toEqual([...others, 'later']);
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
