/*
 * Plays whole courses without a screen and checks each lesson for progress, completion and points.
 * Chance comes from a seed, so a failing run can be repeated. Stats and storage are emptied once
 * for each course, and the lessons then build on one another in order. Failures are gathered as
 * texts instead of stopping the run, and the test expects an empty list.
 */
import { expect, test } from 'vitest';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { secondaryStorage } from '@/core/secondaryStorage';
import { settings } from '@/core/settings';
import { createChance, firstSeed } from '@/core/testing/random';
import { getCourseLessons } from '@/course/getCourseLessons';
import type { Lesson } from '@/course/Lesson';
import { everythingContent } from '@/course/testing/everythingContent';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import type { ContentData } from '@/curriculum/contentTypes';
import { enterLesson } from '@/engine/enterLesson';
import { holdPages } from '@/engine/testing/holdPages';
import { Stats } from '@/records/Stats';
import { playLessonStep } from './playLessonStep';

/** `RUNS=50` plays each course so many times, `SEED=…` begins with a certain one. */
const RUNS = Number(process.env.RUNS ?? 1);
/** Learners who are always right, often and hardly ever. */
const RATIOS = [1, 0.7, 0.2];
/**
 * Turns a lesson that never ends into a failure that names the lesson.
 */
const MOST_STEPS = 5000;

function begin(content: ContentData): void {
  holdContent(content);
  holdPages();
  gState.statsObject = new Stats();
  secondaryStorage.obj = {};
  registry.fastTestReports = [];
  settings.dontUpdateScreen = true;
}

/** What a lesson is worth, told by what the learner did in it. */
function getPointsDue(): { lesson: number; all: number } {
  // Counted from the learner's responses, apart from the points the app added up itself. Three
  // right answers and two things seen make 40 for the lesson and 70 for all, as a right answer
  // counts 10 more in the total.
  const history = gState.activeLessonHistory!;
  const right = (history.getTaskResponses() ?? []).filter((response) => response.getIfAnswerWasCorrect()).length;
  const seen =
    history.getInstructionCompletions().length +
    (history.getLessonInfoScreenCompletions()?.length ?? 0) +
    (history.getConversationSteps()?.length ?? 0) +
    // The first message is there from the start.
    (gState.activeChatSteps?.slice(1).length ?? 0);
  return { lesson: right * 10 + seen * 5, all: right * 20 + seen * 5 };
}

function play(lesson: Lesson, ratio: number): void {
  const stats = gState.statsObject!;
  // Points and completions add up over the course, so they are compared with their values from
  // before this lesson.
  const pointsBefore = stats.getNumberOfPoints();
  const completionsBefore = stats.getLessonCompletionHistory(lesson)?.completions.length ?? 0;
  enterLesson(lesson);
  expect(gState.activeLesson).toBe(lesson);
  let steps = 0;
  let progress = gState.progressPercentage ?? 0;
  while (playLessonStep(ratio)) {
    if (++steps > MOST_STEPS) throw new Error('The lesson has no end');
    // A step may leave the bar where it is, as a missed task does, but must not lower it.
    expect(gState.progressPercentage).toBeGreaterThanOrEqual(progress);
    progress = gState.progressPercentage!;
  }
  expect(progress).toBeLessThanOrEqual(100);
  expect(stats.getLessonCompletionHistory(lesson)!.completions).toHaveLength(completionsBefore + 1);
  // The id must be stored once, not merely be there.
  expect(secondaryStorage.getArr('DONE_LESSONS').filter((id) => id === lesson.id)).toHaveLength(1);
  const due = getPointsDue();
  expect(gState.activeLessonHistory!.getNumberOfPoints()).toBe(due.lesson);
  expect(stats.getNumberOfPoints() - pointsBefore).toBe(due.all);
}

/** Tells what went wrong. */
function playCourse(content: ContentData, seed: number): string[] {
  // A spy would keep each of its millions of calls.
  Math.random = createChance(seed);
  begin(content);
  // Lessons with fragments by sign and repetition lessons are left out.
  const lessons = getCourseLessons().filter((lesson) => !lesson.getFragmentsByLuId() && !lesson.getIfRepLesson());
  const failures = lessons.flatMap((lesson, i) => {
    try {
      // With seed 4 the first lesson gets RATIOS[1], which is 0.7. The next seed moves every
      // lesson on by one, so three runs in a row try each with all three learners.
      play(lesson, RATIOS[(i + seed) % RATIOS.length]!);
      return [];
    } catch (error) {
      // The message holds the settings that repeat this run. The whole course is played again,
      // since earlier lessons shape the state.
      return `${lesson.id}, SEED=${seed} RUNS=1: ${error instanceof Error ? error.stack : error}`;
    }
  });
  // Problems that were reported without being thrown fail the test as well.
  return [...failures, ...registry.fastTestReports!.map((values) => `reported: ${values}`)];
}

test.each([
  ['the built-in course', contentData],
  ['a course with everything', everythingContent],
])(
  '%s can be taken from the first sign to the last',
  (_, content) => {
    expect(Array.from({ length: RUNS }, (_, run) => playCourse(content, firstSeed + run)).flat()).toEqual([]);
  },
  60_000 * RUNS,
);
