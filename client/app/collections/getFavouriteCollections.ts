import { gState } from '@/core/gState';
import type { Collection } from '@/course/Collection';
import { getCollectionBySlug } from './getCollectionBySlug';

/** In the order of marking, without those that nobody knows any more. */
export const getFavouriteCollections = (): Collection[] =>
  gState.subscribedCollectionSlugs.flatMap((id) => (id && getCollectionBySlug(id)) || []);
