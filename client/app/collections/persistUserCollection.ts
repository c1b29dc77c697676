/*
 * Saves an own collection in two places. Its changes are noted first, then all own collections are
 * written to the device, and then this one is sent without the caller waiting. The reply is merged
 * into gState and stored, unless the unsent changes are others by then.
 */
import { getIfTestRun } from '@/core/getIfTestRun';
import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { notify } from '@/core/notify';
import type { Collection, CollectionRecord } from '@/course/Collection';
import {
  addCollection,
  collectionStore,
  getUnsentChanges,
  getUnsentState,
  noteChanges,
  SAVE_PATH,
  writeOwnCollections,
} from './collectionStore';
import { sendInOrder } from './sendInOrder';
import type { ChangeTimes } from './stampChanges';

/** Saves an own collection after a change: all of them on the device, this one on the server. */
export function persistUserCollection(collection: Collection): void {
  if (getIfTestRun()) return;
  noteChanges(collection);
  persistUserCollectionsLocally();
  persistUserCollection_Server(collection);
}

export const persistUserCollectionsLocally = writeOwnCollections;

/** Tells the server what changed here. Its reply has what other devices changed as well. */
export async function persistUserCollection_Server(collection: Collection): Promise<void> {
  const id = collection.getId();
  // Held from before the wait, so the outcome is noted in the store that the request came from.
  const store = collectionStore;
  let changedAt: ChangeTimes | undefined;
  // The body is built when sendInOrder asks for it, so it has the changes made up to then.
  const reply = await sendInOrder<{ collection?: CollectionRecord }>('persistUserCollection_Server', SAVE_PATH, () => {
    const body = getUnsentState(collection);
    changedAt = body?.changedAt;
    return body;
  });
  // No body was built, or there was nothing to send.
  if (!changedAt) return;
  if (reply === undefined) {
    store.isInStep = false;
    return;
  }
  logToDevConsole(reply);
  // Compared by identity. With other changes noted meanwhile, these do not count as sent and the
  // reply is not merged.
  if (getUnsentChanges(id) !== changedAt) return;
  store.sentChanges.set(id, changedAt);
  if (reply?.collection) {
    addCollection(gState.myCollections, { ...reply.collection, selfMade: true }, id);
    for (const event of ['Update collection-page', 'Page update'] as const) notify(event);
  }
  persistUserCollectionsLocally();
}
