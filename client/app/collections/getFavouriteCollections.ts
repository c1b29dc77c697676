import { gState } from '@/core/gState';
import type { Collection } from '@/course/Collection';
import { getCollectionBySlug } from './getCollectionBySlug';

/** In the order of marking. The statistics know them from every device; those of older builds are only in the list. */
export function getFavouriteIds(): string[] {
  const marks = gState.statsObject?.collectionFaves ?? {};
  const marked = Object.keys(marks).filter((key) => !key.startsWith('!'));
  const isListedOnly = (id: string) => !Object.hasOwn(marks, id) && !Object.hasOwn(marks, `!${id}`);
  const listedOnly = gState.subscribedCollectionSlugs.filter(isListedOnly);
  return [...listedOnly, ...marked.sort((a, b) => marks[a]! - marks[b]!)];
}

/** Without those that nobody knows any more. */
export const getFavouriteCollections = (): Collection[] =>
  getFavouriteIds().flatMap((id) => (id && getCollectionBySlug(id)) || []);
