/*
 * Recognises hand-spelt text by comparing hyphens with letters, word by word. A unit passes when
 * its translation, id or custom gloss does. The check is also put on the registry, for callers
 * that reach it there.
 */
import { registry } from '@/core/registry';
import { countChar } from '@/texts/countChar';
import type { LanguageUnit } from './LanguageUnit';

declare module '@/core/registry' {
  interface Registry {
    getIfLooksLikeFingerspelling: typeof getIfLooksLikeFingerspelling;
  }
}

/** Whether a text, or one of a unit's texts, is spelt by hand: "A-N-N-A". */
export function getIfLooksLikeFingerspelling(thing: string | LanguageUnit): boolean {
  if (typeof thing === 'string') return strLooksLikeFingerspelling(thing);
  if (thing?.objectType !== 'LanguageUnit') throw new Error('7f9abdd');
  return [thing.getTranslation(), thing.getId(), thing.getCustomGloss()].some(
    (text) => !!text && strLooksLikeFingerspelling(text),
  );
}
registry.getIfLooksLikeFingerspelling = getIfLooksLikeFingerspelling;

/** Numbers between the spelt words don't count: "A-N-N-A 7". */
export function strLooksLikeFingerspelling(text: string): boolean {
  // An empty word passes as a number too, so double spaces do no harm. A text of numbers alone
  // leaves no words and is not spelt.
  const words = text.split(' ').filter((word) => !strLooksLikeNumber(word));
  return words.length > 0 && words.every(isSpelt);
}

export function strLooksLikeNumber(text: string): boolean {
  return /^[0-9\s]*$/.test(text);
}

function isSpelt(word: string): boolean {
  const hyphens = countChar(word, '-');
  // "A-N-N-A" has 3 hyphens and 4 letters, so it is spelt; "T-shirt" has 1 and 6. Where the
  // hyphens stand is not checked.
  return hyphens > 0 && hyphens === (word.match(/\p{L}/gu)?.length ?? 0) - 1;
}
