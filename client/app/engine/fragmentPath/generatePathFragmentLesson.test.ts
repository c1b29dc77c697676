/*
 * Tests path generation at three depths: the bare order of entries, whole runs of
 * generatePathFragmentLesson, and the wish filter by itself. Content is held in memory by
 * holdContent, either one made-up lesson from holdLesson or the broader everythingContent. Chance
 * is replaced by a seeded sequence that starts anew for each test, so tests that loop over many
 * runs see varied lessons and still repeat exactly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { editionConfig } from '@/core/editionConfig';
import { getServerRoot } from '@/core/getServerRoot';
import { settings } from '@/core/settings';
import { getLesson } from '@/course/getLesson';
import { everythingContent } from '@/course/testing/everythingContent';
import { holdContent } from '@/course/testing/sampleContent';
import type { ContentData, LessonEntry, LuId } from '@/curriculum/contentTypes';
import { languageUnitTable } from '@/curriculum/languageUnitTable';
import { generateLessonPath_normalLesson } from '../generateLessonPath_normalLesson';
import { createLessonVarObj } from './createLessonVarObj';
import { filterNotTo0WithFunArr } from './filterNotTo0WithFunArr';
import { generatePathFragmentLesson } from './generatePathFragmentLesson';
import { initEntryArr } from './initEntryArr';
import { initLuStuffArr } from './initLuStuffArr';

const words = Object.keys(languageUnitTable).filter((id) => !languageUnitTable[id]!.gloss);

/** A lesson of that many words, each with a fragment. */
function holdLesson(wordCount: number, entry: Partial<LessonEntry> = {}, LUs: ContentData['LUs'] = languageUnitTable) {
  // Each word is paired with a later one, so the table must have twice wordCount words: for 3,
  // words 0 to 2 get words 3 to 5. With 0 the list is empty, and the caller passes luIds in entry,
  // which overrides it.
  const luIds = words.slice(0, wordCount).map((id, i): LuId[] => [id, words[wordCount + i]!]);
  const lesson = { lessonType: 'NORMAL_LESSON', luIds, handcraftedStuff: {}, ...entry } as LessonEntry;
  holdContent({
    ...everythingContent,
    LUs,
    collections: {},
    modules: { M: { title: 'M', iconFilenamePredix: 'hi', mustAuthenticate: false, lessonIds: ['NORMAL_Parts'] } },
    lessons: { NORMAL_Parts: lesson },
  });
  return getLesson('NORMAL_Parts')!;
}

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // Restarted per test, so that a result does not depend on which tests ran before.
  let seed = 1;
  vi.spyOn(Math, 'random').mockImplementation(() => {
    // The modulus is prime and the seed starts at 1, so it never becomes 0 and the quotient stays
    // strictly between 0 and 1, as callers of Math.random expect. The product stays below 2^46,
    // which a number holds exactly.
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  });
});

test.each([
  ['three words', 3, {}, 'II?I?????????????'],
  ['twelve words', 12, {}, 'II?I??I??IIIIIIII???????'],
  ['a repetition', 12, { isRepLesson: true }, '?????????????????'],
  ['a word that is listed twice', 0, { luIds: [words[0]!, words[0]!, words[1]!] }, 'II???????????????'],
])('%s: where signs are introduced, and where asked for', (_, wordCount, entry, places) => {
  const varObj = createLessonVarObj(holdLesson(wordCount, entry));
  // Runs just the steps that decide the order, in the sequence that generatePathFragmentLesson
  // uses. No tasks are built here.
  initLuStuffArr(varObj);
  initEntryArr(varObj);
  expect(varObj.entryArr.map(({ isInstruction }) => (isInstruction ? 'I' : '?')).join('')).toBe(places);
});

