import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { alertMaybe } from '@/engine/alertMaybe';
import { isOfDeletedAccount, isRefused, requestInSession, SessionOverError } from '@/records/session';
import { trans } from '@/texts/trans';
import { offerCode } from './askToLogInAgain';
import { logOut } from './logOut';

/** Deletes the account on the server; this device forgets the user with it. */
export async function deleteAccount(): Promise<void> {
  if (!gState.authToken) throw new Error('Nobody is signed in');
  try {
    const reply = await requestInSession('/api/deleteAccount', { post: true, signedIn: true });
    if (reply !== 'Success') throw new Error('The server did not delete the account');
    leaveDeletedAccount();
  } catch (error) {
    if (error instanceof SessionOverError) return;
    if (isRefused(error)) return offerCode('DeleteUserPage');
    // The answer to an earlier press got lost.
    if (isOfDeletedAccount(error)) return void leaveDeletedAccount();
    alertMaybe(trans('Oops! Something went wrong. We have been notified and will try to fix the error.'));
    report('deleteAccount', error);
  }
}

export function leaveDeletedAccount(): Promise<void> {
  alertMaybe(trans('You deleted the account'));
  // A log-out sends what the server lacks, also to a new account for the same address.
  gState.authToken = null;
  return logOut();
}
