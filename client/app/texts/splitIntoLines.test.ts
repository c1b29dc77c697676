/*
 * Checks that balanced lines keep all their words, stay within the width and do not end up too
 * short, and that texts which cannot or must not be broken come back unchanged.
 */
import { expect, test } from 'vitest';
import { getStrLengthEstimation } from './getStrLengthEstimation';
import { splitIntoLines } from './splitIntoLines';

/**
 * Has to use the weight and size that the calls below use, or the limits would not match.
 */
const widthOf = (text: string) => getStrLengthEstimation(text, 'normal', 20);

test.each([
  // One word too many for a line: the lines are evened out.
  ['Wie gut kannst du schon Gebärdensprache?', widthOf('Wie gut kannst du schon xxx'), 2],
  ['Was fiel dir beim Sprachenlernen bisher schwer?', widthOf('Was fiel dir beim Sprachenlernen bisher'), 2],
  ['eins zwei drei vier fünf sechs sieben acht neun zehn', widthOf('eins zwei drei vier'), 4],
])('%s: %#', (text, maxWidth, lineCount) => {
  const lines = splitIntoLines({ text, fontSize: 20, maxWidth }).split('\n');
  expect(lines.join(' ')).toBe(text);
  expect(lines).toHaveLength(lineCount);
  for (const line of lines) {
    expect(widthOf(line)).toBeLessThanOrEqual(maxWidth);
    // The same share that `splitIntoLines` demands of an upper line before it moves a word down.
    expect(widthOf(line)).toBeGreaterThan(0.3 * maxWidth);
  }
});

// The long word first yields an empty line and then itself. No word can move down from an empty
// line, and the final trim removes the break.
test.each([
  ['von Hand\ngebrochen, so lang die Zeile auch ist', 50, 'von Hand\ngebrochen, so lang die Zeile auch ist'],
  ['Gebärdensprachdolmetscherin', 50, 'Gebärdensprachdolmetscherin'],
  ['', 50, ''],
])('%j keeps its lines', (text, maxWidth, result) => {
  expect(splitIntoLines({ text, fontSize: 20, maxWidth })).toBe(result);
});
