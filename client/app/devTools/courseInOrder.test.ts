/*
 * Plays through the real course data to check where "Continue" leads. One test walks from the
 * first lesson to the last, the other finishes each lesson twice and looks at what follows. Both
 * move through the global gState and share goOn(), which presses on until another lesson is
 * active. The set-up runs once for both, so the second test starts from the state the first one
 * leaves behind.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { secondaryStorage } from '@/core/secondaryStorage';
import { getCourse } from '@/course/getCourse';
import { getCourseLessons } from '@/course/getCourseLessons';
import type { Lesson } from '@/course/Lesson';
import type { Module } from '@/course/Module';
import { sendPlaceFinishedLesson } from '@/course/sendPlaceFinishedLesson';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import { enterLesson } from '@/engine/enterLesson';
import { onPressContinueIcon } from '@/engine/onPressContinueIcon';
import { holdPages } from '@/engine/testing/holdPages';
import { setActiveModule } from '@/home/setActiveModule';
import { Stats } from '@/records/Stats';
import { playLessonStep } from './playLessonStep';

beforeAll(() => {
  // A fixed clock makes the runs repeatable. The month counts from zero, so 5 is June.
  vi.useFakeTimers({ now: Date.UTC(2025, 5, 1, 12) });
  holdContent(contentData);
  holdPages();
  gState.statsObject = new Stats();
  secondaryStorage.obj = {};
  gState.authToken = 'token';
});

/** Presses "Continue" from the end of a lesson into the next one. Tells the modules that were announced on the way. */
function goOn(): { next: Lesson; announced: Module[] } {
  const announced: Module[] = [];
  const finished = gState.activeLesson;
  // Another lesson becoming active is the only way out, so this may be called only where a lesson
  // follows. Both tests leave out the last one for that reason.
  while (gState.activeLesson === finished) {
    gState.activeFlowPlan!.goNextPage();
    if (gState.activePage === 'NewModulePage') announced.push(gState.activeModule!);
  }
  return { next: gState.activeLesson!, announced };
}

test('the course leads from its first lesson to its last, and announces each module once', { timeout: 60_000 }, () => {
  const [first, ...others] = getCourse().getModules();
  const way = getCourseLessons();
  const seen: Lesson[] = [];
  const announced: Module[] = [];
  setActiveModule(first!);
  enterLesson(way[0]!);
  // push returns the new length, so one expression records the lesson and decides whether to go
  // on. With three lessons the body runs after the first and second; the third is recorded but not
  // played.
  while (seen.push(gState.activeLesson!) < way.length) {
    // All the work is in the condition: it plays step after step until there is none left.
    while (playLessonStep(1));
    if (gState.activePage === 'LessonPage') onPressContinueIcon();
    announced.push(...goOn().announced);
  }
  expect(seen.map((lesson) => lesson.id)).toEqual(way.map((lesson) => lesson.id));
  // The first module is missing from the expected list because the test enters it directly,
  // without an announcement.
  expect(announced.map((module) => module.id)).toEqual(others.map((module) => module.id));
});

test('who takes a finished lesson again, twice in a row, goes on from there', { timeout: 60_000 }, () => {
  const places = getCourse()
    .getModules()
    .flatMap((module) => module.getLessons().map((lesson) => ({ module, lesson })));
  // Each lesson that leads astray adds a line and a right one adds nothing, so a failure lists all
  // wrong turns at once instead of stopping at the first.
  const astray = places.slice(0, -1).flatMap(({ module, lesson }, i) => {
    setActiveModule(module);
    // The texts only say what the two rounds stand for; the loop body doesn't use them.
    for (const _ of ['from the module page', 'by "Repeat lesson"']) {
      enterLesson(lesson);
      expect(gState.activeModule?.id).toBe(module.id);
      sendPlaceFinishedLesson();
    }
    const { next, announced } = goOn();
    // The slice starts at the front, so i is the same place in the full list and i + 1 is the
    // lesson due next, perhaps in the next module.
    const due = places[i + 1]!;
    // Lesson and module are compared as objects, not by id. An announcement counts as wrong even
    // where a module begins, since this learner has been there before.
    const isRight = next === due.lesson && gState.activeModule === due.module && !announced.length;
    return isRight ? [] : `${module.id} ${lesson.id} → ${gState.activeModule?.id} ${next.id}`;
  });
  expect(astray).toEqual([]);
});
