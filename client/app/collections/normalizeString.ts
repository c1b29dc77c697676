import { stripTrailingChar } from '@/course/stripTrailingChar';

/** The text without its leading run of a character. */
export function removeLeadingChar(text: string, char: string): string {
  if (char?.length !== 1) throw new Error('5d4cb78483');
  if (typeof text !== 'string') throw new Error('807ab2a553');
  let start = 0;
  while (text[start] === char) start++;
  return text.slice(start);
}

const removeUnwantedChars = (text: string) => text.replace(/[´'’]/g, '');

/** Texts that the dictionary takes for the same are equal afterwards. */
export const normalizeString = (text: string): string =>
  removeUnwantedChars(stripTrailingChar(removeLeadingChar(text.toLowerCase(), ' '), '.'));
