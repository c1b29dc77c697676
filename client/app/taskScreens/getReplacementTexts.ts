/** For pictures that are shown as words: boxes side by side take their font size from the longest of their texts. */
export function getReplacementTexts(texts: readonly string[]) {
  const longestIllustrationText = texts.reduce((longest, text) => (text.length > longest.length ? text : longest));
  return {
    replaceIllustrationWithText: true,
    longestIllustrationText,
    lengthOfLongestIllustrationText: longestIllustrationText.length,
  };
}
