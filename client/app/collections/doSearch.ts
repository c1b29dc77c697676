import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { doUserCollectionsSearch, updateUserCollectionResults } from './doUserCollectionsSearch';
import { initForQuery, initialInit } from './findMatches';
import { logBrowsePageSearchMaybe } from './logBrowsePageSearchMaybe';

declare module '@/core/registry' {
  interface Registry {
    /** Developers type commands into the search fields. */
    runSearchWordCommands: (text: string) => void;
  }
}

export interface SearchOptions {
  /** By hand: only then it may be a command. Links and the names of collections come from anyone. */
  isTyped?: boolean;
  /** As it stands in the field. */
  queryStr?: string;
  /** Only gets ready for the first key. */
  forCaching?: boolean;
  /** Asks no server. */
  dontRerender?: boolean;
  fromResultRow?: boolean;
}

const COMMAND_DELAY_MS = 500;

/** Finds signs and collections for a text. The results go to the state, for the pages that show them. */
export function doSearch({ isTyped, queryStr, forCaching, dontRerender, fromResultRow }: SearchOptions): void {
  try {
    const query = getQuery(queryStr);
    if (!gState.signSetForSearch || !gState.collectionSetForSearch) initialInit();
    if (!forCaching && !query && gState.activeSignResults) {
      notify('Page update');
      return;
    }
    initForQuery(query);
    if (query && isTyped) setTimeout(() => registry.runSearchWordCommands?.(query), COMMAND_DELAY_MS);
    if (forCaching) return;
    updateUserCollectionResults(query);
    notify('Page update');
    if (gState.activePage === 'BrowsePage') logBrowsePageSearchMaybe(query, fromResultRow);
    if (!dontRerender) doUserCollectionsSearch(query);
  } catch (error) {
    report('doSearch', error);
  }
}

/** Keyboards set a blank behind each word that they complete, and copied words bring some along. */
function getQuery(typed = ''): string {
  const query = typed.toLowerCase();
  return query.trim() || query;
}
