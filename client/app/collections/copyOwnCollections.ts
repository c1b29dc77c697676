import { gState } from '@/core/gState';
import { Collection } from '@/course/Collection';
import {
  collectionStore,
  noteChanges,
  readStoredCollections,
  replaceOwnCollections,
  takeInOtherTabs,
} from './collectionStore';
import { makeId } from './createCollection';

/** For a learner who goes on with another account: the server keeps a collection for the account that made it. */
export async function copyOwnCollections(): Promise<void> {
  // A store that fails now may have been read before.
  await takeInOtherTabs().catch(readStoredCollections);
  collectionStore.isInStep = false;
  await replaceByCopies(Object.values(gState.myCollections));
}

export async function replaceByCopies(collections: Collection[]): Promise<void> {
  for (const collection of collections) {
    const id = makeId();
    const copy = new Collection({ ...collection.getObjForJSON(), id, slug: id });
    delete gState.myCollections[collection.getId()];
    // What still waits to be sent would reach the new account beside its copy.
    collectionStore.changes.delete(collection.getId());
    gState.myCollections[id] = copy;
    if (gState.activeCollection === collection) gState.activeCollection = copy;
    noteChanges(copy);
  }
  await replaceOwnCollections();
}
