import { gState } from '@/core/gState';
import type { Collection } from '@/course/Collection';
import { saveStatsObjInABit } from '@/records/saveStatsObjInABit';
import { collectionStore, writeFavourites } from './collectionStore';
import { sendInOrder } from './sendInOrder';

/** Marks a collection as a favourite, or takes the mark back. */
export function setOrRemoveAsFavourite(collection: Collection): void {
  const id = collection.getId();
  const stats = gState.statsObject!;
  const isToMark = !stats.getIfFavourited(id);
  const others = gState.subscribedCollectionSlugs.filter((other) => other !== id);
  if (isToMark) {
    stats.addFavourite(id);
    collectionStore.unmarkedIds.delete(id);
    gState.subscribedCollectionSlugs = [...others, id];
  } else {
    stats.removeFavourite(id);
    collectionStore.unmarkedIds.add(id);
    gState.subscribedCollectionSlugs = others;
  }
  saveStatsObjInABit();
  writeFavourites();
  sendInOrder('setOrRemoveAsFavourite', '/api/favouriteOrUnfavouriteCollection', () => ({
    slug: id,
    subscribedCollectionSlugs: gState.subscribedCollectionSlugs,
    setToFavourite: isToMark ? 1 : 0,
  }));
}
