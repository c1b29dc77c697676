/*
 * Checks what counts as done, which lesson comes next and how far a module has got. Each test
 * starts from the sample content and sets the learner's progress with holdProgress. The expected
 * values depend on the order of lessons and modules in that sample.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { secondaryStorage } from '@/core/secondaryStorage';
import { getCourse } from './getCourse';
import { getIfLessonIsDone } from './getIfLessonIsDone';
import { getIndexOfFirstUnstartedModule } from './getIndexOfFirstUnstartedModule';
import { getIndexOfFurthestModuleWithDoneLesson } from './getIndexOfFurthestModuleWithDoneLesson';
import { getLesson } from './getLesson';
import { getModuleProgress } from './getModuleProgress';
import { getNextLesson } from './getNextLesson';
import { holdProgress } from './testing/holdProgress';
import { holdContent } from './testing/sampleContent';

beforeEach(() => {
  holdContent();
});
afterEach(() => {
  // The registry outlives a test, so a function left here would decide which lessons count as
  // started in the next one.
  registry.lessonHasBeenStarted = undefined;
});

const next = (id?: string) => getNextLesson(id ? getLesson(id) : null)?.id;

test('the next lesson: the one after, or the first that is not done', () => {
  holdProgress(['STATICS_Hello', 'CHAT_First']);
  // CHAT_First is done and still comes next: the lesson after a given one is returned whatever its
  // state.
  expect(next('NORMAL_Things')).toBe('CHAT_First');
  expect(next('CONVO_First')).toBe('NORMAL_Feelings');
  // Nothing follows this lesson, so the search starts over and finds the first that isn't done.
  expect(next('STATICS_Mixed')).toBe('NORMAL_Things');
  expect(next()).toBe('NORMAL_Things');
  holdProgress(
    getCourse()
      .getLessons()
      .map((lesson) => lesson.id),
  );
  // getNextLesson returns null here, which the helper's `?.id` turns into undefined.
  expect(next()).toBeUndefined();
});

test('a lesson finished on this device is done, but only for a known learner', () => {
  const lesson = getLesson('NORMAL_Things')!;
  holdProgress([]);
  secondaryStorage.obj = { DONE_LESSONS: ['NORMAL_Things'] };
  expect(getIfLessonIsDone(lesson)).toBe(true);
  gState.statsObject = null;
  // Without stats the answer is no before the device's own list is looked at.
  expect(getIfLessonIsDone(lesson)).toBe(false);
});

test('the progress of a module', () => {
  const [greetings, useful] = getCourse().getModules();
  holdProgress(['STATICS_Hello'], { NORMAL_Things: 2, CHAT_First: 60 });
  // The done lesson gives 1, the 2 percent are raised to the least share of 0.05, 60 percent give
  // 0.6 and the untouched lesson 0: 1.65 / 4 = 0.4125.
  expect(getModuleProgress(greetings!)).toBeCloseTo((1 + 0.05 + 0.6 + 0) / 4);
  expect(getModuleProgress(useful!)).toBe(0);
  expect(getIndexOfFirstUnstartedModule()).toBe(1);
  expect(getIndexOfFurthestModuleWithDoneLesson()).toBe(0);
  holdProgress(['STATICS_Hello', 'STATICS_Mixed']);
  // The search runs from the last module backwards, so the module without a done lesson in between
  // doesn't stop it.
  expect(getIndexOfFurthestModuleWithDoneLesson()).toBe(2);
});
