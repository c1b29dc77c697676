/*
 * Checks the chain from estimated character widths through line breaking to the final font size.
 * All numbers assume size 10, where widths can be added up by hand, and the line cases join the
 * spans of a line with "|" to show where one style ends and the next begins.
 */
import { expect, test, vi } from 'vitest';
import { fitFontSize } from './fitFontSize';
import { getStrLengthEstimation, type MeasuredFont } from './getStrLengthEstimation';
import { splitIntoLineArr, type TextsToSplit } from './splitIntoLineArr';

// Sizes pass through unscaled, so the widths below follow directly from the size given.
vi.mock('@/core/fs', () => ({ fs: (x: number) => x }));
vi.mock('@/core/cw', () => ({ getStandardWidth: () => 327 }));

// "Wa" is 11 + 5.32. The emoji consists of two halves: 6.86 for the first, from the emoji table,
// and 13.7 for the second, the same width that the zero-width space gets.
test.each<[string, MeasuredFont, number]>([
  ['', 'bold', 0],
  ['W', 'normal', 11],
  ['Wa', 'normal', 16.32],
  ['Wl', 'bold', 12.64],
  ['é', 'normal', 13.7],
  ['\u200b', 'normal', 13.7],
  ['👋', 'boldest', 20.56],
  ['constructor', 'normal', 50.64],
])('"%s" in %s', (text, font, width) => expect(getStrLengthEstimation(text, font, 10)).toBeCloseTo(width, 6));

test('only the measured weights have a width', () => {
  expect(() => getStrLengthEstimation('a', 'light' as MeasuredFont, 10)).toThrow('light');
});

/** At size 10 an "a" is 5.32 wide, a space 2.6; each word also keeps room for one space. */
const lines = (texts: Partial<TextsToSplit>) =>
  splitIntoLineArr({ str1: '', fontSize: 10, ...texts }).map((line) => line.map((span) => span.text).join('|'));

// With 30 of room, "aa aa" needs 10.64 + 10.64 + 2.6 = 23.88 and fits; a third "aa" would need
// 37.12. In the last case two words fit into 15 only after ten shrinking steps, at a size of about
// 5.99.
test.each<[string, Partial<TextsToSplit>, string[]]>([
  ['all fits', { str1: 'aa aa', maxWidth: 30 }, ['aa aa']],
  ['a word too many', { str1: 'aa aa aa', maxWidth: 30 }, ['aa aa', 'aa']],
  ['a trailing space stays', { str1: 'aa ', maxWidth: 30 }, ['aa ']],
  ['a word wider than the line', { str1: 'aaaaaaaa aa', maxWidth: 30 }, ['', 'aaaaaaaa aa']],
  ['the second text goes on', { str1: 'aa ', str2: 'aa aa aa', maxWidth: 30 }, ['aa |aa', 'aa aa']],
  ['or starts a line', { str1: 'aa ', str2: 'aaaa aa', maxWidth: 30 }, ['aa ', 'aaaa', 'aa']],
  ['a question', { str1: 'aa ', str2: 'aa', maxWidth: 40, addQuestionMark: true }, ['aa |aa|?']],
  ['four lines are packed tighter', { str1: 'aa aa aa aa', maxWidth: 15 }, ['aa aa', 'aa aa']],
])('%s', (_name, texts, expected) => expect(lines(texts)).toEqual(expected));

// The second line is the widest, so half its width as room halves the size. Ample room does not
// enlarge the text beyond the size given.
test('a header shrinks until its widest line fits', () => {
  const header = [['aa'], ['a', { text: 'aaa', fontFamily: 'boldest' as const }]];
  const width = getStrLengthEstimation('a', 'normal', 10) + getStrLengthEstimation('aaa', 'boldest', 10);
  expect(fitFontSize(header, 'normal', 10, width / 2)).toBeCloseTo(5, 6);
  expect(fitFontSize(header, 'normal', 10, 100)).toBe(10);
});
