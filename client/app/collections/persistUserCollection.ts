import { logToDevConsole } from '@/core/logToDevConsole';
import type { Collection } from '@/course/Collection';
import { collectionStore, writeOwnCollections } from './collectionStore';
import { sendInOrder } from './sendInOrder';

/** Saves an own collection after a change: all of them on the device, this one on the server. */
export function persistUserCollection(collection: Collection): void {
  collectionStore.unsentChanges.set(collection.getId(), {});
  persistUserCollectionsLocally();
  persistUserCollection_Server(collection);
}

export const persistUserCollectionsLocally = writeOwnCollections;

export async function persistUserCollection_Server(collection: Collection): Promise<void> {
  const id = collection.getId();
  const { unsentChanges } = collectionStore;
  let sentChange: object | undefined;
  const reply = await sendInOrder('persistUserCollection_Server', '/api/createOrUpdateCollection', () => {
    sentChange = unsentChanges.get(id);
    return { collection: collection.getObjForJSON() };
  });
  if (reply === undefined) return;
  logToDevConsole(reply);
  if (!sentChange || unsentChanges.get(id) !== sentChange) return;
  unsentChanges.delete(id);
  persistUserCollectionsLocally();
}
