/*
 * Checks which outside services hear of a log-in, with the measurement, social and attribution
 * libraries replaced by recorders. Each recorder pushes its name and arguments onto `calls.list`,
 * which the tests then compare. Most calls under test are not awaited, so the tests wait for the
 * list to fill or for a short pause.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { State } from '@/core/defaultState';
import { addEvals } from '@/core/evalsObj';
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { outsideServices } from '@/platform/outsideServices';
import { doMobileAnalyticsStuff } from './doMobileAnalyticsStuff';
import { logCustomFirebaseEvent } from './outsideEvents';

/**
 * `vi.mock` is moved above the imports, so what its factories use has to be hoisted as well.
 */
const calls = vi.hoisted(() => ({ list: [] as unknown[][], permission: 3 }));
const record =
  (name: string) =>
  async (...args: unknown[]) =>
    void calls.list.push([name, ...args]);

vi.mock('@/platform/outsideServices', () => ({
  outsideServices: {
    loadMeasurement: async () => ({
      logSignUp: record('sign-up'),
      logLogIn: record('log-in'),
      logEvent: record('event'),
    }),
    loadSocialService: async () => ({ start: record('social start'), logRegistration: record('registration') }),
  },
}));
vi.mock('@/platform/adjust', () => ({
  loadAdjust: async () => ({
    AdjustEvent: class {
      constructor(readonly token: string) {}
    },
    Adjust: {
      trackEvent: ({ token }: { token: string }) => calls.list.push(['attribution', token]),
      // A permission of 0 stands for a library that never calls back.
      getAppTrackingAuthorizationStatus: (answer: (status: number) => void) =>
        calls.permission && answer(calls.permission),
    },
  }),
}));

const keys = {
  facebookAppId: 'fb',
  firebaseAppId: 'fire',
  adjustId: 'adj',
  adjustEvents: { account_authentication: 'abc123' },
};

// State and settings are overwritten in place, because the modules under test hold references to
// these same objects.
beforeEach(() => {
  calls.list = [];
  Object.assign(gState, new State());
  Object.assign(settings, keys);
});

test('each service hears once of a log-in, by the keys it has', async () => {
  // GiveNamePage counts as signing up, so the measurement service hears of a sign-up and not of a
  // log-in.
  Object.assign(gState, { authToken: 't', pageHistory: ['GiveNamePage', 'AuthCodePage'] });
  doMobileAnalyticsStuff();
  // The second call finds the log-in already marked as logged and the social service started, so
  // the total stays at four.
  doMobileAnalyticsStuff();
  await vi.waitFor(() => expect(calls.list).toHaveLength(4));
  // The services load independently of each other, so the order of their calls is left open.
  expect(calls.list).toEqual(
    expect.arrayContaining([
      ['sign-up', 'phone'],
      ['social start', 'fb', false],
      ['registration', 'email'],
      ['attribution', 'abc123'],
    ]),
  );
});

test.each([
  ['a guest', {}],
  ['a returning learner', { authToken: 't', lastAuthHasBeenLogged: true }],
])('the measurement service starts for %s, and hears of no log-in', async (_, state) => {
  Object.assign(gState, state);
  const start = vi.spyOn(outsideServices, 'loadMeasurement');
  doMobileAnalyticsStuff();
  // Nothing is expected to happen, so there is no call to wait for; the pause lets pending
  // promises finish.
  await new Promise((done) => setTimeout(done, 20));
  expect(start).toHaveBeenCalledOnce();
  expect(calls.list.flat()).not.toContain('log-in');
  start.mockRestore();
});

test('without keys no service is called', async () => {
  Object.assign(settings, { facebookAppId: '', firebaseAppId: '', adjustId: '' });
  gState.authToken = 't';
  doMobileAnalyticsStuff();
  await new Promise((done) => setTimeout(done, 20));
  expect(calls.list).toEqual([]);
});

test("a hook can send an event of its own to the measurement service, in place of the app's", async () => {
  addEvals({
    logCustomFirebaseEvent: `({ eventName }, { firebaseAnalytics }) => {
      if (eventName === 'old') return firebaseAnalytics.logEvent('new', { n: 1 });
    }`,
  });
  // For this name the hook returns nothing, so the app's own event goes out; for the next one the
  // hook's event replaces it.
  await logCustomFirebaseEvent('other');
  await logCustomFirebaseEvent('old');
  await vi.waitFor(() => expect(calls.list).toHaveLength(2));
  expect(calls.list).toEqual([
    ['event', 'other', {}],
    ['event', 'new', { n: 1 }],
  ]);
});

test.each([
  ['ios', 3, true],
  ['ios', 2, false],
  // The library has no answer there.
  ['android', 0, false],
])('on %s the social service starts, and tracks only who allowed it: %i', async (os, permission, isTracked) => {
  calls.permission = permission;
  vi.stubGlobal('platformOverride', { os });
  // The platform and the mark that the social service has started are kept at module level, so
  // each case needs newly loaded modules.
  vi.resetModules();
  const fresh = await import('./doMobileAnalyticsStuff');
  // The reset also gives new settings, and the keys have to go into those.
  const { settings: freshSettings } = await import('@/core/settings');
  Object.assign(freshSettings, keys);
  fresh.doMobileAnalyticsStuff();
  await vi.waitFor(() => expect(calls.list).toContainEqual(['social start', 'fb', isTracked]));
});
