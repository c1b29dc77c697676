/*
 * Checks the computed sizes and the row layouts on fake screens of several phone sizes. A test
 * puts an info screen or a task on `gState`, lets `getSizes` calculate afresh and looks at the
 * heights; the last one calls `layOutOptionRows` directly. The screen lives in one shared object
 * that the mock returns, and `beforeEach` puts it back to 375 × 812.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { measureAndroidHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { getLU } from '@/course/getLU';
import { LessonInfoScreen } from '@/course/LessonInfoScreen';
import { holdContent } from '@/course/testing/sampleContent';
import { Task_GlossHole } from '@/tasks/Task_GlossHole';
import { Task_Options } from '@/tasks/Task_Options';
import { SMALLEST_REACH } from '@/view/reach';
import { calculateSizeParams } from './calculateSizeParams';
import { getAvailableLearnContentHeight } from './getAvailableLearnContentHeight';
import { getHeightOfWords } from './getHeightOfWords';
import { layOutOptionRows } from './layOutOptionRows';

/**
 * Vitest moves `vi.mock` above the imports, so the object its factory uses must be hoisted too.
 */
const size = vi.hoisted(() => ({ width: 375, height: 812 }));
vi.mock('@/platform/screen', () => ({
  getWindow: () => size,
  getScreen: () => size,
  getStatusBarHeight: () => 0,
  onDimensionsChange: () => {},
}));

function setScreen(width: number, height: number): void {
  // Changes the object in place, because the mock hands out this very one; the height is then
  // measured for the new screen.
  Object.assign(size, { width, height });
  measureAndroidHeight();
}

beforeEach(() => {
  setScreen(375, 812);
  holdContent();
  gState.isInNormalLesson = true;
});

/**
 * Calculates from the current `gState`, so screen and task have to be set before the call.
 */
const getSizes = () => {
  calculateSizeParams();
  return gState.sizeParams!;
};

const hello = () => getLU('Hello')!;

test('the header is as high as its lines, two at most', () => {
  expect(getSizes().getLearnContentHeader()).toBeCloseTo(cw(30));
  const headerWith = (text: string) => {
    gState.activeLessonInfoScreen = new LessonInfoScreen({ id: 'a', headlineText: text });
    // Undoes the header formula: what is left after the fixed `cw(30)`, divided by the line
    // height, is the number of lines.
    return (getSizes().getLearnContentHeader()! - cw(30)) / (fs(18) * 1.35);
  };
  expect(headerWith('Kurz')).toBeCloseTo(1);
  expect(headerWith('Eine einzige Zeile reicht dafür ganz sicher nicht aus')).toBeCloseTo(2);
  expect(headerWith('Auch zwei Zeilen reichen dafür nicht. '.repeat(3).trim())).toBeCloseTo(2);
});

test.each([
  [[], 0],
  [['Hello'], 0.75],
  [['Hello', 'Bye'], 0.5],
])('an info screen with the signs %j', (signsToShow, most) => {
  gState.activeLessonInfoScreen = new LessonInfoScreen({ id: 'a', headlineText: 'A', signsToShow });
  const height = getSizes().getHeightMainSign()!;
  expect(height).toBeLessThanOrEqual(most * getAvailableLearnContentHeight());
  // Rules out a zero height where a sign is shown, which the upper bound alone would let pass.
  expect(height > 0).toBe(most > 0);
});

test('the buttons of a conversation need no sizes', () => {
  gState.activeTask = new Task_Options({
    taskType: 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE',
    mainLu: hello(),
    optionRows: [['A']],
  });
  // The spread keeps own fields only, so methods inherited from a class drop out of the
  // comparison.
  expect({ ...getSizes() }).toEqual({});
});

test('on a small phone four sentences to choose from fit under their sign', () => {
  setScreen(360, 640);
  gState.activeTask = new Task_Options({
    taskType: 'SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS',
    mainLu: getLU('I am happy.')!,
    options: ['ICH GLÜCKLICH', 'DU GLÜCKLICH', 'ICH TRAURIG', 'DU TRAURIG'],
  });
  const { heightMainSign, marginTopOptionRows } = getSizes();
  const buttons = 4 * SMALLEST_REACH;
  expect(heightMainSign! + marginTopOptionRows! + buttons).toBeLessThan(getAvailableLearnContentHeight());
});

test.each([
  [844, 390],
  [800, 360],
  [667, 375],
])('on a phone held sideways, %i × %i, many words leave room for their sign', (width, height) => {
  setScreen(width, height);
  const words = ['ICH', 'GLÜCKLICH', 'TRAURIG', 'MORGEN'];
  const task = new Task_Options({
    taskType: 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE',
    mainLu: getLU('I am happy.')!,
    optionRows: [words, words],
  });
  gState.activeTask = task;
  const sizes = getSizes();
  expect(sizes.heightMainSign).toBeGreaterThan(90);
  expect(sizes.heightMainSign! + getHeightOfWords(task, sizes)).toBeLessThan(getAvailableLearnContentHeight());
});

test('on a small phone the sign of a gap never grows with a wrong answer', () => {
  setScreen(360, 640);
  const task = new Task_GlossHole({
    mainLu: getLU('I am happy.')!,
    glossTextWithHole: 'ICH []',
    correctOption: 'GLÜCKLICH',
    optionRows: [['GLÜCKLICH'], ['TRAURIG']],
  });
  gState.activeTask = task;
  // Kept as a number before the click, since the answer changes the task that the next `getSizes`
  // reads.
  const before = getSizes().getHeightMainSign()!;
  // Option 1 is TRAURIG, the wrong one. It must be picked before submitting, as `press` ignores
  // changes afterwards.
  task.getOptions()[1]!.click();
  task.submitAnswer();
  expect(getSizes().getHeightMainSign()).toBeLessThanOrEqual(before);
});

const LONG = 'Gebärdensprachdolmetscherin';

// Three rows of 7 letters are too wide for 360, so all 21 are filled anew: 6, 6, 6 and 3. Cases
// without a screen of their own use 375 × 812.
test.each([
  [['HZTWMAB', 'YKÜOEMW', 'VPJXNQS'].map((row) => [...row]), [6, 6, 6, 3], 360, 640],
  [
    [['Ja', 'Nein'], ['Vielleicht']],
    [2, 1],
  ],
  [[[LONG, LONG]], [1, 1]],
  [[['Ja', LONG, 'Nein', LONG]], [2, 2]],
])('%j in rows of %j', (texts, counts, width = 375, height = 812) => {
  setScreen(width, height);
  const task = new Task_Options({
    taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
    mainLu: hello(),
    optionRows: texts,
    customQuestionAnswer: 'Ja',
  });
  const { rows, textScale } = layOutOptionRows(task.getOptionRows()!);
  expect(rows.map((row) => row.length)).toEqual(counts);
  expect(textScale).toBeGreaterThanOrEqual(0.85);
});
