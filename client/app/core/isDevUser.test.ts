import { expect, test, vi } from 'vitest';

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
