/*
 * Checks tasks from the outside: each is built from a content record, answered by taps and
 * submitted, and then its verdict, its looks and its stored answer are compared. Sample content
 * and a fixed time are set up before each test, so tests may replace the content. The expected
 * hashes and stored fields are written out in full, because records that were saved before must
 * still match them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { ensureObjectClass } from '@/course/ensureObjectClass';
import { generateStaticTask } from '@/course/generateStaticTask';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import type { StaticTaskParams } from '@/curriculum/contentTypes';
import { hashToChars } from './hashToChars';
import type { Task } from './Task';
import type { Task_Match } from './Task_Match';
import type { Task_Options } from './Task_Options';
import type { Task_Spell } from './Task_Spell';
import { TaskResponse } from './TaskResponse';
import { answerRight, answerWrong } from './testing/answerTask';
import './taskTypeDescriptors';

/**
 * The milliseconds aren't zero, so a time that lost them on its way to the store and back would be
 * noticed.
 */
const NOW = new Date('2026-03-04T05:06:07.089Z');

// Stored answers carry their time, which is only predictable while the clock stands still. Vitest
// runs the returned function after each test, and real time goes on.
beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  holdContent();
  return () => vi.useRealTimers();
});

/**
 * Every record is built as part of this one lesson of the sample content.
 */
const make = (params: StaticTaskParams) => generateStaticTask(params, getLesson('STATICS_Hello')!);

/**
 * The reset at the start lets one task be answered several times. The way through JSON leaves what
 * a store would hold: dates are ISO strings, and fields that are undefined are gone.
 */
function respond(task: Task, answer: (task: Task) => void) {
  task.reset();
  answer(task);
  task.submitAnswer();
  return JSON.parse(JSON.stringify(task.getTaskResponse()));
}

/**
 * With `au` in its holes the word is `Haus`. The keys are the letters of the answer and of
 * `keyStrings` together, hence `aeiou` in the hash below.
 */
const spelling = { holesString: 'H**s', correctAnswer: 'au', keyStrings: 'eio' };

