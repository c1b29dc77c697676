/*
 * Measures the processor time for entering a lesson and for each answer when the learner has a
 * long history, and fails if a median reaches its limit. holdOldHand first fills the shared stores
 * with content, streak days and answers for every unit. Then every fifth lesson is entered and
 * played with playLessonStep until that returns false.
 */
import { afterAll, expect, test } from 'vitest';
import { gState } from '@/core/gState';
import { secondaryStorage } from '@/core/secondaryStorage';
import { settings } from '@/core/settings';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import { getCourseLessons } from '@/course/getCourseLessons';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import { enterLesson } from '@/engine/enterLesson';
import { holdPages } from '@/engine/testing/holdPages';
import { dealWithObject } from '@/records/dealWithObject';
import { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import { Stats } from '@/records/Stats';
import { TaskResponse } from '@/tasks/TaskResponse';
import { playLessonStep } from './playLessonStep';

const DAY_MS = 86_400_000;
const DAYS = 3 * 365;
/**
 * Spread over 1095 days, that is one answer every 18.25 days.
 */
const ANSWERS_PER_SIGN = 60;

/** Somebody who has learned every day for three years and knows every sign. */
function holdOldHand(): void {
  holdContent(contentData);
  holdPages();
  // A shared setting, so afterAll sets it back to false.
  settings.dontUpdateScreen = true;
  gState.statsObject = new Stats();
  const getDay = (daysAgo: number) => new Date(Date.now() - daysAgo * DAY_MS);
  // Oldest first: i = 0 is 1095 days ago, the last one is yesterday.
  secondaryStorage.obj = { STREAK_MS: Array.from({ length: DAYS }, (_, i) => Number(getDay(DAYS - i))) };
  for (const languageUnit of getAllLUsArr()) {
    // Also oldest first, from 1095 down to 18.25 days ago. Every fifth answer, beginning with the
    // first, is wrong: 12 of 60.
    const answers = Array.from({ length: ANSWERS_PER_SIGN }, (_, i) => {
      const when = getDay((ANSWERS_PER_SIGN - i) * (DAYS / ANSWERS_PER_SIGN));
      const taskType = 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS';
      return new TaskResponse({ when, taskType, answerWasCorrect: i % 5 > 0, mainLuId: languageUnit.id });
    });
    const history = new LanguageUnitHistory({ languageUnit, shownTaskLast: getDay(1) });
    // Filled in before dealWithObject gets the history, so that it is handed over complete.
    history.taskResponsesAndFlashCardResponses = answers;
    dealWithObject(history);
  }
}

/** What the processor does for a step. The clock would count what runs beside this test, too. */
function getMs(step: () => void): number {
  const before = process.cpuUsage();
  step();
  // Given the earlier reading, cpuUsage returns the difference, in microseconds; dividing by 1000
  // makes it milliseconds.
  const { user, system } = process.cpuUsage(before);
  return (user + system) / 1000;
}

/**
 * toSorted leaves the caller's list in its order. Of an even number of times the upper middle one
 * is taken: index 2 of 4. The list must not be empty.
 */
const getMedian = (times: number[]) => times.toSorted((a, b) => a - b)[times.length >> 1]!;

afterAll(() => {
  settings.dontUpdateScreen = false;
});

test('after three years a lesson still opens at once, and so does the next step', () => {
  holdOldHand();
  const entering: number[] = [];
  const answering: number[] = [];
  for (const lesson of getCourseLessons().filter((_, i) => i % 5 === 0)) {
    entering.push(getMs(() => enterLesson(lesson)));
    for (let goesOn = true; goesOn; ) {
      // Has to be read before the step, which may change the active task. Steps without a task are
      // played but don't count as answers.
      const isTask = !!gState.activeTask;
      const ms = getMs(() => {
        goesOn = playLessonStep();
      });
      if (isTask) answering.push(ms);
    }
  }
  console.log(`Entering: ${getMedian(entering).toFixed(1)} ms, answering: ${getMedian(answering).toFixed(2)} ms`);
  // Medians keep a few slow runs, such as the first ones before the code is warm, from deciding
  // the result.
  expect(getMedian(entering)).toBeLessThan(50);
  expect(getMedian(answering)).toBeLessThan(5);
});
