import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import type { CollectionRecord } from '@/course/Collection';
import { requestInSession, SessionOverError } from '@/records/session';
import { addCollection } from './collectionStore';

/** Asks the server for another learner's collection. "Fetched collection" tells that it is there. */
export async function fetchCollection(slug: string): Promise<void> {
  try {
    const reply = await requestInSession<{ collection?: CollectionRecord }>('/api/fetchCollection', { body: { slug } });
    if (!reply?.collection) return;
    addCollection(gState.fetchedCollections, { ...reply.collection, selfMade: undefined });
    notify('Fetched collection');
  } catch (error) {
    if (!(error instanceof SessionOverError)) report('fetchCollection', error);
  }
}
