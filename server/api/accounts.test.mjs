/*
 * Exercises the account routes by calling their functions directly, without an HTTP server, on a
 * real store in a temporary folder. Codes are read back through lastCodeFor instead of from a
 * mail, and the date is faked so that minutes and hours can pass at once. Some tests damage files
 * or break off writes, then log in with a code to see what the learner still has.
 */
import { existsSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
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
const MINUTE = 60_000;

// Clearing the store doesn't reach the codes, which accounts.mjs keeps in a map of its own. As the
// clock also goes back to 8:00, a code sent at the start of one test and left unused is still
// valid at the start of the next.
beforeEach(() => {
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
  // An hour's turn brings new tries.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2025, 0, 1, 8) });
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
/**
 * Codes are drawn at random from 0000 to 9999, so a fixed wrong one would now and then be right.
 */
const getWrongCode = () => (lastCodeFor(email) === '1111' ? '2222' : '1111');

test('with an account goes what the log says of its user, and nothing of others', () => {
  const token = tokenIn(call('POST /api/logInWithoutAuthCode', { email }));
  // These must stay. In the first a letter stands before ada's address, in the second a dot and a
  // letter follow it. The row of ü makes a line of over 2 MiB in UTF-8, which has to come through
  // the striking whole.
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
  // Has no address in it: this line can only be struck by the user id.
  log('a nickname', token);
  // In the log the break is a backslash and an n, so a letter stands right before the address. It
  // must still count as the whole address.
  log('Write to\nada@example.org');
  // With earlier lines under the older name, the deletion has to strike from both files.
  renameSync(join(dir, 'log.jsonl'), join(dir, 'log.old.jsonl'));
  log('Ada@example.org');
  for (const other of others) log(other);
  call('POST /api/deleteAccount', undefined, token);
  log('later');
  const lines = ['log.old.jsonl', 'log.jsonl'].flatMap(
    (name) => readFileSync(join(dir, name), 'utf8').match(/.+/g) ?? [],
  );
  expect(lines.map((line) => JSON.parse(JSON.parse(line).stringifiedParams).userEmail)).toEqual([...others, 'later']);
});

test('with an account goes the record that was being written when the server was killed', () => {
  const token = tokenIn(call('POST /api/logInWithoutAuthCode', { email }));
  const { userId } = call('GET /api/mobile/getUserInfo', undefined, token);
  const folder = join(dir, 'records', userId);
  store.set(`records/${userId}`, 'StatsObj', {});
  // Leaves only the unfinished name, with no StatsObj.json beside it, so removing just the
  // finished records would leave the folder behind.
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
  // The first code confirmed the address, so another log-in by code closes no sessions and the
  // second token still holds.
  sendCode();
  enterCode();
  expect(call('GET /api/mobile/getUserInfo', undefined, second).email).toBe(email);
});

test('a code counts once, for a short while, and not after many wrong tries', () => {
  expect(enterCode('1234')).toBe('NO-USER');
  sendCode();
  expect(enterCode(getWrongCode())).toBe('INCORRECT-AUTH-CODE');
  expect(tokenIn(enterCode())).toBeTruthy();
  // The code was used up by the log-in, which also opened an account; without that account the
  // answer would be NO-USER.
  expect(enterCode()).toBe('NO-AUTH-CODE-TO-MATCH');

  sendCode();
  vi.advanceTimersByTime(21 * MINUTE);
  expect(enterCode()).toBe('NO-AUTH-CODE-TO-MATCH');

  // New codes bring no new tries.
  for (let i = 0; i < 10; i++) {
    sendCode();
    enterCode(getWrongCode());
  }
  sendCode();
  // The right code is refused too, because the tries are checked before the codes are compared.
  expect(enterCode()).toBe('TOO-MANY-WRONG-CODES');
  vi.advanceTimersByTime(60 * MINUTE);
  sendCode();
  expect(tokenIn(enterCode())).toBeTruthy();
});

test('neither a deleted account nor a restart brings new tries', () => {
  for (let i = 0; i < 10; i++) {
    const token = tokenIn(call('POST /api/logInWithoutAuthCode', { email }));
    sendCode();
    // Even the tenth try is still answered as a wrong code; only the next one is turned away.
    expect(enterCode(getWrongCode())).toBe('INCORRECT-AUTH-CODE');
    call('POST /api/deleteAccount', undefined, token);
  }
  sendCode();
  // Only the store is opened anew, on the same folder. The codes in memory stay; without one the
  // answer would be NO-USER, as the account is gone.
  expect(call('POST /api/logInWithAuthCode', { email, authCode: lastCodeFor(email) }, '', openStore(dir))).toBe(
    'TOO-MANY-WRONG-CODES',
  );
});

test('who tries wrong codes keeps nobody else out, and many together don’t find the right one', () => {
  vi.stubEnv('SENDER_HEADER', 'X-Forwarded-For');
  /** @param {string} sender @param {string} [authCode] @param {string} [address] */
  const enterAs = (sender, authCode = lastCodeFor(email) ?? '', address = email) => {
    const headers = { 'x-forwarded-for': sender };
    return /** @type {Function} */ (routes['POST /api/logInWithAuthCode'])({
      body: { email: address, authCode },
      store,
      headers,
    });
  };
  /** @param {(i: number) => string} senderOf */
  const guess = (senderOf, times = 10) => {
    for (let i = 0; i < times; i++) enterAs(senderOf(i), getWrongCode());
  };
  sendCode();
  // What they write before their address doesn't count, nor which of their household's addresses or connections it is.
  guess((i) => `1.1.1.${i}, 6.6.6.6:${50_000 + i}`);
  expect(enterAs('6.6.6.6')).toBe('TOO-MANY-WRONG-CODES');
  // All ten share the first 48 bits, 2001:db8:7, as does 2001:db8:7::2, which is refused.
  // 2001:db8:8::2 lies outside them and gets in.
  guess((i) => (i % 2 ? `2001:db8:7:${i}::1` : `[2001:db8:7:${i}::1]:${50_000 + i}`));
  expect(enterAs('2001:db8:7::2')).toBe('TOO-MANY-WRONG-CODES');
  expect(tokenIn(enterAs('2001:db8:8::2'))).toBeTruthy();

  sendCode();
  guess((i) => `7.7.7.${i}`);
  expect(enterAs('8.8.8.8')).toBe('TOO-MANY-WRONG-CODES');

  // One sender can't try a few for each of many addresses either.
  const others = Array.from({ length: 12 }, (_, i) => `${i}@example.org`);
  for (const other of others) {
    call('POST /api/sendAuthCode', { email: other });
    // Nine tries stay below the ten that would close one address to this sender, so the refusal
    // further down comes from their sum over many addresses. 'none' can't be right by chance, as
    // codes are four digits.
    for (let i = 0; i < 9; i++) enterAs('9.9.9.9', 'none', other);
  }
  call('POST /api/sendAuthCode', { email: 'new@example.org' });
  for (const [sender, answer] of [
    ['9.9.9.9', 'TOO-MANY-WRONG-CODES'],
    ['9.9.9.8', 'INCORRECT-AUTH-CODE'],
  ])
    expect(enterAs(String(sender), 'none', 'new@example.org')).toBe(answer);
});

test.each(['addresses', 'accounts', 'sessions'])(
  'a damaged file in %s costs a log-in with a code, and nothing of what was learned',
  (collection) => {
    vi.spyOn(console, 'error').mockReturnValue();
    const token = tokenIn(call('POST /api/logInWithoutAuthCode', { email }));
    const { userId } = call('GET /api/mobile/getUserInfo', undefined, token);
    const [name] = readdirSync(join(dir, collection));
    writeFileSync(join(dir, collection, String(name)), '{"email": "ad');
    // Without its address file the account is found by its e-mail; without its account file the
    // address still leads to the user id. Either way no second account is opened.
    expect(call('POST /api/logInWithoutAuthCode', { email })).toBe('ALREADY-A-USER');
    sendCode();
    expect(call('GET /api/mobile/getUserInfo', undefined, tokenIn(enterCode()))).toMatchObject({ userId, email });
    expect(console.error).toHaveBeenCalledOnce();
  },
);

test('wrong tries of a clock that was ahead lock nobody out once it is right', () => {
  const now = Date.now();
  vi.setSystemTime(now + 365 * 24 * 60 * 60_000);
  sendCode();
  for (let i = 0; i < 10; i++) enterCode(getWrongCode());
  vi.setSystemTime(now);
  // The code from the year ahead lies in the future and isn't found, so a new one is drawn.
  sendCode();
  expect(tokenIn(enterCode())).toBeTruthy();
});

/** The store of a server that is killed before its next write but so many. @param {number} writesLeft */
function killedAfter(writesLeft) {
  let left = writesLeft;
  const write = (/** @type {'set' | 'remove'} */ name, /** @type {any} */ args) => {
    // Compares first and counts down afterwards: with 0 the first write throws, with 2 the third.
    // Only set and remove are counted; other methods go straight to the real store.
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
    // Breaks off one write later each round until the call runs through, so the number of writes
    // needn't be known here.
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
      // The token from before must be worth nothing: its account is gone, or the first code has
      // closed its sessions. The empty one never signed anybody in.
      expect(() => call('POST /api/deleteAccount', undefined, token)).toThrow();
      expect(call('GET /api/mobile/getUserInfo', undefined, own).email).toBe(email);
      expect(store.ids('accounts')).toHaveLength(1);
    }
  },
);

test('who asks again gets the same code for a while, but nobody keeps it alive', () => {
  sendCode();
  const first = lastCodeFor(email);
  const codes = Array.from({ length: 30 }, () => {
    vi.advanceTimersByTime(MINUTE);
    sendCode();
    return lastCodeFor(email);
  });
  // Sent at minute 0, the code is sent again up to minute 9. At minute 10 it is no longer younger
  // than RESENT_MS and a new one is drawn; sending again doesn't renew its time.
  expect(codes.slice(0, 9)).toEqual(Array(9).fill(first));
  // New codes are drawn at minutes 10, 20 and 30, but two draws may be equal, so no exact number
  // is expected.
  expect(new Set(codes).size).toBeGreaterThan(1);
  vi.advanceTimersByTime(9 * MINUTE);
  expect(tokenIn(enterCode())).toBeTruthy();
});
