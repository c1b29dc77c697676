/*
 * Brings the learner's collections in memory and on the server together. The reply is merged
 * first, without touching own collections that changed locally; then collections that the server
 * doesn't list are replaced by copies with new ids, and at last whatever is unsent goes out. The
 * change records in collectionStore decide at each step which side is newer.
 */
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import type { CollectionRecord } from '@/course/Collection';
import { isRefused, requestInSession, SessionOverError } from '@/records/session';
import { addCollection, addFavourites, collectionStore, getUnsentChanges } from './collectionStore';
import { replaceByCopies } from './copyOwnCollections';
import { persistUserCollection_Server } from './persistUserCollection';
import type { ChangeTimes } from './stampChanges';

interface Reply {
  myCollections?: CollectionRecord[];
  subscribedCollections?: CollectionRecord[];
  subscribedCollectionSlugs?: string[];
}

/** Takes in the server's copies, then sends what the server hasn't got yet. */
export async function fetchCollectionsFromServer(): Promise<void> {
  // A copy, because the map itself can change while the request is under way.
  const sentBefore = new Map(collectionStore.sentChanges);
  // Own collections that the server should already have. Chosen before the request, so that one
  // created during the wait isn't taken for missing.
  const expected = Object.values(gState.myCollections).filter((collection) => !getUnsentChanges(collection.getId()));
  try {
    const reply = await requestInSession<Reply>('/api/fetchCollectionsForUser', { post: true, signedIn: true });
    takeIn(reply ?? {}, sentBefore);
    const there = reply?.myCollections?.map((record) => record?.id || record?.slug);
    // A reply without myCollections proves nothing, so then none counts as missing. An empty list
    // does count, and makes all the expected ones missing.
    const ofOtherAccount = expected.filter((collection) => there && !there.includes(collection.getId()));
    // A backup has brought them.
    if (ofOtherAccount.length) await replaceByCopies(ofOtherAccount);
    // Comes after the copying: replaceByCopies notes changes for each copy, so the copies are
    // unsent and go out here too.
    for (const [id, collection] of Object.entries(gState.myCollections)) {
      if (getUnsentChanges(id)) persistUserCollection_Server(collection);
    }
  } catch (error) {
    // By now collectionStore may be the fresh one of the next session, whose isInStep must stay as
    // it is.
    if (error instanceof SessionOverError) return;
    // Lets the next fetchCollectionsForUser ask again instead of returning at once.
    collectionStore.isInStep = false;
    if (!isRefused(error)) report('fetchCollectionsForUser', error);
  }
}

function takeIn(reply: Reply, sentBefore: Map<string, ChangeTimes>): void {
  const { myCollections = [], subscribedCollections = [], subscribedCollectionSlugs } = reply;
  for (const record of myCollections) {
    const id = record?.id || record?.slug || '';
    // Since the request a change may have been saved.
    const isOutdated = collectionStore.sentChanges.get(id) !== sentBefore.get(id);
    if (isOutdated || getUnsentChanges(id)) continue;
    addCollection(gState.myCollections, { ...record, selfMade: true });
  }
  for (const record of subscribedCollections) {
    addCollection(gState.subscribedCollections, { ...record, selfMade: undefined });
  }
  addFavourites(subscribedCollectionSlugs);
}
