import type { LanguageUnit } from '@/course/LanguageUnit';

/** For pictures that are shown as words: boxes side by side take their font size from the longest of their texts. */
export function getReplacementTexts(units: readonly (LanguageUnit | undefined)[]) {
  const texts = units.map((unit) => unit?.getIllustrationReplacementText() ?? '');
  const longestIllustrationText = texts.reduce((longest, text) => (text.length > longest.length ? text : longest));
  return {
    replaceIllustrationWithText: true,
    longestIllustrationText,
    lengthOfLongestIllustrationText: longestIllustrationText.length,
  };
}
