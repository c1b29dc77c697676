import { reportLocal } from '@/core/reportLocal';
import { getStrLengthEstimation, type MeasuredFont } from './getStrLengthEstimation';

interface TextToFit {
  text: string;
  /** In pixels, like the font size. */
  maxLength: number;
  maxRows: number;
  fontFamily: MeasuredFont;
  fontSize: number;
}

const FEWEST_CHARACTERS = 2;

/** A text in at most so many rows of a width; what doesn't fit ends in "...". */
export function fitTextIntoRows(options: TextToFit): string {
  try {
    return fillRows(options).join('\n');
  } catch (error) {
    reportLocal('864d953d08', error);
    return options.text;
  }
}

function fillRows({ text, maxLength, maxRows, fontFamily, fontSize }: TextToFit): string[] {
  const fits = (row: string) => getStrLengthEstimation(row, fontFamily, fontSize) <= maxLength;
  const rows: string[] = [];
  let row = '';
  for (const word of text.split(' ')) {
    const longer = row ? `${row} ${word}` : word;
    if (fits(longer)) {
      row = longer;
      continue;
    }
    if (row && rows.length < maxRows - 1) {
      rows.push(row);
      row = '';
      if (fits(word)) {
        row = word;
        continue;
      }
    }
    return [...rows, shorten(row, word, fits)];
  }
  return row ? [...rows, row] : rows;
}

/** The row with as much of the word as has room. */
function shorten(row: string, word: string, fits: (row: string) => boolean): string {
  const start = row && `${row} `;
  for (let length = word.length - 1; length >= FEWEST_CHARACTERS; length--) {
    const shortened = `${start}${word.slice(0, length)}...`;
    if (fits(shortened)) return shortened;
  }
  return `${row.slice(0, -3)}...`;
}
