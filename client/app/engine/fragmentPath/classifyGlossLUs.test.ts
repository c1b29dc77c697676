/*
 * Checks which signs are found in a sentence's gloss and into which coverage sets the sentence is
 * sorted. Each case goes through `classify`, which installs a small course of three lessons, runs
 * the real function on the middle one and returns the sentence with the names of the sets that
 * hold it. The expectations compare those names and the keys of the signs found.
 */
import { expect, test } from 'vitest';
import { gState } from '@/core/gState';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import type { LanguageUnitEntry, LuId } from '@/curriculum/contentTypes';
import { classifyGlossLUs } from './classifyGlossLUs';
import type { LessonVarObj } from './LessonVarObj';

/**
 * The order counts: `foundIn` lists the names in this order, and one test below reads its second
 * place.
 */
const coverageSets = [
  ...(['lusWith_glossLUsCoverTheGloss', 'lusWith_glossLUsDontCoverTheGloss'] as const),
  ...(['sentenceLUs_glossOverlapsFound', 'sentenceLUs_noCustomGloss', 'sentenceLUs_noGlossLUsFound'] as const),
  ...(['lusWith_someGlossAlernativesCoverage', 'lusWith_fullGlossAlernativesCoverage'] as const),
  'sentenceLUs_noGlossAlernativesCoverage' as const,
];

/** The sentence is taught in the second of three lessons, with a sign of its own. */
function classify(sentence: Omit<LanguageUnitEntry, 'videoId'>, glossAlts?: string[][]) {
  // Signs are matched by their glosses, which here are the ids in capitals. The letter A must
  // never be found, though KAFFEE contains it.
  const signs = ['Ich', 'Trinken', 'Kaffee', 'Kaffeetasse', 'A', 'Gern', 'Morgen'];
  const LUs: Record<LuId, LanguageUnitEntry> = {
    ...Object.fromEntries(signs.map((id, i) => [id, { videoId: `v[${i}]`, isLetter: id === 'A' }])),
    S: { isSentence: true, ...sentence, videoId: 's[1]' },
  };
  // Morgen is taught only after the sentence, so it must not be found. Ich comes up again later,
  // which must not hide its earlier lesson.
  const luIds = {
    Before: ['Ich', 'Trinken', 'Kaffee', 'Kaffeetasse'],
    Now: ['A', 'Gern', 'S'],
    Later: ['Morgen', 'Ich'],
  };
  holdContent({
    ...sampleContent,
    LUs,
    nonSignLUs: {},
    collections: {},
    glossAlts,
    modules: { M: { title: 'M', mustAuthenticate: false, lessonIds: Object.keys(luIds) } },
    lessons: Object.fromEntries(
      Object.entries(luIds).map(([id, ids]) => [id, { lessonType: 'NORMAL_LESSON', luIds: ids }]),
    ),
  });
  const lesson = getLesson('Now')!;
  const unit = getLU('S')!;
  // Only the sets, the lesson and its units are filled in, hence the cast. If the classification
  // starts to read another field, it has to be added here.
  const sets = Object.fromEntries(coverageSets.map((name) => [name, new Set()]));
  const varObj = { ...sets, lesson, lusAny: new Set(lesson.getLearnLUs()) } as unknown as LessonVarObj;
  classifyGlossLUs({ lesson, luSentences: new Set([unit]), varObj });
  return { unit, foundIn: coverageSets.filter((name) => varObj[name].has(unit)) };
}

const signsOf = ({ unit }: ReturnType<typeof classify>) => Object.keys(unit.getGlossLUs() ?? {});

// The signs are expected in teaching order, not gloss order: GERN comes last because its lesson is
// the second. In MORGEN ICH TRINKEN the word MORGEN is left over, so the signs don't cover the
// gloss.
test.each([
  [
    'made of signs taught before or with it',
    'ICH KAFFEE GERN TRINKEN',
    ['ICH', 'TRINKEN', 'KAFFEE', 'GERN'],
    ['lusWith_glossLUsCoverTheGloss'],
  ],
  [
    'with a sign that comes later',
    'MORGEN ICH TRINKEN',
    ['ICH', 'TRINKEN'],
    ['lusWith_glossLUsDontCoverTheGloss', 'sentenceLUs_noGlossAlernativesCoverage'],
  ],
  [
    'where one sign contains another',
    'ICH KAFFEETASSE',
    ['ICH', 'KAFFEE', 'KAFFEETASSE'],
    ['sentenceLUs_glossOverlapsFound'],
  ],
  ['of unknown signs', 'WO WOHNEN DU', [], ['sentenceLUs_noGlossLUsFound']],
  ['without a gloss', undefined, [], ['sentenceLUs_noCustomGloss']],
])('a sentence %s', (_, gloss, signs, foundIn) => {
  const result = classify({ gloss });
  expect(signsOf(result)).toEqual(signs);
  expect(result.foundIn).toEqual(foundIn);
});

test('overlapping signs are noted on the sentence', () => {
  expect(classify({ gloss: 'ICH KAFFEETASSE' }).unit.glossButtonOverlaps).toEqual(['KAFFEE', 'KAFFEETASSE']);
});

// The signs are given here, so no search takes place. ICH is also part of NICHT, yet the two
// together must still cover the gloss.
test('a word inside another sign is taken out where it stands alone', () => {
  const glossLUs = { ICH: 'Ich', NICHT: 'Gern' };
  expect(classify({ gloss: 'NICHT ICH', glossLUs }).foundIn).toEqual(['lusWith_glossLUsCoverTheGloss']);
});

// The signs found are ICH and TRINKEN. Alternatives for both make full coverage, for one of them
// some, and for none the last set.
test.each([
  [[['ICH', 'DU'], ['TRINKEN']], 'lusWith_fullGlossAlernativesCoverage'],
  [[['ICH', 'DU']], 'lusWith_someGlossAlernativesCoverage'],
  [undefined, 'sentenceLUs_noGlossAlernativesCoverage'],
])('alternatives %j', (glossAlts, expected) => {
  // The first place is taken by the set for glosses that aren't covered, since MORGEN is left over
  // in each case.
  expect(classify({ gloss: 'MORGEN ICH TRINKEN' }, glossAlts).foundIn[1]).toBe(expected);
});

// KAFFEE is still found because it is only a part of the gloss; the equal one goes to the lesson's
// content errors.
test('a sign with the gloss of a whole sentence is left out and noted, and the lesson goes on', () => {
  expect(signsOf(classify({ gloss: 'KAFFEETASSE' }))).toEqual(['KAFFEE']);
  expect(gState.contentErrorsByLessonId.Now?.[0]).toContain('Kaffeetasse');
});
