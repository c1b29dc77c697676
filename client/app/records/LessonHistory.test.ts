/*
 * Runs a `LessonHistory` against sample content and a fresh `Stats`, with real `TaskResponse`
 * objects. The tests follow a lesson through its first run and a redo, then through JSON and back,
 * to show which parts belong to the run and which to the record itself.
 */
import { beforeEach, expect, test } from 'vitest';
import { gState } from '@/core/gState';
import type { ChatStep } from '@/course/ChatStep';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { holdContent } from '@/course/testing/sampleContent';
import { TaskResponse } from '@/tasks/TaskResponse';
import { getOrCreateLessonHistory } from './getOrCreateLessonHistory';
import { LessonHistory } from './LessonHistory';
import { Stats } from './Stats';

const taskType = 'SEE_SIGN_PICK_FROM_2_TEXT_TRANSLATIONS';
const answer = (answerWasCorrect: boolean) => new TaskResponse({ when: new Date(), taskType, answerWasCorrect });

beforeEach(() => {
  holdContent();
  gState.statsObject = new Stats();
});

test('a done lesson is taken afresh, and what was recorded before stays', () => {
  const lesson = getLesson('NORMAL_Things')!;
  const history = getOrCreateLessonHistory(lesson);
  history.userEnteredLesson();
  history.userCompletedInstruction(getLU('House')!);
  history.userRespondedToTask(answer(false));
  history.addPoints(10);
  // The finish goes into the stats, and the next entry therefore opens a redo.
  gState.statsObject!.userFinishedLesson(lesson, history);

  history.userEnteredLesson();
  expect(history.whetherLuHasBeenInstructed(getLU('House')!)).toBe(false);
  for (const isRight of [false, true, true]) history.userRespondedToTask(answer(isRight));
  history.incrementHashCount('hash');
  // The wrong answer of the first run is left out: two of the three in the redo were right.
  expect(history.getScore0to1()).toBeCloseTo(2 / 3);
  expect(history.getNumberOfCorrectAnswersInARow()).toBe(2);
  expect(history.getNumberOfPoints()).toBe(0);
  expect(history).toMatchObject({ numberOfPoints: 10, hashCounts: { hash: 1 } });
  // One instruction and one wrong answer from the first run; the redo has its own list.
  expect(history.taskResponsesAndInstructionCompletions).toHaveLength(2);

  const revived = new LessonHistory(JSON.parse(JSON.stringify(history)));
  // The redo does not come back from storage, so the one response counted is that of the first
  // run.
  expect([revived.isInRedoMode(), revived.getNumberOfTaskResponses(), revived.getHashCount('hash')]).toEqual([
    false,
    1,
    1,
  ]);
});

test('a step of a chat counts once, and a chat begins anew with the app', () => {
  const lesson = getLesson('CHAT_First')!;
  const history = getOrCreateLessonHistory(lesson);
  const [first] = lesson.getProcessedFlow() as ChatStep[];
  expect(history.userCompletedChatStep(first!)).toMatchObject({ chatStepId: first!.getId() });
  expect(history.userCompletedChatStep(first!)).toBeUndefined();
  // No score, even though a step was completed.
  expect(history.getScore0to1()).toBeUndefined();
  expect(new LessonHistory(JSON.parse(JSON.stringify(history))).getChatStepCompletions()).toEqual([]);
});

test('a damaged step costs that step alone', () => {
  const history = getOrCreateLessonHistory(getLesson('NORMAL_Things')!);
  history.userRespondedToTask(answer(true));
  const stored = JSON.parse(JSON.stringify(history));
  // Put in front, so the good step has to survive damage that comes before it.
  stored.taskResponsesAndInstructionCompletions.unshift({ objectType: 'Unknown' }, null);
  expect(new LessonHistory(stored)).toEqual(history);
});