// Each row has a record, the text that its hash is made from, and the fields that a right and a
// wrong answer add. In the hash texts the options are sorted, so their order on the screen doesn't
// matter: `Haus`, `Ball` in two rows gives `2BallHaus`. A record without rows has the word
// `undefined` in the place of their number, and that has to stay, as the hash would change without
// it.
test.each<[StaticTaskParams, hash: string, right: object, wrong: object]>([
  [
    { taskType: 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS', mainLu: 'House', options: ['House', 'Book'] },
    'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONSHouseundefinedBuchHaus',
    { luIdOfAnswer: 'House' },
    { luIdOfAnswer: 'Book', luIdOfOtherLuWhereLackOfRecallWasShown: 'Book' },
  ],
  [
    { taskType: 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS', mainLu: 'House', textOptionRows: [['Haus'], ['Ball']] },
    'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONSHouse2BallHaus',
    { stringAnswer: 'Haus' },
    { stringAnswer: 'Ball' },
  ],
  [
    {
      taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
      lu1: 'You',
      lu2: 'I',
      customHeader: 'Was ist anders?',
      textOptionRows: [['Richtung', 'Form']],
      customQuestionAnswer: 'Richtung',
    },
    'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTIONRichtungIYouWas ist anders?1FormRichtung',
    { mainLuId: 'You', stringAnswer: 'Richtung' },
    { mainLuId: 'You', stringAnswer: 'Form' },
  ],
  [
    {
      taskType: 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS',
      mainLu: 'House',
      textOptionRows: [['A'], ['B'], ['C']],
      customQuestionAnswer: ['C', 'A'],
    },
    'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONSC,AHouse3ABC',
    { stringArrAnswer: ['A', 'C'] },
    { stringArrAnswer: ['B'] },
  ],
  [
    {
      taskType: 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE',
      mainLu: 'Are you happy?',
      textOptionRows: [['GLÜCKLICH', 'ICH', 'DU']],
    },
    'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCEAre you happy?1DUGLÜCKLICHICH',
    { mainLuId: 'Are you happy?', stringAnswer: 'DU GLÜCKLICH' },
    { mainLuId: 'Are you happy?', stringAnswer: 'ICH' },
  ],
  [
    {
      taskType: 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE',
      mainLu: 'Are you happy?',
      textOptions: ['GLÜCKLICH', 'DU', 'JA'],
    },
    'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCEAre you happy?undefined',
    { mainLuId: 'Are you happy?', stringAnswer: 'DU GLÜCKLICH' },
    { mainLuId: 'Are you happy?', stringAnswer: 'JA' },
  ],
  [
    { taskType: 'MATCH_SIGNS_WITH_IMAGES', lu1: 'House', lu2: 'Book' },
    'MATCH_SIGNS_WITH_IMAGESBookHouse',
    {},
    { luIdOfOtherLuWhereLackOfRecallWasShown: 'Book' },
  ],
  [
    {
      taskType: 'FILL_IN_GLOSS_HOLE',
      mainLu: 'House',
      signLu: 'I am happy.',
      glossTextWithHole: 'ICH []',
      correctOption: 'GLÜCKLICH',
      textOptionRows: [['DU', 'GLÜCKLICH']],
    },
    'FILL_IN_GLOSS_HOLEI am happy.ICH []',
    {},
    {},
  ],
  [
    { taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO', mainLu: 'House', luOfText: 'Book' },
    'SEE_TRANSLATION_ANSWER_YES_OR_NOHouseBook',
    { answerWasNo: true },
    { answerWasYes: true, luIdOfOtherLuWhereLackOfRecallWasShown: 'Book' },
  ],
  [{ taskType: 'SPELL_FROM_VIDEO', mainLu: 'House', ...spelling }, 'SPELL_FROM_VIDEOHouseundefinedaeiou', {}, {}],
])('$taskType: what is stored', (params, hashInput, right, wrong) => {
  const task = make(params);
  const { taskType } = params;
  // The fields of a row are spread over these, so a row about another unit can replace `mainLuId`.
  const common = {
    when: NOW.toISOString(),
    taskType,
    taskId: task.getId(),
    mainLuId: 'House',
    objectType: 'TaskResponse',
  };
  // Has to come before the first tap, while nothing is picked.
  expect(task.answerCanBeSubmitted()).toBe(false);
  expect(task.getHash()).toBe(hashToChars(hashInput, 4));
  expect(respond(task, answerRight)).toEqual({ ...common, answerWasCorrect: true, ...right });
  expect(respond(task, answerWrong)).toEqual({ ...common, answerWasCorrect: false, ...wrong });
  // `toBe` compares identity: asking again must give the same response, not a new one.
  expect(task.getTaskResponse()).toBe(task.getTaskResponse());
});

test.each<StaticTaskParams>([
  { taskType: 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS', mainLu: 'House', options: ['House', 'Book'] },
  { taskType: 'MATCH_SIGNS_WITH_IMAGES', lu1: 'House', lu2: 'Book' },
  { taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO', mainLu: 'House', luOfText: 'Book' },
  { taskType: 'SPELL_FROM_VIDEO', mainLu: 'House', ...spelling },
])('$taskType: taps after Check change nothing', (params) => {
  const task = make(params) as Task;
  respond(task, answerRight);
  // There is no reset here as there is in `respond`, so these taps meet a task that is already
  // submitted.
  answerWrong(task);
  expect(task.answerIsCorrect()).toBe(true);
});

test('a lesson or a quiz is named in the answer', () => {
  const task = make({ taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO', mainLu: 'House', luOfText: 'House' });
  gState.activeLesson = getLesson('STATICS_Hello')!;
  expect(respond(task, answerRight)).toMatchObject({ lessonId: 'STATICS_Hello' });
  // The lesson is taken away first, so that the second answer is given in a repetition alone.
  gState.activeLesson = null;
  gState.isDoingTaskRepetition = true;
  expect(respond(task, answerRight)).toMatchObject({ givenDuringRepetition: true });
});

test('hashes are those of records stored before', () => {
  // The sum for `abc` is 96354, and there are 24943 digits. 96354 = 3 × 24943 + 21525, so the
  // first digit is 21525, which is place 17574 of the last block, U+92A6. The second is 3, the
  // `#`, and the zeros that are left become spaces. A change to any block before the last would
  // move the first character.
  expect(hashToChars('abc', 4)).toBe('\u92a6#  ');
  expect(hashToChars('', 4)).toBe('    ');
});

test('an answer comes back from the store as it was, also under older names', () => {
  const stored = respond(make({ taskType: 'MATCH_SIGNS_WITH_IMAGES', lu1: 'House', lu2: 'Book' }), answerRight);
  const old = { when: stored.when, taskType: 'X', answerWasCorrect: true, languageUnitIdOfAnswer: 'a' };
  // A task type that is a number makes the record unreadable. Three records go in and two come
  // out: this one is dropped without harm to its neighbours.
  const unreadable = { ...stored, taskType: 7 };
  const revived = ensureObjectClass([stored, unreadable, { ...old, idOfMostRelevantLanguageUnit: 'b' }], TaskResponse);
  // Comparing the JSON texts also covers the order of the fields, which `toEqual` would let pass.
  expect(JSON.stringify(revived[0])).toBe(JSON.stringify(stored));
  expect(revived[0]!.getWhen()).toEqual(NOW);
  expect(revived.slice(1)).toMatchObject([{ luIdOfAnswer: 'a', mainLuId: 'b' }]);
});

test('a content record can be built into a task again and again', () => {
  const params: StaticTaskParams = {
    taskType: 'FILL_IN_GLOSS_HOLE',
    signLu: 'I am happy.',
    glossTextWithHole: '[] GLÜCKLICH',
    correctOption: 'ICH',
    textOptionRows: [['ICH', 'DU']],
  };
  // Built only for what it might do to `params`: the builds after it must still work and agree on
  // their hash.
  make(params);
  expect(make(params).getHash()).toBe(make(JSON.parse(JSON.stringify(params))).getHash());
});

// In the first row the pick differs from the answer in its capital letter only and still counts,
// while the options not picked stay plain. In the second row `ICH` is on two buttons: both look
// right though one is tapped, and `DU` looks wrong without a tap.
test.each<[StaticTaskParams, picked: string, marks: string[]]>([
  [
    {
      taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
      mainLu: 'House',
      textOptions: ['haus', 'Ball', 'Buch'],
      customQuestionAnswer: 'Haus',
    },
    'haus',
    ['right', 'plain', 'plain'],
  ],
  [
    {
      taskType: 'FILL_IN_GLOSS_HOLE',
      signLu: 'I am happy.',
      glossTextWithHole: '[] GLÜCKLICH',
      correctOption: 'ICH',
      textOptionRows: [['ICH', 'DU', 'ICH']],
    },
    'ICH',
    ['right', 'wrong', 'right'],
  ],
])('what is judged right looks right: $taskType', (params, picked, marks) => {
  const task = make(params);
  // Narrows the type too, since `getOptions` isn't there on every class of task.
  if (!('getOptions' in task)) throw new Error('no options');
  const options = task.getOptions();
  options.find((option) => option.str === picked)!.click();
  task.submitAnswer();
  expect(task.answerIsCorrect()).toBe(true);
  const looks = options.map((it) => (it.showAsCorrect() ? 'right' : it.showAsWrong() ? 'wrong' : 'plain'));
  expect(looks).toEqual(marks);
});

test('a wrong answer that is a text of the app is shown in German and stored as it is', () => {
  const task = make({
    taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
    mainLu: 'House',
    textOptionRows: [['Haus'], ['Goodbye']],
    customQuestionAnswer: 'Haus',
    extraParams: { isInstructionTask: true },
  }) as Task_Options;
  expect(task.options.map((option) => option.getShownText())).toEqual(['Haus', 'Tschüss']);
  // Only the button is translated. The stored text stays `Goodbye`, whatever language the learner
  // saw.
  expect(respond(task, answerWrong)).toMatchObject({ stringAnswer: 'Goodbye' });
});

test('one pick moves, and a second tap on it takes it back', () => {
  const task = make({ taskType: 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS', mainLu: 'House', options: ['House', 'Book'] });
  const [house, book] = (task as Task_Options).options;
  house!.click();
  book!.click();
  expect([house!.isSelected, book!.isSelected]).toEqual([false, true]);
  book!.click();
  expect(task.answerCanBeSubmitted()).toBe(false);
});

test('a button of a sequence that is tapped again goes to its end', () => {
  const textOptionRows = [['DU', 'GLÜCKLICH']];
  const task = make({ taskType: 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE', mainLu: 'Are you happy?', textOptionRows });
  const [you, happy] = (task as Task_Options).options;
  // The first two taps give `DU GLÜCKLICH`, the third takes `DU` out, and the fourth adds it after
  // `GLÜCKLICH`.
  for (const option of [you, happy, you, you]) option!.click();
  expect((task as Task_Options).getTextSoFar()).toBe('GLÜCKLICH DU');
  // `DU GLÜCKLICH` would be right, so the order is wrong while the set of signs is complete.
  expect([task.answerIsCorrect(), (task as Task_Options).userPickedTheRightSigns()]).toEqual([false, true]);
});

// A question mark that was left out is forgiven, a missing word isn't.
test.each([
  ['bist du glücklich ?', true],
  ['bist du glücklich', true],
  ['bist du ?', false],
])('the written translation "%s"', (buttons, isRight) => {
  const taskType = 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS';
  const task = make({ taskType, mainLu: 'Are you happy?', textOptions: buttons.split(' ') }) as Task_Options;
  // Taps every button from first to last, so the buttons of a row are the answer.
  for (const option of task.options) option.click();
  expect(task.answerIsCorrect()).toBe(isRight);
});

test('a right text that a teacher listed twice is picked once', () => {
  const task = make({
    taskType: 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS',
    mainLu: 'House',
    textOptions: ['A', 'B', 'C'],
    customQuestionAnswer: ['A', 'A', 'B'],
  }) as Task_Options;
  const [a, b, c] = task.options;
  // There is one button for `A`, so counting the list of right texts with its double would make
  // the question impossible to answer.
  for (const option of [a, b]) option!.click();
  expect(task.answerIsCorrect()).toBe(true);
  // All right texts are still picked, but one more spoils the answer.
  c!.click();
  expect(task.answerIsCorrect()).toBe(false);
});

test('a question that has no right answer, or no wrong one, is left out of its lesson', () => {
  // The sample is shared by the tests, so the lesson is changed in a copy.
  const lessons = structuredClone(sampleContent.lessons);
  const pick = { mainLu: 'House', textOptionRows: [['Haus'], ['Ball']] };
  const inOrder = { taskType: 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE', mainLu: 'Are you happy?' };
  // In order: no right answer given; both options right, as `haus` counts for `Haus`; an empty
  // list of right answers; a unit matched with itself; no button for `DU`, which the sentence
  // needs. Only the last has all it needs and a wrong button besides, and its two rows are the 2
  // expected below.
  const staticFlow = [
    { ...pick, taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION' },
    { ...pick, taskType: 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS', customQuestionAnswer: ['Ball', 'haus'] },
    { ...pick, taskType: 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS', customQuestionAnswer: [] },
    { taskType: 'MATCH_SIGNS_WITH_IMAGES', lu1: 'House', lu2: 'House' },
    { ...inOrder, textOptionRows: [['GLÜCKLICH', 'ICH']] },
    { ...inOrder, textOptionRows: [['GLÜCKLICH', 'ICH'], ['DU']] },
  ];
  Object.assign(lessons.STATICS_Hello!, { staticFlow });
  // Takes the place of the content from `beforeEach`, and must do so before the lesson is fetched.
  holdContent({ ...sampleContent, lessons });
  const flow = getLesson('STATICS_Hello')!.getStaticLessonFlow() as Task_Options[];
  expect(flow.map((task) => task.optionRows?.length)).toEqual([2]);
});

// Taps on signs 1 and 2 and on pictures a and b (b is the picture of sign 2); then who is paired with sign 1
test.each([
  ['1', undefined, '1'],
  ['1 1', undefined, ''],
  ['1 2', undefined, '2'],
  ['1 a', 'a', '1a'],
  ['2 a', 'b', '2a'],
  ['a 1', 'a', '1a'],
  ['1 a a', 'b', '1b'],
  ['1 a b', 'b', '1b'],
  ['a 1 2', 'b', '2a'],
  ['1 a 2', undefined, '2'],
])('pairing: %s', (taps, partner, blue) => {
  const task = make({ taskType: 'MATCH_SIGNS_WITH_IMAGES', lu1: 'House', lu2: 'Book' }) as Task_Match;
  // Pictures are found by their unit, so the test doesn't depend on the order of the right side.
  const picture = (id: string) => task.rightSideOptions.find((option) => option.lu === getLU(id))!;
  const [one, two] = task.leftSideOptions;
  const options = { '1': one!, '2': two!, a: picture('House'), b: picture('Book') };
  // Keys that are whole numbers come first in an object, so the names are listed as 1, 2, a, b.
  // That is why the taps `a 1` are expected as `1a`.
  const names = Object.entries(options);
  for (const tap of taps.split(' ')) options[tap as keyof typeof options].click();
  expect(names.find(([, option]) => option === one!.matchedWith)?.[0]).toBe(partner);
  // Blue doesn't mark every pair: after `2 a` it is on 2 and a, while sign 1 has got b without a
  // tap.
  const isBlue = (color: string | undefined) => color === '#7CE0E7';
  expect(
    names
      .filter(([, option]) => isBlue(option.colorToShowAs()))
      .map(([name]) => name)
      .join(''),
  ).toBe(blue);
  // With two signs and two pictures, one pair settles the other. So sign 1 has a partner exactly
  // when all are paired and the answer can be submitted.
  expect(task.answerCanBeSubmitted()).toBe(!!partner);
});

test('spelling: keys fill the holes, and any placed key takes back the last letter', () => {
  const task = make({ taskType: 'SPELL_FROM_VIDEO', mainLu: 'House', ...spelling }) as Task_Spell;
  const key = (letter: string) => task.keysObjects.find(({ str }) => str === letter)!;
  // `e` and `u` fill the holes, and `i` finds none left and changes nothing. `e` is already
  // placed, so its second tap takes back the last letter, `u`, and not itself. Then `a` goes into
  // the free hole.
  const answers = ['e', 'u', 'i', 'e', 'a'].map((letter) => {
    key(letter).click();
    return task.getCurrentAnswer();
  });
  expect(answers).toEqual(['He*s', 'Heus', 'Heus', 'He*s', 'Heas']);
  expect(task.answerIsCorrect()).toBe(false);
});

// The first four rows stand on both sides of a limit: 8 keys fit in one row and 9 need two, 30 fit
// in two and 31 need three. Rows are as even as possible, with the longer ones first. In the last
// row the ten letters of answer and keys, three different ones, make six keys, so some repeats are
// kept but not all.
test.each([
  ['', 'abcdefgh', [8]],
  ['', 'abcdefghi', [5, 4]],
  ['', 'abcdefghijklmnopqrstuvwxyz1234', [15, 15]],
  ['', 'abcdefghijklmnopqrstuvwxyz12345', [11, 10, 10]],
  ['au', 'aauuubbb', [6]],
])('keys for "%s" and "%s"', (correctAnswer, keyStrings, sizes) => {
  // The holes fit the answer: two for `au`, and none where there is nothing to fill in.
  const holesString = correctAnswer ? 'H**s' : 'Haus';
  const task = make({ taskType: 'SPELL_FROM_VIDEO', mainLu: 'House', holesString, correctAnswer, keyStrings });
  expect((task as Task_Spell).getKeyRows().map((row) => row.length)).toEqual(sizes);
});
