import { copyOwnCollections } from '@/collections/copyOwnCollections';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { request } from '@/core/request';
import { beforeSessionEnd, isOfDeletedAccount, isRefused, laterInSession } from '@/records/session';
import { hasUnsent } from './hasUnsent';

const PAUSE_MS = 3000;

/** The log-ins to the accounts that were left. */
const left = new Set<string>();

/**
 * For a learner who goes on with another address of theirs. All comes along; and whoever owns the mistyped address must not
 * find it there one day, so that account is deleted.
 */
export async function leaveMistypedAccount(): Promise<void> {
  const { authToken, loggedInWithoutCode, hasJustOpenedAccount, serverObjCallSucceeded } = gState;
  try {
    await copyOwnCollections();
  } catch (error) {
    report('copyOwnCollections', error);
    return;
  }
  // What only the server knows doesn't come along.
  const isAllHere = hasJustOpenedAccount || serverObjCallSucceeded;
  if (!authToken || !loggedInWithoutCode || !isAllHere) return;
  left.add(authToken);
  deleteOnceAllHasArrived(authToken);
}

/** The server refuses it when somebody has proven the address since: their first code ends this log-in. */
async function deleteOnceAllHasArrived(token: string): Promise<void> {
  if (gState.authToken !== token && gState.serverObjCallSucceeded && !hasUnsent()) {
    const failure = await request('/api/deleteAccount', { post: true, signedIn: true, token }).then(
      () => null,
      (error) => error,
    );
    if (!failure || isRefused(failure) || isOfDeletedAccount(failure)) left.delete(token);
  }
  if (left.has(token)) laterInSession(() => deleteOnceAllHasArrived(token), PAUSE_MS);
}

beforeSessionEnd(() => {
  const tokens = [...left];
  left.clear();
  return Promise.all(tokens.map(deleteOnceAllHasArrived));
});
