/*
 * Builds, for several languages, a function that takes the searched word and returns the message
 * that it was not found, as an array of styled quotes, styled word and plain message. The
 * languages differ in whether the word or the message comes first, and in where the line breaks.
 */
import type { TextArg } from './clientTranslations';
import { styledTextSpan } from './styledTextSpan';

/** Says in the dictionary that it has no sign for a word. A word longer than the limit gets a line of its own. */
const wordFirst =
  (message: string, { limit = 13, closing = "'", lineBreak = '\n ' }) =>
  (searched: TextArg) => {
    // An empty or missing word shows as (word), which at 6 characters stays within both limits in
    // use, 8 and 13.
    const word = `${searched || '(word)'}`;
    return [quote("'"), boldWord(word), quote(closing), (word.length > limit ? lineBreak : ' ') + message];
  };

const messageFirst = (message: string) => (searched: TextArg) => {
  const word = `${searched || '(word)'}`;
  // A word of 13 characters still stands beside the message; one of 14 moves below it.
  return [word.length > 13 ? `${message}\n` : message, quote("'"), boldWord(word), quote("'")];
};

const quote = (text: string) => styledTextSpan(text, 'bold', 'black');
const boldWord = (word: string) => styledTextSpan(word, 'boldest', 'black');

export const wordNotFound = {
  English: wordFirst('was not found', { closing: "'\n" }),
  German: wordFirst('wurde nicht gefunden', { closing: "'\n", limit: 8 }),
  Brazilian: wordFirst('não foi encontrado', { closing: "'\n", limit: 8 }),
  Italian: wordFirst('non trovato', { closing: "'\n" }),
  French: wordFirst("n'a pas été trouvé(e)", { lineBreak: '\n' }),
  Russian: wordFirst('не найдено', { lineBreak: '\n' }),
  Ukrainian: wordFirst('не знайдено', { lineBreak: '\n' }),
  Norwegian: messageFirst('Fant ikke '),
  NorwegianNN: messageFirst('Fann ikkje '),
};
