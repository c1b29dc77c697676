import { createHash, randomInt, randomUUID } from 'node:crypto';
import { mailCode } from '../mailbox.mjs';
import { Refusal } from '../replies.mjs';
import { closeSessions, closeSessionsOfDeleted, openSession, signedInUserId } from '../sessions.mjs';
import { recordsOf } from './records.mjs';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const CODE_LIFE_MS = 10 * MINUTE;
/** A code has four digits. New codes don't bring new tries, or they could all be tried. */
const WRONG_TRIES_AN_HOUR = 10;

/** Whether a time is still running. What has longer to go than it lasts was begun by a clock that was ahead. @param {number} ends @param {number} lastsMs */
const isRunning = (ends, lastsMs) => ends >= Date.now() && ends <= Date.now() + lastsMs;

/** By address. Only in memory: for a while a code is worth a log-in. @type {Map<string, string>} */
const codes = new Map();

/** @typedef {{ email: string, firstName: string | null, language?: string, signLanguage?: string, timezoneOffset?: number }} Person */

/** Addresses are the same in upper and lower case. @param {any} body @returns {Person} */
function personIn(body) {
  const { email, firstName, language, signLanguage, timezoneOffset } = body ?? {};
  if (typeof email !== 'string' || email.length > 254 || !/^[^\s@]+@[^\s@]+$/.test(email.trim()))
    throw new Refusal(400, 'Not an e-mail address');
  const name = typeof firstName === 'string' && firstName ? firstName : null;
  return { email: email.trim().toLowerCase(), firstName: name, language, signLanguage, timezoneOffset };
}

/** An address as the name of a file. @param {string} email */
const keyOf = (email) => createHash('sha256').update(email).digest('hex');

/** Finds an address in a line of the log, also after a "\n", but not as a part of a longer one. @param {string} email */
const matchAddress = (email) =>
  new RegExp(`(?:(?<![\\w.+-])|(?<=\\\\[nrt]))${email.replace(/[^a-z0-9]/g, '\\$&')}(?![\\w-]|\\.\\w)`, 'i');

/**
 * A server that is stopped while it opens or deletes an account may leave an address without one.
 * @param {import('../store.mjs').Store} store @param {string} email @returns {string | undefined}
 */
function findUserId(store, email) {
  const userId = store.get('addresses', keyOf(email))?.userId;
  return userId && store.get('accounts', userId) ? userId : undefined;
}

/** @param {import('../store.mjs').Store} store @param {Person} person */
function createAccount(store, person) {
  const userId = randomUUID();
  store.set('addresses', keyOf(person.email), { userId });
  store.set('accounts', userId, {
    ...person,
    registeredAt: new Date().toISOString(),
    sendNotifications: true,
    sendEmails: true,
  });
  return userId;
}

/** Whoever opened the account without a code may have typed somebody else's address: the first code ends their log-in. @param {import('../store.mjs').Store} store @param {string} userId */
function confirmAddress(store, userId) {
  const account = store.get('accounts', userId);
  if (account.isConfirmed) return;
  closeSessions(store, userId);
  store.set('accounts', userId, { ...account, isConfirmed: true });
}

/** @param {import('../store.mjs').Store} store @param {string} userId */
const tokensFor = (store, userId) => ({ tokens: [{ token: openSession(store, userId) }] });

/** @type {import('../routes.mjs').Routes} */
export const routes = {
  'POST /api/searchForUser': ({ body, store }) => ({
    foundUser: findUserId(store, personIn(body).email) ? 'YES' : 'NO',
  }),

  /** Only for new addresses: an account is opened by who can read its mail. */
  'POST /api/logInWithoutAuthCode'({ body, store }) {
    const person = personIn(body);
    return findUserId(store, person.email) ? 'ALREADY-A-USER' : tokensFor(store, createAccount(store, person));
  },

  'POST /api/sendAuthCode'({ body, store }) {
    const person = personIn(body);
    const now = Date.now();
    for (const id of store.ids('signIns')) {
      const { hourEnds, codeEnds } = store.get('signIns', id);
      if (!isRunning(hourEnds, HOUR) && !isRunning(codeEnds, CODE_LIFE_MS)) store.remove('signIns', id);
    }
    const before = store.get('signIns', keyOf(person.email));
    const tries = isRunning(before?.hourEnds, HOUR) ? before : { wrongTries: 0, hourEnds: now + HOUR };
    store.set('signIns', keyOf(person.email), { ...tries, codeEnds: now + CODE_LIFE_MS, person });
    // Who asks again may read either of the two mails first.
    const isInUse = isRunning(before?.codeEnds, CODE_LIFE_MS);
    const code = (isInUse && codes.get(person.email)) || String(randomInt(10_000)).padStart(4, '0');
    codes.set(person.email, code);
    mailCode(person.email, code);
    return 'Success';
  },

  'POST /api/logInWithAuthCode'({ body, store }) {
    const { email } = personIn(body);
    const userId = findUserId(store, email);
    const signIn = store.get('signIns', keyOf(email));
    if (!signIn && !userId) return 'NO-USER';
    const code = codes.get(email);
    if (!signIn || !code || !isRunning(signIn.codeEnds, CODE_LIFE_MS) || signIn.wrongTries >= WRONG_TRIES_AN_HOUR)
      return 'NO-AUTH-CODE-TO-MATCH';
    if (body.authCode !== code) {
      store.set('signIns', keyOf(email), { ...signIn, wrongTries: signIn.wrongTries + 1 });
      return 'INCORRECT-AUTH-CODE';
    }
    codes.delete(email);
    store.remove('signIns', keyOf(email));
    const id = userId ?? createAccount(store, signIn.person);
    confirmAddress(store, id);
    return tokensFor(store, id);
  },

  'POST /api/specifyName'(call) {
    const userId = signedInUserId(call);
    const { firstName } = call.body ?? {};
    if (typeof firstName !== 'string') throw new Refusal(400, 'Not a name');
    call.store.set('accounts', userId, { ...call.store.get('accounts', userId), firstName });
    return 'Success';
  },

  'GET /api/mobile/getUserInfo'(call) {
    const userId = signedInUserId(call);
    const { firstName, email, registeredAt, sendNotifications, sendEmails } = call.store.get('accounts', userId);
    return {
      userId,
      nameOfUser: firstName,
      email,
      registeredAt,
      sendNotifications,
      sendEmails,
      hasOneOrMoreClassrooms: false,
      isClassroomStudent: false,
    };
  },

  'POST /api/deleteAccount'(call) {
    const { store } = call;
    const userId = signedInUserId(call);
    const { email } = store.get('accounts', userId);
    codes.delete(email);
    const address = matchAddress(email);
    store.strike('log', (line) => line.includes(userId) || address.test(line));
    store.remove('signIns', keyOf(email));
    store.removeAll(recordsOf(userId));
    closeSessionsOfDeleted(store, userId);
    // In this order whoever comes back after a broken-off deletion finds their account, and no second one is opened.
    store.remove('accounts', userId);
    store.remove('addresses', keyOf(email));
    return 'Success';
  },
};
