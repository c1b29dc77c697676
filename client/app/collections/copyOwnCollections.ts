import { gState } from '@/core/gState';
import { Collection } from '@/course/Collection';
import { collectionStore, noteChanges, readStoredCollections, replaceOwnCollections } from './collectionStore';
import { makeId } from './createCollection';

/** For a learner who goes on with another account: the server keeps a collection for the account that made it. */
export async function copyOwnCollections(): Promise<void> {
  await readStoredCollections();
  const before = Object.values(gState.myCollections);
  gState.myCollections = {};
  // What still waits to be sent would reach the new account beside its copy.
  collectionStore.changes.clear();
  for (const collection of before) {
    const id = makeId();
    const copy = new Collection({ ...collection.getObjForJSON(), id, slug: id });
    gState.myCollections[id] = copy;
    noteChanges(copy);
  }
  collectionStore.isInStep = false;
  await replaceOwnCollections();
}
