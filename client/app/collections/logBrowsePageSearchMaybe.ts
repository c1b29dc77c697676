/*
 * Sends searches to the statistics, a typed one after a pause and one picked from the results at
 * once. A typed query is dropped if it was typed on or picked before its pause ended. The module's
 * sets and the previous query last for the whole run, so the same query of the same kind is
 * handled once.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { gState } from '@/core/gState';
import { report } from '@/core/report';

/** Whoever pauses this long means the query. */
const PAUSE_MS = 3000;

const handled = new Set<string>();
/** Typed on, or picked from the results. */
const superseded = new Set<string>();
let previousQuery = '';

/** Tells the statistics what learners look for, without the steps of typing it. */
export function logBrowsePageSearchMaybe(query: string, fromResultRow?: boolean): void {
  try {
    const key = `${fromResultRow ? 'row' : 'typed'} ${query}`;
    if (handled.has(key)) return;
    handled.add(key);
    // "ha" followed by "hau" drops "ha"; deleting back to "ha" does not drop "hau".
    if (previousQuery && query.startsWith(previousQuery)) superseded.add(previousQuery);
    if (fromResultRow) superseded.add(query);
    previousQuery = query;

    // Read now, since the results in gState may belong to another query when the pause ends.
    const params = getParams(query, fromResultRow);
    const send = () => logEventSegment('Browse-page search', params);
    if (fromResultRow) send();
    else setTimeout(() => superseded.has(query) || send(), PAUSE_MS);
  } catch (error) {
    report('logBrowsePageSearchMaybe', error);
  }
}

function getParams(query: string, fromResultRow?: boolean) {
  const { activePage, activeSignResults, activeCollectionResults, activeSearchFieldSign } = gState;
  return {
    queryString: query,
    activePage,
    ...(activeSignResults && { signResultsCount: activeSignResults.size }),
    ...(activeCollectionResults && { collectionResultsCount: activeCollectionResults.size }),
    ...(activeSearchFieldSign && { [fromResultRow ? 'clickedLU' : 'activeLU']: activeSearchFieldSign.getId() }),
    foundNothing: !activeSignResults?.size && !activeCollectionResults?.size && !activeSearchFieldSign,
  };
}
