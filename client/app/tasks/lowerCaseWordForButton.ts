/** A word of a sentence as its button shows it, so that the first one doesn't give itself away. */
export const lowerCaseWordForButton = (word: string): string =>
  word.length < 2 || word === "I'm" ? word : word.toLowerCase();
