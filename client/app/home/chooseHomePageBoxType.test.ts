/*
 * Checks which box the home page gets on each of the first six days of visits, on a phone and in
 * the browser. The helper fixes the platform and the random number, loads the module afresh, fills
 * its state and joins the six answers into one text to compare.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { gState } from '@/core/gState';

afterEach(() => {
  vi.restoreAllMocks();
  Reflect.deleteProperty(globalThis, 'platformOverride');
});

/** For one to six days of visits. */
async function getTypes(os: 'ios' | 'web', signs: number, chance = 0.9): Promise<string> {
  Object.assign(globalThis, { platformOverride: { os, devMode: false } });
  // isWebBuild and isDevMode get their values when their modules load, so the cached modules must
  // go before the import below.
  vi.resetModules();
  vi.spyOn(Math, 'random').mockReturnValue(chance);
  const { chooseHomePageBoxType } = await import('./chooseHomePageBoxType');
  const state = (globalThis as unknown as { appRegistry: { gState: typeof gState } }).appRegistry.gState;
  state.languageUnitHistoryObjects = Array(signs).fill({});
  return [1, 2, 3, 4, 5, 6]
    .map((days) => {
      state.statsObject = {
        getDaysUserVisitedApp: () => Array(days),
        getNumberOfDatesUserVisitedApp: () => days,
      } as never;
      return chooseHomePageBoxType();
    })
    .join(' ');
}

test('a phone points to practice once, then to sharing every other day', async () => {
  expect(await getTypes('ios', 5)).toBe('NONE PRACTICE NONE SHARE NONE SHARE');
  expect(await getTypes('ios', 4)).toBe('NONE SHARE NONE SHARE NONE SHARE');
});

test('the browser points to practice mostly, and never to sharing', async () => {
  expect(await getTypes('web', 5)).toBe('NONE PRACTICE NONE NONE NONE NONE');
  // 0.69 is just under the share of 0.7, so practice wins on all six days.
  expect(await getTypes('web', 5, 0.69)).toBe(Array(6).fill('PRACTICE').join(' '));
  expect(await getTypes('web', 4, 0)).toBe(Array(6).fill('NONE').join(' '));
});
