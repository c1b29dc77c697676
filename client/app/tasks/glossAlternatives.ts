import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { shuffleInPlace } from '@/core/shuffleInPlace';
import { getContentData } from '@/course/getContentData';
import { perRun } from '@/course/resetCaches';
import { inSigns } from './inSigns';

declare module '@/core/registry' {
  interface Registry {
    getGlossAltsStrSet: typeof getGlossAltsStrSet;
  }
}

/** Groups of words that can stand in the place of one another in a sentence; the first of each is its primary one. */
export const getGlossAlts = perRun((): readonly string[][] => getContentData().glossAlts ?? []);

/** The words that have alternatives. */
export const getGlossAltWordSet = perRun(
  () => new Set(getGlossAlts().flatMap((group) => (group.length > 1 ? group : []))),
);

export const getGlossAltsStrSet = perRun(() => new Set(getGlossAlts().flat()));
registry.getGlossAltsStrSet = getGlossAltsStrSet;

const GAP_IN_CHARACTERS = 3;

/** Words that could stand in the place of one, as many as fit into `budget` characters (0: 100). */
export function getGlossAlternatives(word: string, budget?: number, noFallback?: boolean): string[] {
  const taken = new Set<string>();
  const signs = new Set([inSigns(word)]);
  let charactersLeft = budget || 100;
  const take = (words: readonly string[]) => {
    for (const other of words) {
      const length = other.length + GAP_IN_CHARACTERS;
      if (signs.has(inSigns(other)) || length > charactersLeft) continue;
      taken.add(other);
      signs.add(inSigns(other));
      charactersLeft -= length;
    }
  };

  const groups = getGlossAlts();
  for (const group of groups) if (group[0] === word) take(group);
  const furtherGroups = groups.filter((group) => group.indexOf(word) > 0);
  for (const group of shuffleInPlace(furtherGroups)) take(shuffleInPlace([...group]));
  if (taken.size || noFallback) return [...taken];

  report('No gloss alternatives', word);
  take(shuffleInPlace([...getGlossAltsStrSet()]));
  if (!taken.size) throw new Error(`94e6a1f0cb, ${word}`);
  return [...taken];
}
