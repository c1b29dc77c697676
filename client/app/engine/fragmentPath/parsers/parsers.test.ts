/*
 * Feeds single values to the parsers and compares the params they return or the message they
 * throw. Content is held anew before each test, because several parsers look up units by id; where
 * the wording of a translation or gloss matters, a unit is made by hand instead. Options are
 * shuffled, so the tests sort them, or repeat a call often enough to see the possible places.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getLU } from '@/course/getLU';
import { LanguageUnit } from '@/course/LanguageUnit';
import { everythingContent } from '@/course/testing/everythingContent';
import { holdContent } from '@/course/testing/sampleContent';
import type { StaticTaskParams } from '@/curriculum/contentTypes';
import type { LessonVarObj } from '../LessonVarObj';
import { parseGlossHole } from './parseGlossHole';
import { parseSignSequence } from './parseSignSequence';
import { parseSpell } from './parseSpell';
import { parseTextOptions } from './parseTextOptions';
import {
  parseManyAlternatives,
  parseMatch,
  parsePickFrom2Signs,
  parsePickFrom4Signs,
  parseYesOrNo,
} from './signParsers';

// Tests that hold content of their own replace this one, and the next test starts from it again.
beforeEach(() => void holdContent(everythingContent));

/**
 * All words point to Tea, as the parsers tested with it use only the keys of glossLUs.
 */
const unit = (translation: string, gloss?: string, words: string[] = []) =>
  new LanguageUnit({
    id: 'unit',
    videoId: 'v[1]',
    translation,
    gloss,
    glossLUs: Object.fromEntries(words.map((word) => [word, 'Tea'])),
  });

const tea = unit('Trinkst du Tee?', 'TRINKEN DU TEE?');
/**
 * Sorts within each row but keeps the rows apart, so a change in the number of rows still shows.
 */
const sorted = (rows: string[][] | undefined) => rows?.map((row) => row.toSorted());

// The first case has a space before the question mark, which must be gone in the expected text.
// The second has nothing in front of the hole.
test.each([
  ['TRINKEN DU [TEE|KAFFEE] ?', tea, 'TRINKEN DU []?', ['KAFFEE', 'TEE']],
  ['[TRINKEN|KOCHEN] DU TEE?', tea, '[] DU TEE?', ['KOCHEN', 'TRINKEN']],
  // What doesn't fit into the row is passed over, a later and shorter one isn't.
  ['TRINKEN DU [TEE|KAFFEE|SCHOKOLADE|MILCHKAFFEE|SAFT]?', tea, 'TRINKEN DU []?', ['KAFFEE', 'SCHOKOLADE', 'TEE']],
  [
    'TRINKEN DU [TEE|EINE-SEHR-GROSSE-TASSE-KAFFEE|ZWEI-SEHR-GROSSE-TASSEN]?',
    tea,
    'TRINKEN DU []?',
    ['TEE', 'ZWEI-SEHR-GROSSE-TASSEN'],
  ],
])('gloss hole %s', (value, sentence, glossTextWithHole, options) => {
  const { textOptionRows, ...params } = parseGlossHole(value, sentence);
  expect(params).toMatchObject({ taskType: 'FILL_IN_GLOSS_HOLE', signLu: 'unit', glossTextWithHole });
  expect(sorted(textOptionRows)).toEqual([options]);
});

// The single option leaves no wrong one, so SAFT has to come from glossAlts.
test('a gloss hole without wrong options takes words that could stand there', () => {
  holdContent({ ...everythingContent, glossAlts: [['TEE', 'SAFT']] });
  expect(sorted(parseGlossHole('TRINKEN DU [TEE]?', tea).textOptionRows)).toEqual([['SAFT', 'TEE']]);
});

// The word has 35 letters, as many as LONGEST_ROW allows, so HUT can't fit beside it and comes in
// as the shortest of the others.
test('a gloss hole whose right answer is too long for the row still offers it', () => {
  const word = 'DONAUDAMPFSCHIFFFAHRTSKAPITÄNSMÜTZE';
  const { textOptionRows } = parseGlossHole(`ICH [${word}|HUT]`, unit('Meine Mütze', `ICH ${word}`));
  expect(sorted(textOptionRows)).toEqual([[word, 'HUT']]);
});

