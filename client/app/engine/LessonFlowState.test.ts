/*
 * Checks the order of a lesson run and its progress under right and wrong answers. A helper builds
 * a small lesson, another walks through it the way the app would, recording each element and then
 * moving on, and returns names and percentages to compare. Wrong answers are given by their
 * position among all answers, repeats included.
 */
import { beforeEach, expect, test } from 'vitest';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { holdContent } from '@/course/testing/sampleContent';
import { Task_YesOrNo } from '@/tasks/Task_YesOrNo';
import { answerRight, answerWrong } from '@/tasks/testing/answerTask';
import { LessonFlowState } from './LessonFlowState';
import type { FlowElement } from './showElement';

beforeEach(() => void holdContent());

/**
 * The ids must exist in the sample content that is loaded before each test.
 */
const makeTask = (id: string) =>
  new Task_YesOrNo({ taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO', mainLu: getLU(id)!, luOfText: getLU(id)! });

const signs = ['House', 'Book', 'Ball', 'Tree', 'Hello', 'Bye', 'Yes', 'No', 'I', 'You', 'Happy', 'Thank you'];

const nameOf = (element: FlowElement) => {
  // Screens go by their type, tasks by their sign, and a sign that is being introduced gets "new"
  // before it.
  if (element.objectType === 'FlowScreen') return element.type;
  return element.objectType === 'Task' ? element.getMainLu().id : `new ${element.id}`;
};

/** Walks to the end; `wrong` are the places, among all answers, of the wrong ones. Tells the way and the progress. */
function walk(flowState: LessonFlowState, wrong: number[] = []): { way: string[]; progress: number[] } {
  const way: string[] = [];
  const progress: number[] = [];
  let answers = 0;
  // Moving on happens at the end of the body, and the run is over when there is no current
  // element.
  for (let element = flowState.getCurrentElement(); element; element = flowState.getCurrentElement()) {
    way.push(nameOf(element));
    if (element.objectType === 'LanguageUnit') flowState.logInstructionCompletion(element);
    if (element.objectType === 'Task') {
      // A missed task returns as the same object, so this fails if its old answer wasn't cleared.
      expect(element.answerHasBeenSubmitted()).toBe(false);
      // The counter goes up with each task, not with screens or new signs.
      (wrong.includes(answers++) ? answerWrong : answerRight)(element);
      element.submitAnswer();
      flowState.logTaskAnswer(element, element.getTaskResponse());
    }
    // Taken after the answer and before moving on; a screen therefore repeats the number before
    // it.
    progress.push(Math.round(flowState.getProgressPercentage()));
    flowState.setNextElement();
  }
  return { way, progress };
}

/**
 * Params come last, so a mainFlow given there replaces the one made from the number of tasks.
 */
function makeFlow(tasks: number, params: Partial<ConstructorParameters<typeof LessonFlowState>[0]> = {}) {
  const lesson = getLesson('NORMAL_Things')!;
  const hard = [makeTask('Hello'), makeTask('Bye')];
  return new LessonFlowState({
    lesson,
    mainFlow: signs.slice(0, tasks).map(makeTask),
    taskArrLast2Hard: hard,
    ...params,
  });
}

test('a lesson without mistakes ends with two harder tasks', () => {
  const flowState = makeFlow(2, { mainFlow: [getLU('House')!, makeTask('House')] });
  expect(walk(flowState)).toEqual({
    way: ['new House', 'House', 'EXTRA-CHALLENGE', 'Hello', 'Bye'],
    progress: [25, 50, 50, 75, 100],
  });
  expect(gState.lessonWasJustFinished).toBe(true);
});

test('missed tasks come back until they are right', () => {
  // Answer 3 is House in the review, missed again. The hard tasks are already in the flow by then,
  // so House comes back after them, followed by Bye, which was answer 6. Five tasks make 20 for
  // each one that is finally right.
  expect(walk(makeFlow(3), [0, 2, 3, 6])).toEqual({
    way: [
      ...['House', 'Book', 'Ball', 'REVIEW-MISTAKES', 'House', 'Ball'],
      ...['EXTRA-CHALLENGE', 'Hello', 'Bye', 'House', 'Bye'],
    ],
    progress: [0, 20, 20, 20, 20, 40, 40, 60, 60, 80, 100],
  });
});

test('a sign that was missed twice is not asked for twice in a row', () => {
  const mainFlow = ['House', 'Book', 'House', 'Ball'].map(makeTask);
  const { way } = walk(makeFlow(4, { mainFlow }), [0, 2, 3]);
  // The misses were House, House and Ball in that order; Ball moves between the two.
  expect(way.slice(4)).toEqual(['REVIEW-MISTAKES', 'House', 'Ball', 'House', 'EXTRA-CHALLENGE', 'Hello', 'Bye']);
});

test('without hard tasks none are announced, and the bar is full all the same', () => {
  const flowState = makeFlow(2, { taskArrLast2Hard: [] });
  expect(walk(flowState)).toEqual({ way: ['House', 'Book'], progress: [50, 100] });
  expect(flowState.getIfFinished()).toBe(true);
});

test('five and ten right answers in a row are praised, once each', () => {
  const { way } = walk(makeFlow(12, { noLast2: true }), []);
  // Answers fill places 0 to 4, praise takes 5, the next five answers take 6 to 10, and praise
  // takes 11.
  expect(way.flatMap((name, i) => (name === 'WELL-DONE' ? i : []))).toEqual([5, 11]);
  // A mistake after the fifth answer starts a new streak, which reaches five again but gets no
  // second word.
  const second = walk(makeFlow(12, { noLast2: true, noMistakeRedo: true }), [5]);
  expect(second.way.filter((name) => name === 'WELL-DONE')).toHaveLength(1);
  // The log outlives a run: two screens from the first and one from the second.
  expect(gState.congratularyStrLog.size).toBe(3);
});

test('three mistakes in a row bring comfort, in a teacher’s lesson too', () => {
  const asWritten = { noCongratScreens: true, noMistakeRedo: true, noLast2: true };
  // Without redo, wrong answers count as steps, so the bar still gets to 100.
  expect(walk(makeFlow(5, asWritten), [0, 1, 2])).toEqual({
    way: ['House', 'Book', 'Ball', 'PEP-TALK', 'Tree', 'Hello'],
    progress: [20, 40, 60, 60, 80, 100],
  });
});

test('media of the last tasks are known before they are placed', () => {
  const flowState = makeFlow(2, { taskArrLast2Normal: [makeTask('Tree')] });
  const idsOf = (...ids: string[]) => new Set(ids.map((id) => getLU(id)!.getVideoId()));
  expect(flowState.getVideoIdsForSigns()).toEqual(idsOf('House', 'Book', 'Hello', 'Bye', 'Tree'));
  // The first of each part: main flow, hard tasks and normal tasks.
  expect(flowState.getVideoIdsForSigns(true)).toEqual(idsOf('House', 'Hello', 'Tree'));
  walk(flowState);
  // Tree is gone, because just the hard tasks were moved into the flow.
  expect(flowState.getVideoIdsForSigns()).toEqual(idsOf('House', 'Book', 'Hello', 'Bye'));
  expect(registry.fastTestReports).toBeUndefined();
});
