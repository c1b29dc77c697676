import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { laterInSession, rememberSession } from '@/records/session';
import { collectionStore, readStoredCollections } from './collectionStore';
import { fetchCollectionsFromServer } from './fetchCollectionsFromServer';

declare module '@/core/registry' {
  interface Registry {
    fetchCollectionsForUser: typeof fetchCollectionsForUser;
  }
}

/** The browse page waits for the server: on a line that is dead but open it goes on with what the device holds. */
const LONGEST_WAIT_MS = 8000;

/**
 * Loads the learner's collections and favourites, from the device, then from the server: after each log-in, and again where
 * the server missed something.
 */
export async function fetchCollectionsForUser(): Promise<void> {
  if (collectionStore.isInStep) return;
  collectionStore.isInStep = true;
  const isGoingOn = rememberSession();
  await readStoredCollections().catch((error) => report('fetchCollectionsForUser', error));
  if (!isGoingOn()) return;
  laterInSession(() => {
    if (!gState.collectionsHaveBeenFetched) announce();
  }, LONGEST_WAIT_MS);
  await fetchCollectionsFromServer();
  if (isGoingOn()) announce();
}
registry.fetchCollectionsForUser = fetchCollectionsForUser;

function announce(): void {
  gState.collectionsHaveBeenFetched = true;
  notify('fetchCollectionsForUser finished');
}
