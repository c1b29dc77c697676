/*
 * Calls the settings route directly on a store in a temporary folder, with one account and an open
 * session for it. One valid change is followed by three refused ones, and the account is compared
 * only at the end.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { openSession } from '../sessions.mjs';
import { openStore } from '../store.mjs';
import { routes } from './settings.mjs';

const dir = mkdtempSync(join(tmpdir(), 'settings-'));
const store = openStore(dir);
afterAll(() => rmSync(dir, { recursive: true, force: true }));

test('a user changes what they are sent, and nothing else of the account', () => {
  store.set('accounts', 'ada', { email: 'ada@example.org', sendEmails: true });
  const token = openSession(store, 'ada');
  /** @param {object} body @param {string} [auth] */
  const update = (body, auth = token) =>
    /** @type {Function} */ (routes['POST /api/updateUserSetting'])({ body, store, headers: { 'x-auth': auth } });

  expect(update({ key: 'sendEmails', newValue: false })).toBe('Success');
  // The address is a field of the account but not a setting.
  expect(() => update({ key: 'email', newValue: 'eve@example.org' })).toThrow('Not a setting');
  expect(() => update({ key: 'sendEmails', newValue: 'no' })).toThrow('Not a setting');
  expect(() => update({ key: 'sendEmails', newValue: true }, 'guessed')).toThrow('Not signed in');
  // The whole account is compared, so a trace of any refused call would show here.
  expect(store.get('accounts', 'ada')).toEqual({ email: 'ada@example.org', sendEmails: false });
});
