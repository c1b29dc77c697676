/*
 * Checks who counts as a developer and who as the lead: by address, by device, or by a window of
 * time after the build's date. Each case starts from fresh modules, because the verdict on the
 * first account is kept for the run.
 */
import { afterEach, expect, test, vi } from 'vitest';

// The cases with a window fake the clock, and no later test may inherit it.
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Fills in accounts and state before the two checks are imported and called, so that both see the
 * case's own values.
 */
async function ask(accounts: object, state: object) {
  vi.resetModules();
  const { developerAccounts } = await import('./edition/developerAccounts');
  Object.assign(developerAccounts, accounts);
  Object.assign((await import('./gState')).gState, { authToken: 't', ...state });
  return { isDevUser: (await import('./isDevUser')).isDevUser(), isLead: (await import('./getIfRundo')).getIfRundo() };
}

const maker = {
  developerEmailDomain: 'maker.tld',
  developerDomainExceptions: ['demo@maker.tld'],
  leadDeveloperNameMarker: 'lea',
  leadDeveloperDeviceIds: ['d1'],
};

test.each([
  ['nobody is configured', {}, { userEmail: 'lea@maker.tld' }, false, false],
  ['a colleague', maker, { userEmail: 'ada@maker.tld' }, true, false],
  ['the lead', maker, { userEmail: 'lea@maker.tld' }, true, true],
  ['the lead’s device', maker, { userEmail: null, appInstance: { id: 'd1' } }, true, true],
  ['the demo account', maker, { userEmail: 'demo@maker.tld' }, false, false],
  ['a look-alike address', maker, { userEmail: 'lea@maker.tld.evil.org' }, false, false],
  [
    'an address that no mail has proved',
    maker,
    { userEmail: 'lea@maker.tld', loggedInWithoutCode: true },
    false,
    false,
  ],
])('%s', async (_, accounts, state, isDevUser, isLead) => {
  expect(await ask(accounts, state)).toEqual({ isDevUser, isLead });
});

test.each([
  ['years behind', -5 * 365 * 24, false],
  ['within the window', 1, true],
  ['after the window', 3, false],
])('a build with a developer window, on a clock that is %s', async (_, hours, isOpen) => {
  vi.resetModules();
  const { settings } = await import('./settings');
  // The window ends two hours after the build's date: one hour in it is open, after three it is
  // closed, and a clock five years behind finds it closed too.
  settings.devMS = settings.codeDateMs + 2 * 3_600_000;
  // Only `Date` is faked; real timers go on.
  vi.useFakeTimers({ toFake: ['Date'], now: settings.codeDateMs + hours * 3_600_000 });
  expect((await import('./getIfRundo')).getIfRundo()).toBe(isOpen);
});
