import { createHash, randomInt, randomUUID } from 'node:crypto';
import { mailCode } from '../mailbox.mjs';
import { Refusal } from '../replies.mjs';
import { closeSessions, closeSessionsOfDeleted, openSession, signedInAccount } from '../sessions.mjs';
import { shortText } from '../shortText.mjs';
import { countWrongCode, forgiveWrongCodes, mayTryCode } from '../wrongCodes.mjs';
import { recordsOf } from './records.mjs';

/** From its first mail on. */
const CODE_LIFE_MS = 20 * 60_000;
/** So long it is sent again: who asks twice may read either mail first. The newest can always be used for as long. */
const RESENT_MS = CODE_LIFE_MS / 2;

/** By address. Only in memory: for a while a code is worth a log-in. @type {Map<string, { code: string, ms: number, person: Person }>} */
const codes = new Map();

/** The code of an address while it is so young. One from a time to come is of a clock that was ahead. @param {string} email @param {number} [lifeMs] */
function findCode(email, lifeMs = CODE_LIFE_MS) {
  const sent = codes.get(email);
  return sent && sent.ms <= Date.now() && sent.ms > Date.now() - lifeMs ? sent : undefined;
}

/** @typedef {{ email: string, firstName: string | null, language?: string, signLanguage?: string, timezoneOffset?: number }} Person */

/** Addresses are the same in upper and lower case. @param {any} body @returns {Person} */
function personIn(body) {
  const { email, firstName, language, signLanguage, timezoneOffset } = body ?? {};
  if (typeof email !== 'string' || email.length > 254 || !/^[^\s@]+@[^\s@]+$/.test(email.trim()))
    throw new Refusal(400, 'Not an e-mail address');
  return {
    email: email.trim().toLowerCase(),
    firstName: shortText(firstName) || null,
    language: shortText(language),
    signLanguage: shortText(signLanguage),
    timezoneOffset: typeof timezoneOffset === 'number' ? timezoneOffset : undefined,
  };
}

/** An address as the name of a file. @param {string} email */
const keyOf = (email) => createHash('sha256').update(email).digest('hex');

/** Finds an address in a line of the log, also after a "\n", but not as a part of a longer one. @param {string} email */
const matchAddress = (email) =>
  new RegExp(`(?:(?<![\\w.+-])|(?<=\\\\[nrt]))${email.replace(/[^a-z0-9]/g, '\\$&')}(?![\\w-]|\\.\\w)`, 'i');

/**
 * A server that is stopped while it opens or deletes an account may leave an address without one. Where one of the two files
 * is damaged, the other leads to what the learner has.
 * @param {import('../store.mjs').Store} store @param {string} email @returns {string | undefined}
 */
function findUserId(store, email) {
  const address = store.get('addresses', keyOf(email), () => {
    const userId = store.ids('accounts').find((id) => store.get('accounts', id)?.email === email);
    return userId && { userId };
  });
  const userId = address?.userId;
  return userId && store.get('accounts', userId, () => ({ email })) ? userId : undefined;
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

  'POST /api/sendAuthCode'({ body }) {
    const person = personIn(body);
    for (const email of codes.keys()) if (!findCode(email)) codes.delete(email);
    const { code, ms } = findCode(person.email, RESENT_MS) ?? {
      code: String(randomInt(10_000)).padStart(4, '0'),
      ms: Date.now(),
    };
    codes.set(person.email, { code, ms, person });
    mailCode(person.email, code);
    return 'Success';
  },

  'POST /api/logInWithAuthCode'(call) {
    const { body, store } = call;
    const { email } = personIn(body);
    const userId = findUserId(store, email);
    const sent = findCode(email);
    if (!sent) return userId ? 'NO-AUTH-CODE-TO-MATCH' : 'NO-USER';
    if (!mayTryCode(call, email)) return 'TOO-MANY-WRONG-CODES';
    if (body.authCode !== sent.code) {
      countWrongCode(call, email);
      return 'INCORRECT-AUTH-CODE';
    }
    codes.delete(email);
    forgiveWrongCodes(call, email);
    const id = userId ?? createAccount(store, sent.person);
    confirmAddress(store, id);
    return tokensFor(store, id);
  },

  'POST /api/specifyName'(call) {
    const { userId, account } = signedInAccount(call);
    const firstName = shortText(call.body?.firstName);
    if (firstName === undefined) throw new Refusal(400, 'Not a name');
    call.store.set('accounts', userId, { ...account, firstName });
    return 'Success';
  },

  'GET /api/mobile/getUserInfo'(call) {
    const { userId, account } = signedInAccount(call);
    const { firstName, email, registeredAt, sendNotifications, sendEmails } = account;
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
    const { userId, account } = signedInAccount(call);
    const { email, isConfirmed } = account;
    const isMistyped = call.body?.isMistyped;
    // Only a device that missed the proof takes it for mistyped.
    if (isMistyped && isConfirmed) return 'PROVEN';
    // Who waits for a code there opens the account anew.
    if (!isMistyped) codes.delete(email);
    const address = matchAddress(email);
    store.strike('log', (line) => line.includes(userId) || address.test(line));
    store.removeAll(recordsOf(userId));
    closeSessionsOfDeleted(store, userId);
    // In this order whoever comes back after a broken-off deletion finds their account, and no second one is opened.
    store.remove('accounts', userId);
    store.remove('addresses', keyOf(email));
    return 'Success';
  },
};
