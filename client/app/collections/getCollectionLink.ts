/*
 * Builds a collection's web address from the server root and its id.
 */
import { getServerRoot } from '@/core/getServerRoot';
import type { Collection } from '@/course/Collection';

export const getCollectionLink = (collection: Collection): string =>
  `${getServerRoot()}/collection/${collection.getId()}`;
