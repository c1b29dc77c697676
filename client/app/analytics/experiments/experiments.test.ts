import { beforeEach, expect, test, vi } from 'vitest';
import { State } from '@/core/defaultState';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { Stats } from '@/records/Stats';
import { drawAbValues } from './drawAbValues';
import { initAbStuff } from './initAbStuff';

beforeEach(() => {
  Object.assign(gState, new State());
  gState.statsObject = new Stats();
  settings.ab = {};
  registry.saveStatsObjInABit = vi.fn();
});

test('numbers are drawn once and stay with the learner', () => {
  initAbStuff();
  const { ...first } = settings.ab;
  expect(Object.keys(first)).toEqual(['Rnd-A', 'Rnd-B']);
  expect(gState.statsObject!.getAb()).toEqual(first);
  expect(registry.saveStatsObjInABit).toHaveBeenCalled();

  registry.saveStatsObjInABit = vi.fn();
  settings.ab = {};
  initAbStuff();
  expect(settings.ab).toEqual(first);
  expect(registry.saveStatsObjInABit).not.toHaveBeenCalled();
});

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
  gState.statsObject = null;
  expect(() => initAbStuff()).not.toThrow();
});
