/*
 * Draws the screens of the example tasks to static HTML and compares the texts that remain without
 * the tags. The screens get no props and find their task in the shared state, so a task has to be
 * moved to before it is read. "show" does that and may pick an answer, "submit" hands the answer
 * in and moves to the task again, and "read" turns the screen into one line of text.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { beforeEach, expect, test, vi } from 'vitest';
import '@/assets/assets';
import { gState } from '@/core/gState';
import { getLU } from '@/course/getLU';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { moveToElement } from '@/engine/showElement';
import { getRightAnswerText } from '@/taskScreens/getRightAnswerText';
import { taskComponentByType } from '@/taskScreens/taskComponentByType';
import type { Task } from '@/tasks/Task';
import { Task_Options } from '@/tasks/Task_Options';
import { Task_YesOrNo } from '@/tasks/Task_YesOrNo';
import { getTaskTypeNames } from '@/tasks/taskTypeDescriptors';
import { answerRight, answerWrong } from '@/tasks/testing/answerTask';
import { makeTaskExamples } from './taskExamples';

// The size is made within the factory, because mocks are lifted above the other code of the
// module. It stays the same throughout, so the listener for changes has nothing to do.
vi.mock('@/platform/screen', () => {
  const size = { width: 390, height: 844 };
  return { getWindow: () => size, getScreen: () => size, getStatusBarHeight: () => 0, onDimensionsChange: () => {} };
});

let tasks: Task[];

// Tasks remember their answers, so each test gets new ones.
beforeEach(() => {
  holdContent(contentData);
  gState.isInNormalLesson = true;
  tasks = makeTaskExamples();
});

function show(type: TaskTypeName, answer?: (task: Task) => void): Task {
  const task = tasks.find(({ taskType }) => taskType === type)!;
  moveToElement(task);
  // The answer comes after the move, when the task is already the one on screen.
  answer?.(task);
  return task;
}

function submit(task: Task): void {
  task.submitAnswer();
  moveToElement(task);
}

/** The texts on screen and the names of marks, with "*" at what is picked. */
function read(task: Task): string {
  const Screen = taskComponentByType[task.taskType as TaskTypeName];
  // Picked elements are marked first, as the third replacement drops the tags with all their
  // attributes. Bars keep neighbouring texts apart: "|*|Nein|" is split into "*" and "Nein",
  // joined to "* Nein" and closed up to "*Nein". A mark counts by its label, provided that the
  // label stands before the role in the tag.
  return renderToStaticMarkup(<Screen />)
    .replace(/<[^>]*aria-checked="true"[^>]*>/g, '|*')
    .replace(/<[^>]*aria-label="([^"]*)"[^>]*role="img"[^>]*>/g, '|$1')
    .replace(/<[^>]*>/g, '|')
    .split(/\|+/)
    .filter(Boolean)
    .join(' ')
    .replaceAll('* ', '*');
}

test.each(getTaskTypeNames())('%s can be drawn, whatever was answered', (type) => {
  // Drawing must not throw: once before an answer, then after a right and after a wrong one.
  expect(read(show(type))).toBeDefined();
  for (const answer of [answerRight, answerWrong]) {
    const task = show(type, answer);
    submit(task);
    expect(read(task)).toBeDefined();
    // Both answers go to the same task object, so the first has to be cleared before the second.
    task.reset();
  }
});

/**
 * The German text of the unit "The interpreter is coming tomorrow.", without a full stop as the
 * screens show it.
 */
const SENTENCE = 'Die Dolmetscherin kommt morgen';

