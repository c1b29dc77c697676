/*
 * Adds typed fields to the global state and runs nothing. Their first values stand in
 * defaultState.ts, where FirstValues makes the compiler demand one for each field that doesn't
 * admit undefined.
 */
import type { Collection } from '@/course/Collection';
import type { LanguageUnit } from '@/course/LanguageUnit';

declare module '@/core/gState' {
  interface GState {
    browsePageTab: string | null;
    activeCollection: Collection | null;
    activeCollectionSign: LanguageUnit | null;
    activeCollectionState: string | null;
    subscribedCollectionSlugs: string[];
    collectionsHaveBeenFetched: boolean | null;
    /**
     * This record starts without a prototype, see freshCopy, so looking up an id such as
     * "constructor" finds nothing by accident.
     */
    myCollections: Record<string, Collection>;
    subscribedCollections: Record<string, Collection>;
    fetchedCollections: Record<string, Collection>;
    searchFieldValue: string | null;
    activeSignResults: Set<LanguageUnit> | null;
    activeCollectionResults: Set<Collection> | null;
    activeUserCollectionResults: Set<Collection> | null;
    activeSearchFieldSign: LanguageUnit | null;
    collectionSetForSearch: Set<Collection> | null;
    signSetForSearch: Set<LanguageUnit> | null;
    signResultsByQuery: Record<string, Set<LanguageUnit>>;
    collectionResultsByQuery: Record<string, Set<Collection>>;
  }
}
