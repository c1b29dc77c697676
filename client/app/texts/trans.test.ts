/*
 * Checks how a source text becomes the text shown: the choice of language, the filling of
 * placeholders, bold parts and links, the hook and the texts sent by the server. The language, the
 * hooks and the translations are state shared by the whole module graph, so the tests put back
 * what they change. The last two tests look at the real translations instead of samples and guard
 * the table as a whole.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { evalsObj } from '@/core/evalsObj';
import type { InterfaceLanguage } from '@/core/interfaceLanguages';
import { settings } from '@/core/settings';
import { applyTransOverwrites } from './applyTransOverwrites';
import { buildTransObj, transObj } from './buildTransObj';
import { clientTranslations, type TextArg } from './clientTranslations';
import { plainText } from './plainText';
import type { TextId } from './TextId';
import { trans } from './trans';
import { transText } from './transText';

// Fixed addresses, so that the test of the links does not depend on an edition.
vi.mock('@/core/getServerRoot', () => ({
  getTermsOfServiceUrl: () => 'https://edition/terms-of-service',
  getPrivacyPolicyUrl: () => 'https://edition/privacy-policy',
}));

beforeEach(() => {
  // A section of its own beside the real ones, with one row for each way in which a text can be
  // lacking.
  clientTranslations.Samples = {
    both: { English: 'English', German: 'Deutsch' },
    'english only': { English: 'English' },
    'own variant': { English: 'English', American: 'American' },
    'emptied variant': { English: 'English', American: '' },
    bokmål: { Norwegian: 'Bokmål' },
    'says nothing': { German: () => undefined },
    '*no value*': {},
  };
  // `trans` reads the built table and not the sections, so the samples count only after this.
  buildTransObj();
});
afterEach(() => {
  settings.language = 'German';
  delete evalsObj.funs.trans;
});

// An id without a row comes back bare, which holds only outside dev mode, where `trans` adds a
// marker. 'constructor' must not find the member that plain objects inherit. An empty American
// text gives way to the English one, and 'says nothing' falls back to its id because its function
// returns undefined.
test.each<[InterfaceLanguage, string, string]>([
  ['German', 'both', 'Deutsch'],
  ['German', 'english only', 'english only'],
  ['German', '*no value*', '*no value*'],
  ['German', 'says nothing', 'says nothing'],
  ['German', 'not in the table', 'not in the table'],
  ['German', 'constructor', 'constructor'],
  ['American', 'own variant', 'American'],
  ['American', 'emptied variant', 'English'],
  ['American', 'bokmål', 'bokmål'],
  ['NorwegianNN', 'bokmål', 'Bokmål'],
  ['Hindi', 'both', 'both'],
])('%s: %s', (language, id, shown) => {
  settings.language = language;
  expect(trans(id as TextId)).toBe(shown);
});

// The values reach the rows as arguments, and a row may do more than insert them: 1 gives 'Tag'
// but 0 gives 'Tage', a missing number of questions becomes 3, an empty word becomes '(word)', and
// the longer of the two words gets a second line break. A row without a placeholder ignores its
// value, as with 4.
test.each<[string, TextArg[], string]>([
  ['Hi [name]!', ['Ada'], 'Hallo Ada!'],
  ['[n] days', [1], '1 Tag'],
  ['[n] days', [0], '0 Tage'],
  [
    'Just X quick questions before we start your first lesson!',
    [2],
    'Nur 2 schnelle Fragen,\nbevor wir deine erste Lektion starten!',
  ],
  [
    'Just X quick questions before we start your first lesson!',
    [],
    'Nur 3 schnelle Fragen,\nbevor wir deine erste Lektion starten!',
  ],
  [
    "You've joined the class [className] with [teacherName]",
    ['Blau', 'Ben'],
    'Du bist dem Kurs Blau mit Ben beigetreten',
  ],
  ['Super impressive!', [4], 'Richtig stark!'],
  ['Invite students', [], 'Schüler*innen einladen'],
  ['[word/sentence] was not found', [''], "'(word)'\n wurde nicht gefunden"],
  ['[word/sentence] was not found', ['Eichhorn'], "'Eichhorn'\n wurde nicht gefunden"],
  ['[word/sentence] was not found', ['Eichhörnchen'], "'Eichhörnchen'\n\n wurde nicht gefunden"],
  [
    "Your sign language lessons won't do themselves 🤷\u200d♀\uFE0F",
    [],
    'Pssst! Dein DGS-Unterricht macht sich nicht von selbst',
  ],
])('%s, %j', (id, args, shown) => expect(transText(id as TextId, ...args)).toBe(shown));

test('text between asterisks is bold', () => {
  expect(trans('Did you know? All of our instructors are native Deaf signers.')).toMatchObject([
    { text: 'Wusstest du? Alle unsere Lehrkräfte\nsind ' },
    { text: 'gehörlose Muttersprachler', fontFamily: 'boldest' },
    { text: '.' },
  ]);
});

test('the terms are links', () => {
  expect(trans('I accept Terms Of Service and Privacy Policy')).toMatchObject([
    'Ich stimme den ',
    { text: 'Nutzungsbedingungen', url: 'https://edition/terms-of-service', underline: true },
    ' und den ',
    { text: 'Privatsphärebestimmungen', url: 'https://edition/privacy-policy' },
    ' zu',
  ]);
});

// The hook receives the finished text. Its empty answer for 'Ja' counts as no answer, so the text
// stays.
test('a hook may say it differently', () => {
  evalsObj.funs.trans = (text) => (plainText(text as string) === 'Deutsch' ? 'Anders' : '');
  expect(trans('both' as TextId)).toBe('Anders');
  expect(trans('Yes')).toBe('Ja');
});

test('an id must be a text, and the language a known one', () => {
  expect(() => trans(7 as unknown as TextId)).toThrow("text !== 'string'\n7");
  settings.language = 'Klingon' as InterfaceLanguage;
  expect(() => trans('Yes')).toThrow('Klingon');
});

test('the server replaces sections as a whole and adds nothing but texts', () => {
  const { HomePage } = clientTranslations;
  // Parsed from a string on purpose: `JSON.parse` makes "__proto__" an ordinary key, whereas in an
  // object literal it would set the prototype.
  const reply = '{"HomePage": {"Start": {"German": "Auf geht’s", "French": 5}, "Signs": null}, "__proto__": {"x": {}}}';
  applyTransOverwrites(JSON.parse(reply));
  // 'Start' has its new text. 'Signs' came as null and 'Topics' was not sent, so both show their
  // ids. 'Yes' belongs to another section and is untouched.
  expect([trans('Start'), trans('Signs'), trans('Topics'), trans('Yes')]).toEqual([
    'Auf geht’s',
    'Signs',
    'Topics',
    'Ja',
  ]);
  expect(Object.getPrototypeOf(clientTranslations)).toBe(Object.prototype);
  // Putting the section back is enough, as the table is rebuilt before the next test.
  clientTranslations.HomePage = HomePage!;
});

test('texts from the server take names and numbers as well', () => {
  const { NonPlaceSpecific } = clientTranslations;
  applyTransOverwrites({ NonPlaceSpecific: { 'Hi [name]!': { German: 'Moin [name]!' }, Yes: { German: '[Ja]' } } });
  // Brackets are filled only when values are passed, so '[Ja]' keeps its own.
  expect([trans('Hi [name]!', 'Ada'), trans('Yes')]).toEqual(['Moin Ada!', '[Ja]']);
  clientTranslations.NonPlaceSpecific = NonPlaceSpecific!;
});

test('every text of the app has its German', () => {
  // The samples are left out, since some of them lack German by design.
  const withoutGerman = Object.keys(transObj).filter((id) => !clientTranslations.Samples![id] && !transObj[id]!.German);
  // A new row without German fails here until it is translated or added to this list.
  expect(withoutGerman).toEqual([
    'Sign in ASL with confidence',
    'Get ready to join the more than *1,000,000 people* who have learned ASL with ASL Kestrune!',
    '[name of dog]',
    '[name of women]',
  ]);
});

test('no text stands in two sections, where one row would hide the other', () => {
  const ids = Object.values(clientTranslations).flatMap(Object.keys);
  // Keeps the second and later places of an id, so the message names the ids that clash.
  expect(ids.filter((id, i) => ids.indexOf(id) !== i)).toEqual([]);
});
