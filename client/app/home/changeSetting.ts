import { applyStateVars } from '@/core/applyStateVars';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { saveStateVarsAsyncStorage } from '@/core/stateVars';
import { laterInSession, requestInSession, SessionOverError } from '@/records/session';

/** Sets one of the user's settings here at once, and on the device and the server a little later. */
export function changeSetting(key: 'sendNotifications' | 'sendEmails', newValue: boolean): void {
  applyStateVars({ [key]: newValue });
  laterInSession(() => saveStateVarsAsyncStorage({ [key]: newValue }), 200);
  laterInSession(() => sendSetting(key, newValue), 400);
}

function sendSetting(key: string, newValue: boolean): void {
  if (!gState.authToken) throw new Error('b811399b1d');
  requestInSession('/api/updateUserSetting', { body: { key, newValue }, signedIn: true }).catch((error) => {
    if (!(error instanceof SessionOverError)) report('Problems in changeSetting', error);
  });
}