// Each row has the type, the answer, the text once it is picked and the text once it is checked.
// In the sign sequences the line being built comes before the options, so a picked sign appears
// twice. For "Horse" with the text of "Cow", No is right: a right answer leaves "Pferd", a wrong
// one names "Kuh" as well.
test.each<[TaskTypeName, typeof answerRight, string, string]>([
  [
    'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
    answerWrong,
    'Vor dem Essen *Vor dem Schlafen',
    'Richtige Antwort: Vor dem Essen Deine Antwort: Vor dem Schlafen',
  ],
  [
    'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS',
    answerWrong,
    'Vier Beine *Flügel Ein Fell Sie bellen',
    'Richtige Antwort: Vier Beine Ein Fell Deine Antwort: Flügel',
  ],
  [
    'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE',
    answerRight,
    `${SENTENCE} Deine Antwort: *MORGEN *DOLMETSCHERIN *KOMMEN *KOMMEN GESTERN *MORGEN LEHRERIN *DOLMETSCHERIN`,
    `${SENTENCE} Deine Antwort: MORGEN DOLMETSCHERIN KOMMEN`,
  ],
  [
    'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE',
    answerWrong,
    `${SENTENCE} Deine Antwort: *GESTERN KOMMEN *GESTERN MORGEN LEHRERIN DOLMETSCHERIN`,
    `${SENTENCE} Richtige Antwort: MORGEN DOLMETSCHERIN KOMMEN Deine Antwort: GESTERN`,
  ],
  [
    'FILL_IN_GLOSS_HOLE',
    answerRight,
    'MORGEN *DOLMETSCHERIN KOMMEN LEHRERIN *DOLMETSCHERIN ÄRZTIN',
    `${SENTENCE} MORGEN Richtige Antwort: DOLMETSCHERIN KOMMEN`,
  ],
  ['SEE_TRANSLATION_ANSWER_YES_OR_NO', answerRight, 'Ja *Nein', 'Pferd'],
  ['SEE_TRANSLATION_ANSWER_YES_OR_NO', answerWrong, '*Ja Nein', 'Pferd Kuh'],
])('%s, picked and checked', (type, answer, picked, checked) => {
  const task = show(type, answer);
  expect(read(task)).toBe(picked);
  submit(task);
  expect(read(task)).toBe(checked);
});

test('a word without a sign can be asked for', () => {
  const task = new Task_YesOrNo({
    taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO',
    mainLu: getLU('Wink')!,
    luOfText: getLU('Sneeze')!,
  });
  // Yes is wrong, as the text belongs to another unit. Unlike "Pferd Kuh" above, the checked
  // screen then names the main unit alone.
  task.clickYes();
  submit(task);
  expect(read(task)).toBe(getLU('Wink')!.getTranslation());
});

test.each([
  ['Difficult', 'Schwer (schwierig)'],
  ['Dog', 'Hund'],
])('"Which sign is this picture?" about %s names it once, with or without a picture', (id, text) => {
  const taskType = 'SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS';
  const task = new Task_Options({ taskType, mainLu: getLU(id)!, options: [getLU(id)!, getLU('House')!] });
  moveToElement(task);
  // Splitting at a text that occurs once gives two parts. None would give one part, two would give
  // three.
  expect(read(task).split(text)).toHaveLength(2);
});

// Patterns serve where the order or the pictures may differ: the right sign can stand first or
// second, and two signs are paired with pictures whose names hold no spaces. A plain string need
// only occur somewhere in the answer.
test.each<[TaskTypeName, string | RegExp]>([
  ['SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS', 'Vier Beine, Ein Fell'],
  ['SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS', 'Ich gehe jetzt schlafen'],
  ['SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE', 'MORGEN DOLMETSCHERIN KOMMEN'],
  ['SEE_TRANSLATION_ANSWER_YES_OR_NO', 'Nein'],
  ['SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS', /^Gebärde [12]$/],
  ['MATCH_SIGNS_WITH_IMAGES', /^Gebärde 1: \S+, Gebärde 2: \S+$/],
  ['FILL_IN_GLOSS_HOLE', 'DOLMETSCHERIN'],
])('%s can say what is right', (type, text) => expect(getRightAnswerText(show(type))).toMatch(text));
