/*
 * Holds each loaded language against German by rendering the same text id in both and comparing
 * plain text. The tests share module state: `settings.language` picks what `trans` returns, and
 * `transObj` keeps languages loaded by earlier tests. Only the language is reset before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { InterfaceLanguage } from '@/core/interfaceLanguages';
import { settings } from '@/core/settings';
import { applyTransOverwrites } from './applyTransOverwrites';
import { buildTransObj, transObj } from './buildTransObj';
import { addLanguage } from './clientTranslations';
import { german } from './german';
import { loadLanguage } from './loadLanguage';
import { plainText } from './plainText';
import type { TextId } from './TextId';
import { trans } from './trans';

// Vitest hoists this above the imports, so the texts see a fixed window size while the rest of the
// module stays real.
vi.mock('@/platform/screen', async (load) => ({
  ...(await load<object>()),
  getWindow: () => ({ width: 390, height: 844 }),
}));

const knownIds = new Set(Object.values(german).flatMap((section) => Object.keys(section)));
const args = ['Xaver', 'Yusuf'];

beforeEach(() => void (settings.language = 'German'));

test.each<[InterfaceLanguage, number]>([
  ['Norwegian', 397],
  ['French', 397],
  ['Italian', 397],
  ['Brazilian', 397],
  ['Russian', 263],
  ['Ukrainian', 263],
  ['NorwegianNN', 167],
  ['British', 16],
])('%s says what German says, with the same placeholders', async (language, least) => {
  await loadLanguage(language);
  const rows = Object.entries(transObj).filter(([, entry]) => entry[language] !== undefined);
  // Without this minimum, a language that failed to load would give no rows and the loop below
  // would pass unnoticed.
  expect(rows.filter(([id]) => knownIds.has(id)).length).toBeGreaterThanOrEqual(least);
  expect(rows.map(([id]) => id).filter((id) => !knownIds.has(id))).toEqual([]);
  for (const [id, entry] of rows) {
    if (!entry.German) continue;
    settings.language = 'German';
    const before = plainText(trans(id as TextId, ...args));
    settings.language = language;
    const text = plainText(trans(id as TextId, ...args));
    // A text that shows only the first argument gives [true, false], and must do so in both
    // languages. The id is included so that a failure names the text.
    expect([id, args.map((arg) => text.includes(arg))]).toEqual([id, args.map((arg) => before.includes(arg))]);
    expect(text).not.toMatch(/undefined| {2}|\[(n|m|x|name|code|sign)\]/);
  }
});

test('English says all that German says, and leaves no placeholder open', () => {
  for (const [id, { German }] of Object.entries(transObj)) {
    if (!German) continue;
    const given = typeof German === 'function' ? args : [];
    settings.language = 'German';
    const before = plainText(trans(id as TextId, ...given));
    expect(before).not.toMatch(/ {2}/);
    settings.language = 'English';
    const text = plainText(trans(id as TextId, ...given));
    expect([id, args.map((arg) => text.includes(arg))]).toEqual([id, args.map((arg) => before.includes(arg))]);
    // Stricter than the test above: any opening bracket fails, not just the listed placeholders.
    expect(text).not.toMatch(/undefined| {2}|\[|Kestrune/);
  }
  // Relies on the loop having left the language at English.
  expect([1, 2].map((n) => trans('[n] days', n))).toEqual(['1 day', '2 days']);
  expect(trans('I accept Terms Of Service and Privacy Policy')).toContainEqual(
    expect.objectContaining({ text: 'Terms of Service', url: expect.stringContaining('terms') }),
  );
});

test('a language may have a text in another section than German has', () => {
  addLanguage('French', { HomePage: { Exit: 'Quitter' } });
  buildTransObj();
  expect(trans('Exit')).toBe('Beenden');
  settings.language = 'French';
  expect(trans('Exit')).toBe('Quitter');
});

test.each<[InterfaceLanguage, string[]]>([
  ['Russian', ['1 день', '2 дня', '5 дней', '11 дней', '21 день', '0 дней']],
  ['Ukrainian', ['1 день', '2 дні', '5 днів', '11 днів', '21 день', '0 днів']],
])('%s counts days by its own rule', async (language, texts) => {
  await loadLanguage(language);
  settings.language = language;
  // The last digit alone doesn't decide: 21 takes the form of 1, but 11 takes that of 5 and 0.
  expect([1, 2, 5, 11, 21, 0].map((n) => trans('[n] days', n))).toEqual(texts);
});

test('what the server has replaced stays, also when a language comes later', async () => {
  // Sent before the language is loaded, so the load must not put its own text over this one.
  applyTransOverwrites({ GiveNamePage: { 'What is your first name?': { PakistaniEnglish: 'Name?' } } });
  applyTransOverwrites({ HomePage: {} });
  await loadLanguage('PakistaniEnglish');
  settings.language = 'PakistaniEnglish';
  expect(trans('What is your first name?')).toBe('Name?');
  // The whole entry must be gone, for all languages: the empty HomePage above leaves none of that
  // section's texts, and the later load must not bring this one back.
  expect(transObj['Someone you know may want to learn sign language too!']).toBeUndefined();
});
