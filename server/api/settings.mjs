/*
 * Lets signed-in users switch one of their account's settings on or off.
 */
import { Refusal } from '../replies.mjs';
import { signedInAccount } from '../sessions.mjs';

/**
 * The key becomes a field of the account, so any other name must be refused.
 */
const names = new Set(['sendNotifications', 'sendEmails']);

/** @type {import('../routes.mjs').Routes} */
export const routes = {
  /** What the user wants to be sent. */
  'POST /api/updateUserSetting'(call) {
    const { userId, account } = signedInAccount(call);
    const { key, newValue } = call.body ?? {};
    if (!names.has(key) || typeof newValue !== 'boolean') throw new Refusal(400, 'Not a setting');
    call.store.set('accounts', userId, { ...account, [key]: newValue });
    return 'Success';
  },
};
