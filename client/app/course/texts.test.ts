/*
 * Pins the text helpers to exact results, mostly at their edges: which texts count as fingerspelt,
 * how a gloss is cleaned, and how trimming and replacing treat unusual input.
 */
import { expect, test } from 'vitest';
import { upperCaseFirstChar } from '@/texts/upperCaseFirstChar';
import { cleanGlossText, trimSpacesAndTabs } from './cleanTexts';
import { getIfLooksLikeFingerspelling } from './getIfLooksLikeFingerspelling';
import { LanguageUnit } from './LanguageUnit';
import { replaceAll } from './replaceAll';
import { stripTrailingChar, stripTrailingChars } from './stripTrailingChar';

test.each([
  ['A-N-N-A', true],
  ['Ä-R', true],
  ['A-N-N-A  7', true],
  ['A-N-N-A Haus', false],
  ['E-Mail', false],
  ['Haus', false],
  ['  ', false],
  ['', false],
  ['12', false],
])('"%s" is fingerspelt: %s', (text, isSpelt) => {
  expect(getIfLooksLikeFingerspelling(text)).toBe(isSpelt);
});

test('a unit is fingerspelt when its id or its own gloss is', () => {
  expect(getIfLooksLikeFingerspelling(new LanguageUnit({ id: 'A-N-N', translation: 'Ann' }))).toBe(true);
  expect(getIfLooksLikeFingerspelling(new LanguageUnit({ id: 'Ann', gloss: 'A-N-N' }))).toBe(true);
  expect(getIfLooksLikeFingerspelling(new LanguageUnit({ id: 'Ann' }))).toBe(false);
});

// The same mark can fare differently: "(down)" goes in the first row but stays in the third, where
// only the outer blank and line break are removed.
test.each([
  ['HAUS (hand: flat) #GROSS (down)', 'HAUS GROSS'],
  ['HAUS (gross) ICH: #JA', 'HAUS (gross) ICH: JA'],
  [' #HAUS (down)\n', '#HAUS (down)'],
])('the gloss %j becomes %j', (gloss, cleaned) => {
  expect(cleanGlossText(gloss)).toBe(cleaned);
});

test('small text helpers at their edges', () => {
  expect([upperCaseFirstChar(''), upperCaseFirstChar('ß'), upperCaseFirstChar('äh')]).toEqual(['', 'SS', 'Äh']);
  // A line break is no blank here, so it also shields the space before it, and a text of blanks
  // alone comes back unchanged.
  expect([trimSpacesAndTabs('\t a \t'), trimSpacesAndTabs('a \n'), trimSpacesAndTabs('  ')]).toEqual([
    'a',
    'a \n',
    '  ',
  ]);
  // The dot has to go before "!" and "?" are at the end, so a single pass in argument order would
  // leave "Was?!".
  expect([stripTrailingChars('Was?!.', '?', '!', '.'), stripTrailingChars('?!', '?', '!')]).toEqual(['Was', '']);
  expect([stripTrailingChar('z.B...', '.'), stripTrailingChar('a', '.')]).toEqual(['z.B', 'a']);
  // Matches are taken from the left without overlap, and "$&" is inserted literally, where
  // String.replace would put in the match.
  expect(replaceAll('aaa.$&', 'aa', '$&')).toBe('$&a.$&');
  expect(() => replaceAll('a', '', 'b')).toThrow('replaceAll a  b');
});
