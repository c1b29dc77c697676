/*
 * Tests how a task type is chosen, how its task is built and how wrong options are ranked, mostly
 * on tiny courses made up for one case. The usual path is to hold some units, set the gState
 * fields that stand for the learner's session or lesson, and then call the generator or helper.
 * Results that involve chance are compared sorted, as sets, or with so few candidates or so large
 * a gap in points that chance can't change them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import type { LanguageUnitEntry, LuId, TaskTypeName } from '@/curriculum/contentTypes';
import { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import { chooseTaskType } from './chooseTaskType';
import { considerSwitchOrderOfOptions } from './considerSwitchOrderOfOptions';
import { generateFillInGlossHole } from './generateFillInGlossHole';
import { generateTask } from './generateTask';
import { getAlternatives } from './getAlternatives';
import { getTaskTypeDescriptor } from './getTaskTypeDescriptor';
import { getGlossAlternatives } from './glossAlternatives';
import { replaceGlossWord } from './replaceGlossWord';
import { Task_Options } from './Task_Options';
import { Task_YesOrNo } from './Task_YesOrNo';
import { answerRight } from './testing/answerTask';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  holdContent();
});

/**
 * Looks the unit up at each call, so a test has to hold its content first.
 */
const unit = (id: LuId) => getLU(id)!;
const WORD: TaskTypeName = 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS';

/** These units alone, each with a video of its own. */
function holdUnits(units: Record<LuId, LanguageUnitEntry>, more = {}) {
  // The entry is spread after the made-up video id, so an entry that names its own video keeps it.
  const LUs = Object.fromEntries(Object.entries(units).map(([id, entry]) => [id, { videoId: `v[${id}]`, ...entry }]));
  // The sample's other units, modules and collections are emptied so that they can't turn up as
  // options. What a test passes as more comes last and can fill them again.
  holdContent({ ...sampleContent, LUs, nonSignLUs: {}, modules: {}, collections: {}, ...more });
}

function holdWords(...ids: LuId[]) {
  holdUnits(Object.fromEntries(ids.map((id) => [id, {}])));
}

