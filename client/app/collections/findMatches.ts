import { gState } from '@/core/gState';
import type { Collection } from '@/course/Collection';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import { getPreMadeCollectionArr } from '@/course/getPreMadeCollectionArr';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getOpenedUrlPath } from '@/navigation/openedUrl';
import { getIfPrefixMatch, getIfPrefixWordMatch } from './getIfPrefixMatch';

const getTitleLength = (sign: LanguageUnit) => sign.getTranslation()?.length ?? 0;
const sortFunLu = (a: LanguageUnit, b: LanguageUnit) => getTitleLength(a) - getTitleLength(b);
const sortFunCollection = (a: Collection, b: Collection) => a.getTitle().length - b.getTitle().length;

/** What is searched: the shortest first. */
export function initialInit(): void {
  // A unit without a clip has nothing to show.
  const signs = getAllLUsArr().filter((unit) => unit.getVideoId() && !unit.getIfToAvoidInDictionary());
  gState.signSetForSearch = new Set(signs.sort(sortFunLu));
  gState.collectionSetForSearch = new Set(getPreMadeCollectionArr().sort(sortFunCollection));
}

/** Finds the signs and collections of a query. What a shorter query found is enough to look through for a longer one. */
export function initForQuery(query: string): void {
  const { signResultsByQuery, collectionResultsByQuery } = gState;
  if (!signResultsByQuery) throw new Error('181afefc83');
  if (!collectionResultsByQuery) throw new Error('3e3bf24943');
  if (!query) return;
  const known = findKnownPrefix(query);
  const signs = known ? signResultsByQuery[known]! : gState.signSetForSearch!;
  const collections = new Set(known ? collectionResultsByQuery[known] : gState.collectionSetForSearch);
  if (gState.authToken) for (const own of Object.values(gState.myCollections)) collections.add(own);

  const signMatches = match(query, signs, (sign) => sign.getTranslations() ?? []);
  const collectionMatches = match(query, collections, (collection) => [collection.getTitle()]);
  gState.activeSearchFieldSign = chooseSingleSign(signMatches, collectionMatches);
  gState.activeSignResults = signResultsByQuery[query] = signMatches.getRanked();
  gState.activeCollectionResults = collectionResultsByQuery[query] = collectionMatches.getRanked();
}

function findKnownPrefix(query: string): string | undefined {
  for (let length = query.length; length >= 2; length--) {
    const prefix = query.slice(0, length);
    if (gState.signResultsByQuery[prefix] && gState.collectionResultsByQuery[prefix]) return prefix;
  }
  return undefined;
}

interface Matches<Thing> {
  exact: Thing[];
  /** Exact ones begin with the query as well. */
  prefix: Thing[];
  getRanked: () => Set<Thing>;
}

function match<Thing>(query: string, things: Set<Thing>, getTexts: (thing: Thing) => string[]): Matches<Thing> {
  const exact: Thing[] = [];
  const prefix: Thing[] = [];
  const word: Thing[] = [];
  for (const thing of things) {
    const texts = getTexts(thing).map((text) => text.toLowerCase());
    // "Schwer (schwierig)": the note only says which of its meanings is signed.
    if (texts.some((text) => text === query || text.startsWith(`${query} (`))) exact.push(thing);
    if (texts.some((text) => getIfPrefixMatch(text, query))) prefix.push(thing);
    else if (texts.some((text) => getIfPrefixWordMatch(text, query))) word.push(thing);
  }
  return { exact, prefix, getRanked: () => new Set([...exact, ...prefix, ...word]) };
}

/** The sign that the learner must mean, if there is one. */
function chooseSingleSign(signs: Matches<LanguageUnit>, collections: Matches<Collection>): LanguageUnit | null {
  const isOnlyOne = signs.exact.length === 1 && signs.prefix.length === 1 && !collections.exact.length;
  // A link to a sign names it exactly.
  return isOnlyOne || getOpenedUrlPath().includes('/sign/') ? (signs.exact[0] ?? null) : null;
}
