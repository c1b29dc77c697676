import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { alertMaybe } from '@/engine/alertMaybe';
import { requestInSession, SessionOverError } from '@/records/session';
import { trans } from '@/texts/trans';
import { logOut } from './logOut';

/** Deletes the account on the server; this device forgets the user with it. */
export async function deleteAccount(): Promise<void> {
  if (!gState.authToken) throw new Error('Nobody is signed in');
  try {
    const reply = await requestInSession('/api/deleteAccount', { post: true, signedIn: true });
    if (reply !== 'Success') throw new Error('The server did not delete the account');
    alertMaybe(trans('You deleted the account'));
    logOut();
  } catch (error) {
    if (error instanceof SessionOverError) return;
    alertMaybe(trans('Oops! Something went wrong. We have been notified and will try to fix the error.'));
    report('deleteAccount', error);
  }
}
