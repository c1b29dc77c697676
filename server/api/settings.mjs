import { Refusal } from '../replies.mjs';
import { signedInUserId } from '../sessions.mjs';

const names = new Set(['sendNotifications', 'sendEmails']);

/** @type {import('../routes.mjs').Routes} */
export const routes = {
  /** What the user wants to be sent. */
  'POST /api/updateUserSetting'(call) {
    const userId = signedInUserId(call);
    const { key, newValue } = call.body ?? {};
    if (!names.has(key) || typeof newValue !== 'boolean') throw new Refusal(400, 'Not a setting');
    call.store.set('accounts', userId, { ...call.store.get('accounts', userId), [key]: newValue });
    return 'Success';
  },
};
