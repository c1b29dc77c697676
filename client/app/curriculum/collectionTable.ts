/*
 * Turns the list of written collections into a table by id; a later entry replaces an earlier one
 * of the same id.
 */
import type { CollectionEntry } from './contentTypes';
import { writtenCollections } from './writtenCollections';

export const collectionTable: Record<string, CollectionEntry> = Object.fromEntries(
  writtenCollections.map(({ id, entry }) => [id, entry]),
);
