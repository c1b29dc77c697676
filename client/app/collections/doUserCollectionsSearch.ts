import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { notify } from '@/core/notify';
import type { Collection, CollectionRecord } from '@/course/Collection';
import { onSessionEnd, requestInSession } from '@/records/session';
import { addCollection } from './collectionStore';
import { getIfPrefixMatch, getIfPrefixWordMatch } from './getIfPrefixMatch';

const SHORTEST_QUERY = 4;

const askedQueries = new Set<string>();
// What was found goes with the learner.
onSessionEnd(() => askedQueries.clear());
let latestQuery = '';

/** Asks the server for public collections of other learners, until it has answered: once for each query. */
export async function doUserCollectionsSearch(query: string): Promise<void> {
  logToDevConsole(`doUserCollectionsSearch ${query}`);
  latestQuery = query;
  if (askedQueries.has(query)) return;
  askedQueries.add(query);
  if (query.length < SHORTEST_QUERY) return;
  try {
    const path = `/api/collectionSearch?queryStr=${encodeURIComponent(query.toLowerCase())}`;
    const { collections } = await requestInSession<{ collections: CollectionRecord[] }>(path);
    for (const record of collections) {
      const slug = record?.slug || record?.id || '';
      if (!Object.hasOwn(gState.fetchedCollections, slug)) {
        addCollection(gState.fetchedCollections, { ...record, selfMade: undefined }, slug);
      }
    }
    // The learner may have typed on meanwhile.
    updateUserCollectionResults(latestQuery);
    notify('Page update');
  } catch (error) {
    askedQueries.delete(query);
    logToDevConsole(`doUserCollectionsSearch: ${error}`);
  }
}

/** Ranks what the server sent in this run: titles that begin with the query, then those with such a word. */
export function updateUserCollectionResults(queryStr: string): void {
  const query = queryStr.toLowerCase();
  const ofOthers = Object.entries(gState.fetchedCollections).flatMap(([id, collection]) =>
    Object.hasOwn(gState.myCollections, id) ? [] : collection,
  );
  const titleOf = (collection: Collection) => collection.getTitle().toLowerCase();
  gState.activeUserCollectionResults = new Set([
    ...ofOthers.filter((collection) => getIfPrefixMatch(titleOf(collection), query)),
    ...ofOthers.filter((collection) => getIfPrefixWordMatch(titleOf(collection), query)),
  ]);
}
