/*
 * Checks what the inspector draws by rendering it to static markup and comparing the bare text;
 * gloss pieces, tag colours and field sorting are checked on their functions directly. Each test
 * starts from the sample content with a silenced console.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { getLU } from '@/course/getLU';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import { ConsoleView } from './ConsoleView';
import { getPlainFields } from './DataPage';
import { getGlossPieces } from './Lu_ConsoleView';
import { tagColorFromText } from './tagColorFromText';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  holdContent(sampleContent);
});

/**
 * Tags turn into spaces, or texts of neighbouring elements would run together. Static markup has
 * no presses or effects, so tests see the first state only.
 */
const draw = (value: unknown, clickToOpen?: boolean) =>
  renderToStaticMarkup(<ConsoleView value={value} clickToOpen={clickToOpen} />)
    .replace(/<[^>]+>/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();

test('what comes up again is written once, signs each time', () => {
  const record: Record<string, unknown> = { name: 'Ada', sign: getLU('Tree'), same: getLU('Tree') };
  // Makes the record hold itself, which has to end in a note and not in endless nesting. The same
  // unit twice is no loop and is written out both times.
  record.self = record;
  expect(draw(record)).toBe('name Ada sign LU Tree same LU Tree self [circular]');
});

test('below the root lists and objects wait for a press', () => {
  expect(draw({ list: [1, 2, 3], none: [], some: new Set('a'), more: { a: null } }, true)).toBe(
    'list 3-item arr (click to open) none Empty arr some 1-item set (click to open) more 1-item obj (click to open)',
  );
});

test('long lists come in pages', () => {
  const shown = draw(Array.from({ length: 100 }, (_, i) => `#${i}`));
  // Counting from 0, the last entry drawn is the 37th of the 100.
  expect(shown.endsWith('#36')).toBe(true);
});

test('the log-in token never shows', () => {
  // Has to be set before drawing, as it is the text to be masked, both as a field and inside a
  // longer string.
  gState.authToken = 'secret-of-ada';
  expect(draw({ authToken: 'secret-of-ada', note: 'sent secret-of-ada' })).toBe('authToken *** note sent ***');
});

test('words of a gloss lead to their signs', () => {
  const pieces = getGlossPieces(getLU('I am happy.')!);
  // The empty piece before the first word is filtered out; the space between the words stays,
  // without a sign.
  expect(pieces.map(({ text, sign }) => [text, sign?.id]).filter(([text]) => text)).toEqual([
    ['ICH', 'I'],
    [' ', undefined],
    ['GLÜCKLICH', 'Happy'],
  ]);
});

// The hash of 'abc' is 96354. The parts 96354, 376 and 1 leave 34, 16 and 1 when divided by 40,
// each added to 215.
test('the same text has the same colour', () => expect(tagColorFromText('abc')).toBe('rgb(249,231,216)'));

test('plain fields by kind', () => {
  const fields = { a: 'x', b: 1, c: true, d: ['y'], e: [], f: {} };
  // The groups are strings, numbers, booleans and a last one that mixes a, b and the filled list;
  // the empty list and object are in none.
  expect(getPlainFields(fields)).toEqual([{ a: 'x' }, { b: 1 }, { c: true }, { a: 'x', b: 1, d: ['y'] }]);
});
