import { getAllLUsArr } from '@/course/getAllLUsArr';
import { getLU } from '@/course/getLU';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { perRun } from '@/course/resetCaches';
import type { LuId } from '@/curriculum/contentTypes';
import { getGlossAltWordSet } from './glossAlternatives';

interface GlossReferences {
  /** The sentences in which a sign can be the missing one. */
  referencesToSignByLuId: Map<LuId, LanguageUnit[]>;
  sentencesWithReferences: Set<LanguageUnit>;
  /** These and the signs. */
  candidatesForGlossHoleTask: Set<LanguageUnit>;
}

/** Which sentences have signs that others could replace, and which signs these are. */
export const getGlossLuReferenceCacheObj = perRun((): GlossReferences => {
  const referencesToSignByLuId = new Map<LuId, LanguageUnit[]>();
  const sentencesWithReferences = new Set<LanguageUnit>();
  const wordsReferenced = new Set<LanguageUnit>();
  for (const sentence of getAllLUsArr()) {
    for (const sign of getReplaceableSigns(sentence)) {
      sentencesWithReferences.add(sentence);
      wordsReferenced.add(sign);
      referencesToSignByLuId.set(sign.getId(), [...(referencesToSignByLuId.get(sign.getId()) ?? []), sentence]);
    }
  }
  const candidatesForGlossHoleTask = new Set([...sentencesWithReferences, ...wordsReferenced]);
  return { referencesToSignByLuId, sentencesWithReferences, candidatesForGlossHoleTask };
});

export const getGlossHoleCandidates = () => getGlossLuReferenceCacheObj().candidatesForGlossHoleTask;

/** Without notes and pointing, which no word can replace. */
export function hasPlainGloss(unit: LanguageUnit): boolean {
  const gloss = unit.getGloss();
  return !!gloss && !gloss.includes('(') && !gloss.includes('point');
}

const getReplaceableSigns = (sentence: LanguageUnit): Set<LanguageUnit> =>
  new Set(
    hasPlainGloss(sentence)
      ? getSignsOfGloss(sentence)
          .filter(isReplaceable)
          .map(({ sign }) => sign)
      : [],
  );

export const isReplaceable = ({ word }: { word: string }): boolean => getGlossAltWordSet().has(word);

/** The words of a sentence's gloss with the units that they stand for, as far as there are such units. */
export const getSignsOfGloss = (sentence: LanguageUnit) =>
  Object.entries(sentence.getGlossLUs() ?? {}).flatMap(([word, reference]) => {
    const sign = getLU(reference);
    return sign ? [{ word, sign }] : [];
  });
