/*
 * Toggles a collection's favourite mark: the state on the device changes first and the request is
 * queued last, so nothing here waits for the server.
 */
import { gState } from '@/core/gState';
import type { Collection } from '@/course/Collection';
import { saveStatsObjInABit } from '@/records/saveStatsObjInABit';
import { writeFavourites } from './collectionStore';
import { getFavouriteIds } from './getFavouriteCollections';
import { sendInOrder } from './sendInOrder';

/** Marks a collection as a favourite, or takes the mark back. */
export function setOrRemoveAsFavourite(collection: Collection): void {
  const id = collection.getId();
  const stats = gState.statsObject!;
  const isToMark = !stats.getIfFavourited(id);
  if (isToMark) stats.addFavourite(id);
  else stats.removeFavourite(id);
  saveStatsObjInABit();
  writeFavourites();
  // The body is built only when earlier requests are through: the list is then the newest, while
  // setToFavourite keeps what this call chose.
  sendInOrder('setOrRemoveAsFavourite', '/api/favouriteOrUnfavouriteCollection', () => ({
    slug: id,
    subscribedCollectionSlugs: getFavouriteIds(),
    setToFavourite: isToMark ? 1 : 0,
  }));
}
