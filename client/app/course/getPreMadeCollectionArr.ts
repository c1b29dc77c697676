import type { Collection } from './Collection';
import { getPreMadeCollections } from './getPreMadeCollections';

/**
 * An empty list when the content has no collections.
 */
export const getPreMadeCollectionArr = (): Collection[] => Object.values(getPreMadeCollections() ?? {});