test('a sentence that comes before its signs waits for them', () => {
  const [first, second, third] = words as [LuId, LuId, LuId];
  // S1 needs the first and second sign, S2 the second and third, yet both are listed ahead of all
  // three.
  const sentence = (glossLUs: Record<string, LuId>) => ({ videoId: 'v[1]', gloss: 'A B', glossLUs, isSentence: true });
  const lesson = holdLesson(0, { luIds: ['S1', 'S2', first, second, third] }, {
    ...languageUnitTable,
    S1: sentence({ A: first, B: second }),
    S2: sentence({ A: second, B: third }),
  } as ContentData['LUs']);
  const varObj = createLessonVarObj(lesson);
  initLuStuffArr(varObj);
  initEntryArr(varObj);
  const introduced = new Set<string>();
  for (const { isInstruction, learnLu, taskLuStuff } of varObj.entryArr) {
    if (isInstruction) introduced.add(learnLu.id);
    else expect([...taskLuStuff!.prereqLUs].every((unit) => introduced.has(unit.id))).toBe(true);
  }
  // Two sentences and three signs. Without this count, the loop would also pass if a unit had been
  // dropped.
  expect(introduced.size).toBe(5);
});

const wordTasks = { match: ['Milk', 'Tea'], yesOrNo: 'Milk' };

/**
 * Lessons whose hard tasks sit in awkward places: at the start, or on a single unit. They check
 * that the end still gets two hard ones.
 */
const unevenLessons: Record<string, LessonEntry> = {
  'The first words have hard tasks only, the last one just a task in place of others': {
    lessonType: 'NORMAL_LESSON',
    luIds: [['Coffee'], 'Bread', 'Cup', 'Plate', 'Spoon'],
    handcraftedStuff: {
      Coffee: { pickFrom4Signs: ['Tea', 'Milk', 'Cup'] },
      Bread: { pickFrom4Signs: ['Tea', 'Milk', 'Cup'] },
      Cup: wordTasks,
      Plate: wordTasks,
      Spoon: { replacementTask: { MATCH_SIGNS_WITH_IMAGES: { lu1: 'Spoon', lu2: 'Cup' } } },
    },
  },
  'Only the sentence has a hard task': {
    lessonType: 'NORMAL_LESSON',
    luIds: ['Coffee', 'Drink', ['I drink coffee every day.', 'Drink', 'Coffee'], 'Cup'],
    handcraftedStuff: {
      Coffee: wordTasks,
      Drink: { textOption: 'Essen', yesOrNo: 'Eat' },
      'I drink coffee every day.': { signSequence: [], textOption: 'Ich koche' },
      Cup: wordTasks,
    },
  },
};

test.each(['NORMAL_My_coffee', 'NORMAL_Repetition', ...Object.keys(unevenLessons)])(
  'whatever chance decides, each unit is asked for, none too early, nothing twice, and the end is hard: %s',
  (id) => {
    const { lessons, modules } = everythingContent;
    const more = { title: 'More', mustAuthenticate: false, lessonIds: Object.keys(unevenLessons) };
    holdContent({
      ...everythingContent,
      lessons: { ...lessons, ...unevenLessons },
      modules: { ...modules, More: more },
    });
    // The seeded sequence runs on from one round to the next, so these are 40 different draws, and
    // the same 40 each time the test runs.
    for (let run = 0; run < 40; run++) {
      const { mainFlow, taskArrLast2Hard, lusAny } = generatePathFragmentLesson(getLesson(id)!);
      const tasks = mainFlow.filter((element) => element.objectType === 'Task');
      // Hashes must be unique within the main flow and within the hard ending, each by itself. The
      // two are not compared with each other.
      for (const part of [tasks, taskArrLast2Hard]) {
        expect(new Set(part.map((task) => task.getHash())).size).toBe(part.length);
      }
      expect(taskArrLast2Hard).toHaveLength(2);

      const asked = new Set<LuId>();
      // Walks the main flow first and the hard ending after it. Once a unit has been asked for, an
      // introduction of it fails the test.
      for (const task of [...tasks, ...taskArrLast2Hard]) {
        const { id: luId } = task.getMainLu();
        if (task.extraParams.isInstructionTask) expect(asked).not.toContain(luId);
        else asked.add(luId);
      }
      // Compares the ids that were left out with an empty list, so that a failure names them.
      expect([...lusAny].map((unit) => unit.id).filter((luId) => !asked.has(luId))).toEqual([]);
    }
  },
);

