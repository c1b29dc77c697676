import { expect, test, vi } from 'vitest';
import { applyStateVars } from './applyStateVars';
import { defaultState, freshCopy, State } from './defaultState';
import { gState } from './gState';

test('what one user leaves behind reaches no default', () => {
  gState.buttonPressHistory.push('a');
  gState.userSearches.found['ada@example.org'] = true;
  gState.congratularyStrLog.add('Super!');
  gState.assetDownloadStateObjects['SIGN-MP4-VIDEO']!.x = {} as never;
  for (const fresh of [new State() as typeof gState, freshCopy(defaultState)]) {
    expect(fresh.buttonPressHistory).toEqual([]);
    expect(fresh.userSearches.found).toEqual({});
    expect([...fresh.congratularyStrLog]).toEqual([]);
    expect(fresh.assetDownloadStateObjects['SIGN-MP4-VIDEO']).toEqual({});
  }
});

test('a typed word is never found among the built-in names of a record', () => {
  expect(gState.signResultsByQuery.constructor).toBeUndefined();
});

test('stored fields are restored by name, and only those that exist', () => {
  applyStateVars(JSON.parse('{"tosCheckButtonValue": 0, "oldField": 1, "__proto__": {"userEmail": "x"}}'));
  expect(gState.tosCheckButtonValue).toBe(0);
  expect(gState).not.toHaveProperty('oldField');
  expect(Object.getPrototypeOf(gState)).toBe(State.prototype);
});

test('developers start where they want', async () => {
  vi.resetModules();
  vi.stubGlobal('platformOverride', { devMode: true });
  const { devParams } = await import('./devParams');
  devParams.gStateOverwrites = { activePage: 'ProfilePage' };
  expect((await import('./gState')).gState.activePage).toBe('ProfilePage');
});
