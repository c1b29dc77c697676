import { collectionStore } from '@/collections/collectionStore';
import { copyOwnCollections } from '@/collections/copyOwnCollections';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { request } from '@/core/request';
import { tokenStore } from '@/platform/tokenStore';
import { beforeSessionEnd, isOfDeletedAccount, isRefused, laterInSession } from '@/records/session';
import { sendQueue } from '@/records/uploadQueue';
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
  // What only the server knows doesn't come along.
  const isAllHere = hasJustOpenedAccount || (serverObjCallSucceeded && collectionStore.isInStep);
  try {
    await copyOwnCollections();
  } catch (error) {
    report('copyOwnCollections', error);
    return;
  }
  if (!authToken || !loggedInWithoutCode || !isAllHere) return;
  left.add(authToken);
  deleteOnceAllHasArrived(authToken);
}

async function deleteOnceAllHasArrived(token: string): Promise<void> {
  if (gState.authToken !== token) {
    if (gState.serverObjCallSucceeded && !hasUnsent()) await deleteMistypedAccount(token);
    // What came from another tab would wait for the next answer.
    else sendQueue();
  }
  if (left.has(token)) laterInSession(() => deleteOnceAllHasArrived(token), PAUSE_MS);
}

/** The server keeps an account whose address somebody has proven. */
async function deleteMistypedAccount(token: string): Promise<void> {
  // A start with the log-in to a deleted account would forget everything here.
  if ((await tokenStore.get().catch(() => token)) === token) return;
  try {
    await request('/api/deleteAccount', { body: { isMistyped: true }, signedIn: true, token });
    left.delete(token);
  } catch (error) {
    if (isRefused(error) || isOfDeletedAccount(error)) left.delete(token);
  }
}

beforeSessionEnd(() => {
  const tokens = [...left];
  left.clear();
  return Promise.all(tokens.map(deleteOnceAllHasArrived));
});
