/*
 * Indexes the written collections by id; where an id repeats, the last entry wins.
 */
import type { CollectionEntry } from '@/course/ContentData';
import { writtenCollections } from './curriculum/writtenCollections';

export const collectionTable: Record<string, CollectionEntry> = Object.fromEntries(
  writtenCollections.map(({ id, entry }) => [id, entry]),
);
