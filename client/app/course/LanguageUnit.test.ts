/*
 * Checks how a unit derives its shown text, gloss, word buttons and kind from a content entry, and
 * which entries the constructor refuses. Units are built through one helper that supplies an id,
 * so an entry states only the fields under test. The gloss depends on the shared settings, which a
 * hook puts back after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { settings } from '@/core/settings';
import type { LanguageUnitEntry, UseTag } from '@/curriculum/contentTypes';
import { LanguageUnit } from './LanguageUnit';

/**
 * The entry is spread last, so its own id wins; the refused empty id below relies on that.
 */
const unit = (entry: LanguageUnitEntry) => new LanguageUnit({ id: 'Id', ...entry });

afterEach(() => {
  settings.language = 'German';
});

// The period goes after "da" but stays in "Z. B." and after a question mark.
test.each<[LanguageUnitEntry, string]>([
  [{}, 'Id'],
  [{ translation: ' ich bin da.\t' }, 'Ich bin da'],
  [{ translation: 'z. B.' }, 'Z. B.'],
  [{ translation: 'Was?.' }, 'Was?.'],
])('%j is shown as %s', (entry, shown) => {
  expect(unit(entry).getTranslation()).toBe(shown);
});

test('the gloss is the own one, by video if need be, else the translation in capitals', () => {
  // toUpperCase turns ß into SS, so a gloss can be longer than its translation.
  expect(unit({ translation: 'Straße' }).getGloss()).toBe('STRASSE');
  expect(unit({ translation: 'Straße' }).hasCustomGloss()).toBe(false);
  const byVideo = unit({ videoIds: ['a', 'b'], gloss: { a: 'EINS', b: 'ZWEI' } });
  expect([byVideo.getGloss(), byVideo.getGloss('b')]).toEqual(['EINS', 'ZWEI']);
  settings.language = 'Russian';
  expect(byVideo.getGloss()).toBeNull();
});

test('word buttons come from the gloss, without its marks', () => {
  const approved = unit({ gloss: 'DU WOHNEN, WO?!', addGlossButtons: true });
  expect(approved.getGlossButtonTexts()).toEqual(['DU', 'WOHNEN', 'WO']);
  // DU, WOHNEN and WO have 2 + 6 + 2 characters, and each of the three buttons adds 4.
  expect(approved.getGlossButtonTextsLength()).toBe(10 + 3 * 4);
  expect(approved.getIfGlossButtonsManuallyApproved()).toBe(true);
  expect(unit({ gloss: 'DU WO?' }).getGlossButtonTexts()).toEqual(['DU', 'WO?']);
});

// "A B C" has its two blanks but only 5 characters, so it is no sentence, while "DU HEUTE GUT" has
// 12. With glossLUs one blank is enough.
test.each<[string, LanguageUnitEntry, boolean, boolean]>([
  ['one word', { translation: 'Haus' }, false, true],
  ['two words', { translation: 'Guten Tag' }, false, true],
  ['three words', { translation: 'Wie geht es' }, false, false],
  ['a spelt name', { translation: 'A-N-N-A' }, false, false],
  ['a short gloss', { translation: 'Wie geht es', gloss: 'A B C' }, false, false],
  ['a long gloss', { translation: 'Wie geht es', gloss: 'DU HEUTE GUT' }, true, false],
  ['two words with units', { translation: 'Wie geht es', gloss: 'DU GUT', glossLUs: { DU: 'You' } }, true, false],
  ["the entry's word", { translation: 'Wie geht es', gloss: 'DU HEUTE GUT', isWord: true }, false, true],
])('%s: sentence or word', (_, entry, isSentence, isWord) => {
  const asked = unit(entry);
  expect([asked.getIfSentence(), asked.getIfWord()]).toEqual([isSentence, isWord]);
});

test('signs of more than 35 characters together take two rows of buttons', () => {
  const sentence = unit({});
  sentence.specifySignSequence([unit({ translation: 'a'.repeat(20) }), unit({ translation: 'b'.repeat(15) })]);
  expect(sentence.splitWordButtonsInTwoRows()).toBe(false);
  // 20 + 15 is exactly 35 and still fits; one more character makes 36. The sum is taken anew at
  // each call, so the push counts.
  sentence.signSequence!.push(unit({ translation: 'c' }));
  expect(sentence.splitWordButtonsInTwoRows()).toBe(true);
});

test('further right answers leave out the text that is shown', () => {
  const friend = unit({ translation: 'freund', alsoDeemedCorrect: ['Freund', 'freund', 'Kumpel'] });
  expect(friend.getAlsoDeemedCorrect()).toEqual(['freund', 'Kumpel']);
  expect(friend.getAllAnswersDeemedCorrect()).toEqual(['freund', 'freund', 'Kumpel']);
});

// A tag table by video, even an empty one, replaces the general tag.
test.each<[LanguageUnitEntry, boolean]>([
  [{}, false],
  [{ useTag: 'Make primary' }, false],
  [{ useTag: "Don't use" }, true],
  [{ useTag: "Don't use", useTagByVideoId: {} }, false],
  [{ useTagByVideoId: { v: 'Exclude from dictionary+tasks' } }, true],
  [{ missingVideos: ['v'] }, true],
  [{ translation: 'CL: Auto fährt' }, true],
  [{ useTag: 'new tag' as UseTag }, false],
])('%j is left out of the dictionary: %s', (entry, isLeftOut) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(unit({ videoId: 'v', ...entry }).getIfToAvoidInDictionary()).toBe(isLeftOut);
});

test.each<[LanguageUnitEntry, string]>([
  [{ id: '' }, '1abe43173e'],
  [{ translation: 'a', translations: ['b'] }, 'cc410f9d0d'],
  [{ videoId: 'a', videoIds: ['b'] }, '3b6a281fb9, a'],
  [{ avoid: 7 as never }, 'f566022ce2, 7, Id'],
])('%j is refused', (entry, message) => {
  expect(() => unit(entry)).toThrow(message);
});
