import { createHash, randomBytes } from 'node:crypto';
import { Refusal } from './replies.mjs';

/** Tokens are kept as digests: who reads the store cannot log in with them. @param {string} token */
const digest = (token) => createHash('sha256').update(token).digest('hex');

/** Logs a user in. @param {import('./store.mjs').Store} store @param {string} userId @returns {string} the log-in token */
export function openSession(store, userId) {
  const token = randomBytes(32).toString('base64url');
  store.set('sessions', digest(token), { userId });
  return token;
}

/** Ends every log-in of a user. @param {import('./store.mjs').Store} store @param {string} userId */
export function closeSessions(store, userId) {
  for (const id of findSessions(store, userId)) store.remove('sessions', id);
}

/** The user's other devices learn of it, and forget them too. @param {import('./store.mjs').Store} store @param {string} userId */
export function closeSessionsOfDeleted(store, userId) {
  for (const id of findSessions(store, userId)) store.set('sessions', id, { isOfDeletedUser: true });
}

/** @param {import('./store.mjs').Store} store @param {string} userId */
const findSessions = (store, userId) =>
  store.ids('sessions').filter((id) => store.get('sessions', id)?.userId === userId);

/** The user whose token came with the request; without a valid one the request is refused. @param {Pick<import('./routes.mjs').Call, 'headers' | 'store'>} call @returns {string} */
export function signedInUserId({ headers, store }) {
  const token = headers['x-auth'];
  const session = typeof token === 'string' && store.get('sessions', digest(token));
  if (!session) throw new Refusal(401, 'Not signed in');
  if (session.isOfDeletedUser) throw new Refusal(410, 'The account was deleted');
  return session.userId;
}

/** Their account, too. One whose file is damaged is there again after a log-in with a code. @param {import('./routes.mjs').Call} call */
export function signedInAccount(call) {
  const userId = signedInUserId(call);
  const account = call.store.get('accounts', userId);
  if (!account) throw new Refusal(401, 'The account is unreadable');
  return { userId, account };
}
