/*
 * Checks the draw, the storing of drawn values and some experiments that the edition under test
 * doesn't run. The first tests go through initAbStuff or drawAbValues as the app does. The last
 * group takes experiments straight from the array and calls their functions, which bypasses the
 * check of the edition.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { buildAbParams } from '@/core/abParams';
import { State } from '@/core/defaultState';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import type { Course } from '@/course/Course';
import type { LessonHistory } from '@/records/LessonHistory';
import { Stats } from '@/records/Stats';
import { drawAbValues } from './drawAbValues';
import { experimentObjectArr } from './experimentObjectArr';
import { initAbStuff } from './initAbStuff';

// State, stats and drawn values are shared by the whole module graph, so they are renewed before
// each test; otherwise stored numbers from one test would decide the next.
beforeEach(() => {
  Object.assign(gState, new State());
  gState.statsObject = new Stats();
  settings.ab = {};
  registry.saveStatsObjInABit = vi.fn();
});

test('numbers are drawn once and stay with the learner', () => {
  initAbStuff();
  // Takes a copy, so later changes to settings.ab can't alter what is compared.
  const { ...first } = settings.ab;
  expect(Object.keys(first)).toEqual(['Rnd-A', 'Rnd-B']);
  expect(gState.statsObject!.getAb()).toEqual(first);
  expect(registry.saveStatsObjInABit).toHaveBeenCalled();

  // A new mock counts calls of the second run alone. Emptying settings.ab forces a new draw, which
  // the stored numbers must then replace.
  registry.saveStatsObjInABit = vi.fn();
  settings.ab = {};
  initAbStuff();
  expect(settings.ab).toEqual(first);
  expect(registry.saveStatsObjInABit).not.toHaveBeenCalled();
});

// The columns are candidates, random number and result. Weights 1 and 3 sum to 4, so 0.25 lands
// exactly on the border at 1, which still belongs to 'a'. Zero weights and lists of unequal length
// fall back to the first id, and a plain string is left as it was.
test.each([
  [
    [
      ['a', 'b'],
      [1, 3],
    ],
    0.25,
    'a',
  ],
  [
    [
      ['a', 'b'],
      [1, 3],
    ],
    0.26,
    'b',
  ],
  [
    [
      ['a', 'b'],
      [0, 0],
    ],
    0.5,
    'a',
  ],
  [[['a', 'b'], [1]], 0.5, 'a'],
  [0.3, 0.2, true],
  [0.3, 0.4, false],
  ['set by the server', 0.4, 'set by the server'],
])('%j drawn at %d gives %s', (candidates, random, drawn) => {
  vi.spyOn(Math, 'random').mockReturnValue(random);
  settings.ab = { test: candidates };
  drawAbValues();
  expect(settings.ab.test).toBe(drawn);
});

test('a failure costs the experiments, not the start', () => {
  // Without stats, reading the stored values throws inside the run, and initAbStuff has to catch
  // it.
  gState.statsObject = null;
  expect(() => initAbStuff()).not.toThrow();
});

describe('in other editions', () => {
  const byName = new Map(experimentObjectArr.map((experiment) => [experiment.name, experiment]));
  // Applies a variation to parameters built for this call, so the shared abParams aren't handed to
  // it.
  const run = (name: string, varId: string) =>
    byName
      .get(name)!
      .variations.find((variation) => variation.varId === varId)!
      .fun(buildAbParams({}));

  test('the course begins as the variation says, and a returning learner’s as they know it', () => {
    const { variations, excludeFun } = byName.get('Curr-Dec24')!;
    // Stands in for the course with mocks alone, so the test can read which calls a variation made
    // and with what.
    const course = {
      calculateStuff: vi.fn(),
      calculateStuffMaybe: vi.fn(),
      setVersionTags: vi.fn<Course['setVersionTags']>(),
      moveModulesToFront: vi.fn(),
      specifyModuleLessons: vi.fn<Course['specifyModuleLessons']>(),
      changeLessonTitle: vi.fn(),
      changeLessonSubTitle: vi.fn(),
    };
    gState.course = course as never;

    run('Curr-Dec24', 'OLD-ic-n-n-ch');
    const [, lessonIds] = course.specifyModuleLessons.mock.lastCall!;
    expect(lessonIds.slice(0, 3)).toEqual([
      'STATICS_Onboarding_lesson',
      'STATICS_This_looks_like_2',
      'NORMAL_Saying_Hello',
    ]);
    expect(variations).toHaveLength(13);

    expect(excludeFun!()).toBe(true);
    expect(course.setVersionTags).toHaveBeenLastCalledWith(['FEB-25', 'DEC-24', 'OLD']);
    // A single lesson history is enough to change the answer from the newer version tags to the
    // old ones.
    gState.lessonHistoriesByLessonId = { NORMAL_How_are_you: {} as LessonHistory };
    excludeFun!();
    expect(course.setVersionTags).toHaveBeenLastCalledWith(['OLD', 'OLD-ONLY']);
  });

  test.each([
    ['2024-12-13T12:00:00', true],
    ['2024-12-15T12:00:00', false],
  ])('who began on %s is left out of the tests of lessons: %s', (day, isLeftOut) => {
    // The two days lie on either side of the cut-off on 14 December 2024. Having no zone, they are
    // read as local time like the cut-off itself, so the result doesn't depend on where the test
    // runs.
    gState.statsObject = new Stats({ daysUserVisitedApp: [new Date(day)] } as never);
    expect(byName.get('Length-trgt-lsns-t2')!.excludeFun!()).toBe(isLeftOut);
  });
});