const answered = (main: LuId, other: LuId) =>
  new Task_YesOrNo({ taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO', mainLu: unit(main), luOfText: unit(other) });

// Only Tree and Car may stand beside House. Home shares a translation but for its capital,
// Building shares the concept, Sex is sensitive with no lesson active, Sign has a use tag, Last
// was just repeated, and the sentence isn't a word.
test('a wrong option is never right, nor out of place', () => {
  holdUnits({
    House: { translation: 'Haus', conceptId: 'House' },
    Home: { translations: ['Heim', 'haus'] },
    Building: { translation: 'Gebäude', conceptId: 'House' },
    Sex: { sensitive: true },
    Sign: { useTag: "Don't use" },
    Last: {},
    'The house is big': { isSentence: true },
    Tree: {},
    Car: {},
  });
  gState.LUsRepeatedDuringSession = [unit('Last')];
  const request = { taskType: WORD, lu: unit('House') };
  expect(
    getAlternatives({ ...request, n: 2 })
      .map(({ id }) => id)
      .sort(),
  ).toEqual(['Car', 'Tree']);
  // The same two candidates can't serve three places, and a short list must not be handed out
  // silently.
  expect(() => getAlternatives({ ...request, n: 3 })).toThrow('Found only 2 alternatives out of 3');
});

const MANY: TaskTypeName = 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS';

/** What stands on the buttons, and whether the right one counts as right. */
function readOptions(taskType: TaskTypeName, id: LuId) {
  const task = generateTask({ languageUnit: unit(id), taskType }) as Task_Options;
  // generateTask can replace a type that fails with a choice of two signs, so the type is checked
  // before the options are read.
  expect(task.taskType).toBe(taskType);
  answerRight(task);
  expect(task.answerIsCorrect()).toBe(true);
  // Sorts a copy, which makes the expectation independent of the shuffled order on the buttons.
  return task.options.map((option) => option.getShownText()).toSorted();
}

// Ice shows the short "Eis" while no other sign goes by that word. Once Frozen water accepts "Eis"
// too, the full text returns, even though Frozen water itself isn't among the options.
test.each([WORD, MANY])('%s: a note stands among words only where it tells two signs apart', (taskType) => {
  const Ice = { translation: 'Eis (zum Essen)', alsoDeemedCorrect: 'Eis', isWord: true };
  const words = { Cheese: { translation: 'Käse' }, Pizza: {}, Rome: { translation: 'Rom' } };
  holdUnits({ Ice, ...words });
  expect(readOptions(taskType, 'Ice')).toEqual(['Eis', 'Käse', 'Pizza', 'Rom']);
  holdUnits({ Ice, ...words, 'Frozen water': { translation: 'Eis (gefroren)', alsoDeemedCorrect: 'Eis' } });
  expect(readOptions(taskType, 'Ice')).toEqual(['Eis (zum Essen)', 'Käse', 'Pizza', 'Rom']);
});

// An answer given as customQuestionAnswer is shown as written, even beside a bare "Eis", which
// would count as correct for the sign.
test.each(['Eis (auf dem See)', 'Eis'])('beside %j a teacher’s answer keeps its note', (wrong) => {
  holdUnits({ Ice: { translation: 'Eis (zum Essen)', alsoDeemedCorrect: 'Eis' } });
  const right = 'Eis (zum Essen)';
  const task = new Task_Options({
    taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
    mainLu: unit('Ice'),
    options: [right, wrong],
    customQuestionAnswer: right,
  });
  expect(task.getOptions().map((option) => option.getShownText())).toEqual([right, wrong]);
});

// There are 27 letters and 30 words, so either kind has plenty of its own to offer before the
// other is needed.
test('among many texts, letters stand beside letters first', () => {
  const letter = { isLetter: true };
  const letters = Object.fromEntries([...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((id) => [id, letter]));
  const words = Object.fromEntries(Array.from({ length: 30 }, (_, i) => [`Wort${i}x`, {}]));
  holdUnits({ ...words, 'Sch (letter)': { ...letter, translation: 'Sch' }, ...letters });
  // The prefix "Wort" tells the kinds apart: the words all start with it and no letter does.
  expect(readOptions(MANY, 'Sch (letter)').filter((text) => text.startsWith('Wort'))).toEqual([]);
  expect(readOptions(MANY, 'Wort1x').filter((text) => !text.startsWith('Wort'))).toEqual([]);
});

test('a sensitive word stands among others only in its own lesson', () => {
  holdUnits(
    { A1: {}, B1: {}, Sex: { sensitive: true } },
    {
      modules: { M: { title: 'M', mustAuthenticate: false, lessonIds: ['L'] } },
      lessons: { L: { lessonType: 'NORMAL_LESSON', luIds: ['A1', 'Sex'] } },
    },
  );
  expect(readOptions(MANY, 'A1')).toEqual(['A1', 'B1']);
  // The content stays the same between the two readings. The active lesson alone lets Sex in,
  // because it teaches that sign.
  gState.activeLesson = getLesson('L')!;
  expect(readOptions(MANY, 'A1')).toEqual(['A1', 'B1', 'Sex']);
});

test('wrong options change: what stood beside the sign comes last', () => {
  holdWords('A1', 'B1', 'C1', 'D1');
  // A1 is the main unit in one task and the other unit in the second, and both must count. D1 is
  // dropped first as the latest, then B1, which leaves C1 for the one place.
  gState.tasksRespondedToInSession = [answered('A1', 'B1'), answered('D1', 'A1')];
  expect(getAlternatives({ taskType: WORD, lu: unit('A1'), n: 1 })).toEqual([unit('C1')]);
});

test('beside a fragment stands a sign that the learner knows but did not see lately', () => {
  // One more than the 40 histories that must be exceeded before the fragment alternative is
  // considered at all.
  const ids = Array.from({ length: 41 }, (_, i) => `W${i}x`);
  holdUnits(Object.fromEntries([...ids, 'New', 'Part'].map((id) => [id, {}])), {
    modules: { M: { title: 'M', mustAuthenticate: false, lessonIds: ['L', 'K'] } },
    lessons: {
      L: { lessonType: 'NORMAL_LESSON', luIds: [['New', 'Part'], 'W0x'] },
      K: { lessonType: 'NORMAL_LESSON', luIds: ['W1x', 'W2x'] },
    },
  });
  gState.activeLesson = getLesson('L')!;
  gState.languageUnitHistoryObjects = ids.map((id, i) => {
    // Ten million minutes bring W7x about 579 points for its pause, while the others get -15 for
    // two minutes. The random share of at most 5 can't close that gap.
    const minutes = i === 7 ? 10_000_000 : 2;
    return new LanguageUnitHistory({ languageUnit: unit(id), shownTaskLast: new Date(Date.now() - minutes * 60_000) });
  });
  const taskType = 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS';
  expect(getAlternatives({ taskType, lu: unit('Part'), n: 1 })).toEqual([unit('W7x')]);
});

// The maker's failure leads to a second try with two signs, for which B1 and C1 are there.
// SPELL_FROM_VIDEO has no maker, so its row also needs isWebBuild to be on: otherwise generateTask
// returns false instead of throwing.
test.each<[TaskTypeName, string]>([
  ['SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS', 'too long for a row of word buttons'],
  ['SPELL_FROM_VIDEO', 'written by hand only'],
  ['SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS', 'not in this sign language'],
])('%s: %s, so two signs to choose from', (taskType) => {
  holdUnits({ A1: { translation: 'Donaudampfschifffahrtsgesellschaft' }, B1: {}, C1: {} });
  const task = generateTask({ languageUnit: unit('A1'), taskType });
  expect(task).toMatchObject({ taskType: 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS', mainLu: unit('A1') });
});

test('a quiz on one sentence goes through all that can be made for it', () => {
  const sentence = unit('Are you happy?');
  const types = Array.from({ length: 12 }, () => {
    const taskType = chooseTaskType(sentence, gState.tasksRespondedToInSession.at(-1)?.getTaskType());
    gState.tasksRespondedToInSession.push({ getTaskType: () => taskType } as never);
    return taskType;
  });
  expect(new Set(types)).toEqual(
    new Set([
      'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE',
      'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS',
      'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS',
    ]),
  );
  // For the first entry types[-1] is undefined, so it never counts as a repeat.
  expect(types.some((type, i) => type === types[i - 1])).toBe(false);
});

test('a type that is the only one comes again and again', () => {
  // At 48 characters the text is over the 27 allowed for four options but within the 64 for two.
  holdUnits({ A1: { translation: 'Ein langer Satz, der für vier Felder zu lang ist' } });
  const taskType = 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS';
  gState.tasksRespondedToInSession = Array.from({ length: 3 }, () => ({ getTaskType: () => taskType }) as never);
  expect(chooseTaskType(unit('A1'), taskType)).toBe(taskType);
});

// The pairs of rows mark the limits from both sides: 64 and 65 characters for two signs, 27 and 28
// for four. A gloss of two words is refused for a hole, one of three is allowed.
test.each<[TaskTypeName, LanguageUnitEntry, boolean]>([
  ['SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS', { translation: 'x'.repeat(64) }, true],
  ['SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS', { translation: 'x'.repeat(65) }, false],
  ['SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS', { translation: 'x'.repeat(27) }, true],
  ['SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS', { translation: 'x'.repeat(28) }, false],
  ['SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE', { gloss: 'ICH DU MÖGEN', addGlossButtons: true }, true],
  ['SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE', { gloss: 'ICH DU MÖGEN' }, false],
  ['SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS', { matchTaskGroup: 'a' }, false],
  ['MATCH_SIGNS_WITH_IMAGES', { matchTaskGroup: 'a' }, true],
  ['FILL_IN_GLOSS_HOLE', { gloss: 'DU B1', glossLUs: { DU: 'B1', B1: 'C1' } }, false],
  ['FILL_IN_GLOSS_HOLE', { gloss: 'DU B1 GUT', glossLUs: { DU: 'B1', B1: 'C1', GUT: 'C1' } }, true],
  ['SPELL_FROM_VIDEO', {}, false],
])('%s for %j: %s', (taskType, entry, isAllowed) => {
  // The glosses in the table point at B1 and C1, so both are held, and glossAlts gives DU another
  // word to stand beside it.
  holdUnits({ A1: entry, B1: {}, C1: {} }, { glossAlts: [['DU', 'ICH']] });
  expect(getTaskTypeDescriptor(taskType)?.getifAllowed(unit('A1'))).toBe(isAllowed);
});

test('the types come in their order, with frequencies that add up to 1', () => {
  const shares = ['FILL_IN_GLOSS_HOLE', WORD, 'SPELL_FROM_VIDEO'].map(
    (name) => getTaskTypeDescriptor(name)?.desiredFrequency,
  );
  // The shares are weights divided by their sum, so a changed weight also changes the 13.2 here.
  // closeTo allows for rounding in the division.
  expect(shares).toEqual([3 / 13.2, 1 / 13.2, 0].map((share) => expect.closeTo(share)));
  // A type with a share of 0 still has a descriptor, whereas this one has none.
  expect(getTaskTypeDescriptor('SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE')).toBeUndefined();
});

// Read as two rows of two, 5+5 over 1+1 becomes 5+1 over 1+5 when the second and fourth texts
// change places. Likewise 1+2 over 3+4 becomes 5 over 5, and rows that are equal already stay.
test.each([
  [
    [5, 5, 1, 1],
    [5, 1, 1, 5],
  ],
  [
    [1, 2, 3, 4],
    [1, 4, 3, 2],
  ],
  [
    [2, 1, 1, 2],
    [2, 1, 1, 2],
  ],
])('four texts of %j characters stand as %j', (lengths, balanced) => {
  const texts = lengths.map((length) => 'x'.repeat(length));
  // Reorders the array it is given, which is why texts is read again below.
  considerSwitchOrderOfOptions(texts);
  expect(texts.map((text) => text.length)).toEqual(balanced);
});

// A whole word goes before the same letters inside another, so NICHT stays intact. Without a whole
// word, a part such as SCHUH is replaced. The last row makes sure that $ signs in the replacement
// are taken literally, not as patterns of String.replace.
test.each([
  ['NICHT ICH', 'ICH', '[]', 'NICHT []'],
  ['DU GUT?', 'GUT', '[]', 'DU []?'],
  ['HANDSCHUH ROT', 'SCHUH', '[]', 'HAND[] ROT'],
  ['ICH GUT', 'GUT', '$&$1', 'ICH $&$1'],
])('%s without %s', (gloss, word, replacement, result) => {
  expect(replaceGlossWord(gloss, word, replacement)).toBe(result);
});

test('words for a hole are taken as far as they fit', () => {
  holdContent({ ...sampleContent, glossAlts: [['ICH', 'SIEBENX', 'VIER', 'ACHTACHT']] });
  // The letters alone would be 7 + 4 + 8 = 19 and fit into 22, so a word must count for more than
  // its letters.
  expect(getGlossAlternatives('ICH', 22)).toEqual(['SIEBENX', 'VIER']);
});

test('a sign is missing in its sentences in turn', () => {
  // The second word differs in each sentence but points to the same unit, B1.
  const sentence = (word: string) => ({ gloss: `ICH ${word} MÖGEN`, glossLUs: { ICH: 'I', [word]: 'B1' } });
  holdUnits(
    { I: {}, B1: {}, S1: sentence('B1'), S2: sentence('C1'), S3: sentence('D1') },
    { glossAlts: [['ICH', 'DU']] },
  );
  const sentences = Array.from({ length: 6 }, () => generateFillInGlossHole(unit('I')).getSignLu()!.id);
  expect(new Set(sentences.slice(0, 3)).size).toBe(3);
  // By the fourth call all three sentences are used. The two latest are struck, so the first one
  // returns, and the round repeats in the same order.
  expect(sentences.slice(3)).toEqual(sentences.slice(0, 3));
});
