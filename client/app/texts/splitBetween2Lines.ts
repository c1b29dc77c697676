/*
 * Splits a text at its spaces in one greedy pass and returns both lines with their estimated
 * widths, so that a caller can split the second line again without measuring it anew.
 */
import { getStrLengthEstimation, type MeasuredFont } from './getStrLengthEstimation';

export interface TextToSplit {
  str: string;
  maxWidth: number;
  fontFamily: MeasuredFont;
  fontSize: number;
}

/** Fills one line with as many words as fit; the rest goes to the second. */
export function splitBetween2Lines({ str, maxWidth, fontFamily, fontSize }: TextToSplit) {
  // An empty text throws as well, so callers have to check for one first.
  if (!str || typeof str !== 'string') throw new Error(`c8f02d6b5e, ${str}`);
  const measure = (text: string) => getStrLengthEstimation(text, fontFamily, fontSize);
  const space = measure(' ');
  const lines = { line1: '', length1: 0, line2: '', length2: 0 };
  let isFull = false;
  for (const word of str.split(' ')) {
    const width = measure(word);
    // Once a word does not fit, all later ones follow it down, even short ones, which keeps the
    // word order. A first word that is too wide leaves line1 empty.
    isFull ||= lines.length1 + width + space > maxWidth;
    const [line, length] = isFull ? (['line2', 'length2'] as const) : (['line1', 'length1'] as const);
    // Judged by width, not by count: the empty word before a leading space has width 0, so that
    // space is dropped, while a trailing one stays.
    const isFirst = lines[length] === 0;
    lines[line] += isFirst ? word : ` ${word}`;
    lines[length] += isFirst ? width : width + space;
  }
  return lines;
}
