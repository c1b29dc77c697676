/*
 * Looks an id up in four maps of collections. The first map that has it wins, so a pre-made
 * collection hides any other with its id.
 */
import { gState } from '@/core/gState';
import type { Collection } from '@/course/Collection';
import { getPreMadeCollections } from '@/course/getPreMadeCollections';

/** Any collection that is known on the device. */
export function getCollectionBySlug(id: string): Collection | undefined {
  if (!id) throw new Error('e4fcc67224');
  const { myCollections, subscribedCollections, fetchedCollections } = gState;
  // Own keys only: an id such as "constructor" must not find something inherited.
  return [getPreMadeCollections() ?? {}, myCollections, subscribedCollections, fetchedCollections].find((map) =>
    Object.hasOwn(map, id),
  )?.[id];
}
