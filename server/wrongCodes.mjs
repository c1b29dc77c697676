import { createHash } from 'node:crypto';

/** @typedef {import('./routes.mjs').Call} Call */

const HOUR = 60 * 60_000;
/** Earlier versions kept log-ins under this name: they go with the first count. */
const COUNTS = 'signIns';

/**
 * A code has four digits, and new codes bring no new tries, or they could all be tried. One sender has few, so that nobody
 * can keep the owner of an address out alone; all together have some more, or who sends from many places would find it.
 * @param {Call} call @param {string} email @returns {[who: string, mostAnHour: number][]}
 */
function limitsFor({ headers }, email) {
  const sender = senderOf(headers);
  return [
    [ownKey(sender, email), 10],
    [email, 30],
    // For any addresses: a school has one sender for all its learners. Where senders aren't known, they all look like one.
    ...(sender ? [/** @type {[string, number]} */ ([sender, 100])] : []),
  ];
}

/** @param {string} sender @param {string} email */
const ownKey = (sender, email) => `${sender} ${email}`;

/**
 * Only the proxy in front hears who sends. Anybody can write a header, so the edition names the one that its proxy writes;
 * what came along in it stands before that, and the connection's port may follow. With an IPv6 address come many: a
 * household counts by their common beginning.
 * @param {Call['headers']} headers
 */
function senderOf(headers) {
  const header = headers[(process.env.SENDER_HEADER ?? '').toLowerCase()] ?? '';
  const last = String(header).replace(/^.*,/, '').trim();
  const address = /^\[?(?:::ffff:)?(\d+\.[\d.]+|[^\]]*)/i.exec(last)?.[1] ?? '';
  return address.includes(':') ? `${address.split('::')[0]}:0:0`.split(':', 3).join(':') : address;
}

/** @param {string} who */
const keyOf = (who) => createHash('sha256').update(who).digest('hex');

/** Only this hour counts. Another may also be one to come: then the clock was ahead. @param {Call} call */
function forgetOtherHours({ store }) {
  const hour = Math.floor(Date.now() / HOUR);
  if (store.get(COUNTS, 'hour') === hour) return;
  store.removeAll(COUNTS);
  store.set(COUNTS, 'hour', hour);
}

/** @param {Call} call @param {string} who @returns {number} */
const countOf = ({ store }, who) => store.get(COUNTS, keyOf(who)) ?? 0;

/** @param {Call} call @param {string} email */
export function mayTryCode(call, email) {
  forgetOtherHours(call);
  return limitsFor(call, email).every(([who, most]) => countOf(call, who) < most);
}

/** @param {Call} call @param {string} email */
export function countWrongCode(call, email) {
  for (const [who] of limitsFor(call, email)) call.store.set(COUNTS, keyOf(who), countOf(call, who) + 1);
}

/** For who has the right one after all. @param {Call} call @param {string} email */
export const forgiveWrongCodes = (call, email) =>
  call.store.remove(COUNTS, keyOf(ownKey(senderOf(call.headers), email)));
