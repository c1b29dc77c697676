import { logEventSegment } from '@/analytics/logEventSegment';
import { getLanguageUnits } from '@/course/getLanguageUnits';
import { getLU } from '@/course/getLU';
import { getLUFromTranslation } from '@/course/getLUFromTranslation';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { perRun } from '@/course/resetCaches';
import { normalizeString } from './normalizeString';

/** Whoever pauses this long means the query. */
const PAUSE_MS = 2000;
/** A letter shows at once; the rest gets ready behind it. */
const INDEX_DELAY_MS = 50;

const foundSigns = perRun(() => new Map<string, LanguageUnit>());
let lastQuery = '';

/** The sign that the learner means, if the dictionary has it. */
export function getSignForQuery(query: string): LanguageUnit | undefined {
  const known = foundSigns().get(query);
  if (known) return known;
  const sign = lookForSign(query);
  if (sign) foundSigns().set(query, sign);
  dealWithAnalytics(query, !!sign);
  return sign;
}

function dealWithAnalytics(searchedFor: string, foundResult: boolean): void {
  lastQuery = searchedFor;
  setTimeout(() => {
    if (lastQuery === searchedFor) logEventSegment('Searched dictionary', { searchedFor, foundResult });
  }, PAUSE_MS);
}

function lookForSign(query: string): LanguageUnit | undefined {
  if (!query) throw new Error('0b2d2ad60c');
  const letter = query.length === 1 && findLetter(query);
  if (!letter) return getObjWithNormalizedAnswersMappedToLus().get(normalizeString(query));
  setTimeout(getObjWithNormalizedAnswersMappedToLus, INDEX_DELAY_MS);
  return letter;
}

/** The letters of the finger alphabet have capital letters for texts. "I" is the id of another sign. */
function findLetter(query: string): LanguageUnit | undefined {
  try {
    return getLUFromTranslation(query.toUpperCase()) ?? getLU(query.toUpperCase());
  } catch {
    return undefined;
  }
}

/** Every accepted answer with its sign. */
const getObjWithNormalizedAnswersMappedToLus = perRun(() => {
  const units = getLanguageUnits();
  if (!units) throw new Error('14934bc754');
  const signs = new Map<string, LanguageUnit>();
  for (const unit of units.values()) {
    if (unit.getIfToAvoidInDictionary()) continue;
    for (const answer of unit.getAllAnswersDeemedCorrect()) signs.set(normalizeString(answer), unit);
  }
  return signs;
});