test('whatever chance decides, a sign is introduced before it is asked for', () => {
  holdContent(everythingContent);
  for (let run = 0; run < 40; run++) {
    const { entryArr } = generatePathFragmentLesson(getLesson('NORMAL_My_coffee')!);
    const asked = new Set<string>();
    // Looks at the entries, where the test above looks at the finished tasks. An entry without
    // taskLu counts as asking for its learnLu.
    for (const { isInstruction, learnLu, taskLu } of entryArr) {
      if (isInstruction) expect(asked).not.toContain(learnLu.id);
      else asked.add((taskLu ?? learnLu).id);
    }
    // Keeps the test from passing on a path that asks for next to nothing.
    expect(asked.size).toBeGreaterThan(2);
  }
});

test.each([
  ['the developers’ server lists', true, [['Do you drink tea?', '👴 DU TEE ESSEN\n 🆕 DU TEE TRINKEN']]],
  ['learners’ servers don’t look for', false, []],
])('%s holes in a gloss that has changed since', (_, isTheirs, listed) => {
  const { devServerRoot } = editionConfig;
  // The lookup runs in dev mode or on the developers' server. Only the second is switched here, so
  // the empty case also needs isDevMode to be false under test.
  editionConfig.devServerRoot = isTheirs ? getServerRoot() : 'https://next.palvido.example';
  // The expected old line is this hole filled with its first choice: DU [TEE|MILCH] ESSEN becomes
  // DU TEE ESSEN. The unit's present gloss ends in TRINKEN, hence the mismatch.
  const values = { 'Do you drink tea?': { glossHole: 'DU [TEE|MILCH] ESSEN', textOption: 'Trinkst du Milch?' } };
  const lesson = holdLesson(0, { luIds: ['Do you drink tea?'], isRepLesson: true, handcraftedStuff: values });
  const { luId_glossMismatch } = generatePathFragmentLesson(lesson);
  // Put back before the assertion, so that a failed one doesn't leave the changed root to later
  // tests.
  editionConfig.devServerRoot = devServerRoot;
  expect([...luId_glossMismatch]).toEqual(listed);
});

test('a link can’t ask for a lesson without an end', () => {
  const { lessonLengthTarget } = settings;
  settings.lessonLengthTarget = 1_000_000;
  holdContent(everythingContent);
  const { entryArr } = generatePathFragmentLesson(getLesson('NORMAL_Repetition')!);
  settings.lessonLengthTarget = lessonLengthTarget;
  // The target of a million is cut to 200 entries.
  expect(entryArr).toHaveLength(200);
});

test('a lesson for which nobody wrote tasks can be taken all the same', () => {
  const lesson = holdLesson(3, { handcraftedStuff: undefined });
  // Goes through the general entry point, because generatePathFragmentLesson throws when no unit
  // has a static task.
  generateLessonPath_normalLesson(lesson);
  expect(lesson.getFlowState()?.getFlow().length).toBeGreaterThan(5);
});

// In the first case n === 1 leaves one item, which ends the loop before n < 3 is tried. In the
// second, n > 3 leaves none, so all three go on and n < 3 makes it 1, 2.
test.each([
  [
    'one would be left: all stay, and later wishes go unheard',
    [1, 2, 3],
    [(n: number) => n === 1, (n: number) => n < 3],
    [1, 2, 3],
  ],
  ['none would be left: the next wish counts', [1, 2, 3], [(n: number) => n > 3, (n: number) => n < 3], [1, 2]],
  ['one after another', [1, 2, 3, 4], [(n: number) => n < 4, (n: number) => n > 1], [2, 3]],
])('wishes: %s', (_, items, tests, kept) => {
  expect(filterNotTo0WithFunArr(items, ...tests.map((keep): [string, typeof keep] => ['', keep])).arr).toEqual(kept);
});