// The options with blanks around them get past the check for "[]" and fail only once both sides
// are trimmed. The last case is well formed, but its first option is KAFFEE, so the sentence
// differs from the gloss.
test.each([
  ['[]', 'not a valid glossHole'],
  ['TRINKEN DU TEE?', "Opening '[' not found"],
  ['TRINKEN DU [TEE?', "Closing ']' not found"],
  [']TRINKEN[ DU TEE?', 'comes before opening'],
  ['TRINKEN DU [ ]?', 'No options found'],
  [' [TEE|KAFFEE] ', 'There should be text before'],
  ['TRINKEN DU [KAFFEE|TEE]?', 'correctAnswer !== taskLuGloss\nTRINKEN DU KAFFEE?\nTRINKEN DU TEE?'],
])('gloss hole %s is refused', (value, message) => {
  expect(() => parseGlossHole(value, tea)).toThrow(message);
});

// Each letter of A-N-N-A stands next to a hyphen and becomes a hole. Anna has no hyphen, so it is
// its own pattern, without holes and with an empty answer. In K**fee the holes are at indexes 1
// and 2 of Kaffee, which gives "af"; the third part, "x", is dropped.
test.each([
  [
    'mbe | hard',
    'A-N-N-A',
    { holesString: '*-*-*-*', correctAnswer: 'ANNA', keyStrings: 'mbe', extraParams: { isHardTask: true } },
  ],
  ['mbe', 'Anna', { holesString: 'Anna', correctAnswer: '', keyStrings: 'mbe', extraParams: { isHardTask: false } }],
  ['K**fee | ou | x', 'Kaffee', { holesString: 'K**fee', correctAnswer: 'af', keyStrings: 'ou' }],
])('spell %s for %s', (value, translation, expected) => {
  expect(parseSpell(value, unit(translation))).toMatchObject(expected);
});

// The pattern has 3 characters and the text 6, so holes could no longer be matched to letters by
// index.
test('a spell pattern of another length than the text is refused', () => {
  expect(() => parseSpell('K** | ou', unit('Kaffee'))).toThrow('Kaffee');
});

// Coffee is the unit asked for in each case. An expected text is part of the error message, an
// expected object is part of the params.
test.each<[(value: unknown, taskLu: LanguageUnit) => StaticTaskParams, unknown, Partial<StaticTaskParams> | string]>([
  [parseMatch, 'Tea', { lu1: 'Coffee', lu2: 'Tea' }],
  [parseMatch, 'Coffee', '68a3fd1e07'],
  [parsePickFrom2Signs, 'Tea', { mainLu: 'Coffee', options: expect.arrayContaining(['Coffee', 'Tea']) }],
  [parsePickFrom2Signs, 'Coffee', 'mainLu and value must be different'],
  [parsePickFrom2Signs, ['Tea'], 'value must be a string'],
  [parsePickFrom4Signs, 'Tea', 'value must be an array'],
  [parsePickFrom4Signs, ['Tea', 'Coffee'], 'mainLu should not be in value array'],
  [parseManyAlternatives, [['Tea', 'Coffee'], ['Milk']], { optionRows: [['Tea', 'Coffee'], ['Milk']] }],
  [parseManyAlternatives, 'Tea', 'manyAlternatives must be an array'],
  [parseManyAlternatives, ['Tea'], 'manyAlternatives must be an array of arrays'],
  [parseManyAlternatives, [['Tea']], 'mainLu must be among the alternatives'],
  [parseYesOrNo, 'Tea', { mainLu: 'Coffee', luOfText: 'Tea' }],
  [parseYesOrNo, 'Tee', 'Did not find luOfText Tee'],
])('%o for %j', (parse, value, expected) => {
  // The call is wrapped so that toThrow can catch its error; run directly, it would end the test.
  const run = () => parse(value, getLU('Coffee')!);
  if (typeof expected === 'string') expect(run).toThrow(expected);
  else expect(run()).toMatchObject(expected);
});

