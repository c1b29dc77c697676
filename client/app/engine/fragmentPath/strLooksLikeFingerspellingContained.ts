import { getIfLooksLikeFingerspelling } from '@/course/getIfLooksLikeFingerspelling';
import type { LanguageUnit } from '@/course/LanguageUnit';

/** Whether a text, or one of a unit's texts, has a word that is spelt by hand: "Bist du A-N-N-A?" */
export function strLooksLikeFingerspellingContained(thing: string | LanguageUnit): boolean {
  if (typeof thing === 'string') {
    return thing.split(' ').some((word) => getIfLooksLikeFingerspelling(word.replace(/[!?]/g, '')));
  }
  if (thing?.objectType !== 'LanguageUnit') throw new Error('1c7b49e0fa');
  const texts = [thing.getTranslation(), thing.getId(), thing.getCustomGloss()];
  return texts.some((text) => !!text && strLooksLikeFingerspellingContained(text));
}
