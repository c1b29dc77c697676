import { Refusal } from '../replies.mjs';
import { signedInUserId } from '../sessions.mjs';

/** @param {import('../routes.mjs').Call} call @param {string} [userId] */
function keep({ body, store }, userId) {
  if (typeof body?.stringifiedParams !== 'string') throw new Refusal(400, 'stringifiedParams is missing');
  const { stringifiedParams, emailHeader } = body;
  store.append('log', { date: new Date().toISOString(), userId, emailHeader, stringifiedParams });
  return 'Success';
}

/** What the app reports, in log.jsonl of the data folder, and before in log.old.jsonl. @type {import('../routes.mjs').Routes} */
export const routes = {
  'POST /api/auth/addLogObj': (call) => keep(call, signedInUserId(call)),
  'POST /api/non-auth/addLogObj': (call) => keep(call),
};