// Three wrong signs are written and Coffee is added, which makes four.
test('four signs stand in two rows of two', () => {
  const { optionRows } = parsePickFrom4Signs(['Tea', 'Milk', 'Water'], getLU('Coffee')!);
  expect(optionRows?.map((row) => row.length)).toEqual([2, 2]);
  expect(optionRows?.flat().toSorted()).toEqual(['Coffee', 'Milk', 'Tea', 'Water']);
});

// With an even shuffle, 60 runs miss one of the four places about once in 8 million times.
test('short texts stand in two rows, the right one anywhere, longer ones below each other', () => {
  const getRows = (...texts: string[]) => parseTextOptions(texts, unit('Kaffee trinken')).textOptionRows!;
  const runs = Array.from({ length: 60 }, () => getRows('Saft trinken', 'Tee', 'Milch'));
  expect(new Set(runs.map((rows) => rows.map((row) => row.length).join()))).toEqual(new Set(['2,2']));
  expect(new Set(runs.map((rows) => rows.flat().indexOf('Kaffee trinken'))).size).toBe(4);
  expect(getRows('Tee', 'Milch', 'Wasser trinken.').map((row) => row.length)).toEqual([1, 1, 1, 1]);
});

// Ball and Tor have no translation of their own, yet the first case needs it to equal the id. For
// Dance the right text is "Ball", which is the id of a different unit.
test('texts that are ids of units become pictures, unless the right one names another unit', () => {
  const LUs = { Ball: { videoId: 'v[1]' }, Tor: { videoId: 'v[2]' }, Dance: { videoId: 'v[3]', translation: 'Ball' } };
  holdContent({ ...everythingContent, LUs });
  const typeFor = (id: string) => parseTextOptions('Tor', getLU(id)!).taskType;
  expect(typeFor('Ball')).toBe('SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS');
  expect(typeFor('Dance')).toBe('SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION');
});

/**
 * Of the further words RINK, A-B-C and X are there to be refused: as a part of TRINKEN, as
 * fingerspelling and as a single letter.
 */
const sequenceOf = (gloss: string, words: string[], minLengthHard: number) => {
  const varObj = {
    specifySignSequence_minLengthHard: minLengthHard,
    lessonGlossKeys: new Set(['MILCH', 'X', 'KOCHEN']),
  };
  return parseSignSequence(['TEE', 'RINK', 'A-B-C'], unit('Satz', gloss, words), varObj as LessonVarObj);
};

// ICH is one key but stands twice in the gloss, so it needs two buttons. The length is counted in
// keys: 2 reaches a minimum of 2 and gives two variants, but not one of 3.
test('a sign sequence has all signs as buttons, among words that are surely wrong', () => {
  const variants = sequenceOf('ICH TRINKEN ICH', ['ICH', 'TRINKEN'], 2);
  expect(variants.map(({ textOptionRows }) => textOptionRows?.length)).toEqual([2, 1]);
  expect(variants[0]?.textOptionRows?.flat().toSorted()).toEqual(['ICH', 'ICH', 'KOCHEN', 'MILCH', 'TEE', 'TRINKEN']);
  expect(sequenceOf('ICH TRINKEN', ['ICH', 'TRINKEN'], 3)).toHaveLength(1);
});

// Three signs stay below the minimum of 4, so one row is asked for, and the second comes from
// signs without room. In the other gloss NICHT has no sign, which gives an empty list rather than
// an error.
test('signs that do not fit into one row open another; a gloss that they do not make up is left out', () => {
  const long = ['FRÜHSTÜCKEN', 'MITTAGESSEN', 'ABENDBROT'];
  expect(sequenceOf(long.join(' '), long, 4)[0]?.textOptionRows).toHaveLength(2);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(sequenceOf('ICH NICHT TRINKEN', ['ICH', 'TRINKEN'], 3)).toEqual([]);
});

// The second case shows that "kaffee" counts as correct despite its small letter, so both lists
// end up without a wrong text.
test.each([
  ['no wrong text', () => parseTextOptions([], unit('Kaffee'))],
  ['only right texts', () => parseTextOptions(['Kaffee', 'kaffee'], unit('Kaffee'))],
])('%s makes no task', (_, parse) => expect(parse).toThrow());
