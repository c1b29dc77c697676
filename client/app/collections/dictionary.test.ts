/*
 * Checks the two dictionary lookups against a small made-up vocabulary: getSignForQuery, which
 * settles on one sign or none, and getDictionaryMatchList, which suggests words for a beginning. A
 * few queries also run against the real course content. The last test follows the logging of
 * searches over time, with fake timers in place of real waiting.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { logEventSegment } from '@/analytics/logEventSegment';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import { getDictionaryMatchList } from './getDictionaryMatchList';
import { getSignForQuery } from './getSignForQuery';

// Vitest lifts this above the imports, so the lookups get the mock, whose calls the last test
// reads.
vi.mock('@/analytics/logEventSegment', () => ({ logEventSegment: vi.fn() }));

beforeEach(() => {
  vi.useFakeTimers();
  holdContent({
    ...sampleContent,
    LUs: {
      House: { translation: 'Haus', alsoDeemedCorrect: 'Gebäude', videoId: 'a[1s]' },
      'How are you?': { translation: "Wie geht's?", videoId: 'a[2s]' },
      'Good day.': { translation: 'Guten Tag.', videoId: 'a[3s]' },
      Bank: { translation: 'Bank', videoId: 'a[4s]' },
      Bench: { translation: 'Bank', videoId: 'a[5s]' },
      A: { videoId: 'a[6s]', isLetter: true },
      Heavy: { translation: 'Schwer (Gewicht)', videoId: 'a[8s]' },
      Light: { translation: 'Leicht (Gewicht)', videoId: 'a[9s]' },
      Hidden: { translation: 'Hausboot', videoId: 'a[7s]', useTag: "Don't use" },
    },
  });
});

// "bank" fits both Bank and Bench, and the later entry is expected. A blank at the end ("haus ")
// finds nothing, while blanks in front do no harm. "hausboot" belongs to a unit tagged "Don't
// use", and "constructor" must not hit a property that plain objects inherit.
test.each([
  ['haus', 'House'],
  ['  Haus.', 'House'],
  ['gebäude', 'House'],
  ['Wie geht’s?', 'How are you?'],
  ['guten tag', 'Good day.'],
  ['bank', 'Bench'],
  ['a', 'A'],
  ['haus ', undefined],
  ['hausboot', undefined],
  ['constructor', undefined],
  ['.', undefined],
])('%j means %s', (query, id) => expect(getSignForQuery(query)?.getId()).toBe(id));

test.each([
  ['schwer', 'Difficult'],
  ['schwer (schwierig)', 'Difficult'],
  ['mein name ist', 'My name is'],
  ['i', 'I (letter)'],
])('in the app’s own course, %j means %s', (query, id) => {
  // Replaces the sample vocabulary that beforeEach has just put in.
  holdContent(contentData);
  expect(getSignForQuery(query)?.getId()).toBe(id);
});

// Suggestions are translations, each given once: "ba" yields a single "Bank" for two signs. "gewi"
// shows that a word inside the brackets counts too.
test.each([
  ['h', ['Haus']],
  [' HAU', ['Haus']],
  ['wie gehts', ["Wie geht's?"]],
  ['ba', ['Bank']],
  ['gewi', ['Schwer (Gewicht)', 'Leicht (Gewicht)']],
  ['haust', []],
  ['__proto__', []],
])('%j may become %j', (query, words) => expect(getDictionaryMatchList(query)).toEqual(words));

// The four queries come without any time between them, so only "haus" is logged. Asking for "haus"
// again two seconds later adds no second event.
test('a query counts once the learner stays with it', () => {
  for (const query of ['h', 'ha', 'hau', 'haus']) getSignForQuery(query);
  vi.advanceTimersByTime(2000);
  getSignForQuery('haus');
  vi.advanceTimersByTime(2000);
  expect(vi.mocked(logEventSegment).mock.calls).toEqual([
    ['Searched dictionary', { searchedFor: 'haus', foundResult: true }],
  ]);
});
