import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { HttpError } from '@/core/request';
import type { CollectionRecord } from '@/course/Collection';
import { requestInSession, SessionOverError } from '@/records/session';
import { addCollection } from './collectionStore';

/**
 * Asks the server for another learner's collection. "Fetched collection" tells that it is there. Resolves with whether the
 * server has answered: without an answer nobody knows.
 */
export async function fetchCollection(slug: string): Promise<boolean> {
  try {
    const reply = await requestInSession<{ collection?: CollectionRecord }>('/api/fetchCollection', { body: { slug } });
    if (typeof reply !== 'object') throw new Error('The reply is no collection');
    if (!reply?.collection) return true;
    addCollection(gState.fetchedCollections, { ...reply.collection, selfMade: undefined });
    notify('Fetched collection');
    return true;
  } catch (error) {
    const status = error instanceof HttpError && error.status;
    // Offline there is nothing to report, and the page asks again and again.
    if (status !== undefined && !(error instanceof SessionOverError)) report('fetchCollection', error);
    // Who refuses has answered, too.
    return !!status && status < 500;
  }
}
