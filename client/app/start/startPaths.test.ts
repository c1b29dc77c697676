/*
 * Runs the guest path and the signed-in path of the start-up with their helpers mocked, and checks
 * the order in which those are called. Nearly every mock adds its name to the shared list `calls`,
 * and a name put into `failing` makes that mock throw. The list, the set, gState and the registry
 * are shared by the tests, so they are put back before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { Stats } from '@/records/Stats';
import { initAuthenticatedUser } from './initAuthenticatedUser';
import { initNonAuthenticatedUser } from './initNonAuthenticatedUser';

/**
 * Vitest moves vi.mock calls above the imports, so what their factories use has to be created in
 * vi.hoisted, which runs just as early.
 */
const { calls, failing, log } = vi.hoisted(() => {
  const calls: string[] = [];
  const failing = new Set<string>();
  const log =
    (name: string, result?: unknown) =>
    (...args: unknown[]) => {
      // Only string arguments enter the list: goFurther('First page authenticated user') becomes
      // "go First page authenticated user", while an error object passed to report leaves no
      // trace.
      calls.push([name, ...args.filter((arg) => typeof arg === 'string')].join(' '));
      // The call is recorded before it throws, so a failing step still shows up in `calls`.
      if (failing.has(name)) throw new Error(name);
      return result;
    };
  return { calls, failing, log };
});
// With an empty module here none of the real services load; the registry functions the paths need
// are set in beforeEach.
vi.mock('./services', () => ({}));
vi.mock('@/core/report', () => ({ report: log('REPORT') }));
vi.mock('@/core/secondaryStorage', () => ({ secondaryStorage: { init: log('string sets') } }));
// The rest of the module stays real; only isPhoneApp is fixed to true.
vi.mock('@/platform/os', async (original) => ({ ...(await original()), isPhoneApp: true }));
// The async wrapper turns a throw from log into a rejected promise, as a failed request would
// give. Mocks without it throw at once.
vi.mock('./fetchAndSaveContentData', () => ({ fetchAndSaveContentData: async () => log('content')() }));
vi.mock('./initAsyncStorageVars', () => ({ initAsyncStorageVars: async () => log('restore')() }));
vi.mock('./startInitialPageWatchdog', () => ({ startInitialPageWatchdog: log('watchdog') }));
vi.mock('@/navigation/goFurther', () => ({ goFurther: log('go') }));
vi.mock('@/account/saveAuthToken', () => ({
  // Keeps the token in gState only, where the mock of fetchAndSaveUserInfo can take it away again.
  saveAuthToken: async (token: string) => {
    gState.authToken = token;
  },
}));
vi.mock('@/account/fetchAndSaveUserInfo', () => ({
  restoreUserInfo: async () => log('who it is')(),
  async fetchAndSaveUserInfo() {
    log('user info')();
    // "token" and "quick answer" are switches, not names of calls, so they throw nothing. The
    // first drops the token during the request, as a log-out would; the second holds the user id
    // back for 5000 ms.
    if (failing.has('token')) gState.authToken = null;
    if (failing.has('quick answer')) await new Promise((done) => setTimeout(done, 5000));
    gState.userId = 'ada';
  },
}));
vi.mock('@/analytics/doMobileAnalyticsStuff', () => ({ doMobileAnalyticsStuff: log('phone analytics') }));
vi.mock('@/analytics/experiments/initAbStuff', () => ({ initAbStuff: log('experiments') }));
vi.mock('@/analytics/identifyUser', () => ({
  identifyUserWithActivityStats: log('identify'),
  logAuthenticatedEvent: log('authenticated'),
}));
vi.mock('@/analytics/initTimeTrackingMaybe', () => ({ initTimeTrackingMaybe: log('time tracking') }));
vi.mock('@/records/refetchMaybe', () => ({}));
vi.mock('@/records/addOrUpdateAppInstance', () => ({ addOrUpdateAppInstance: async () => log('device record')() }));
vi.mock('@/records/addUserObjectsToState', () => ({ addUserObjectsToState: log('use records') }));
vi.mock('@/records/dealWithObjectsToBePushedToServerLater', () => ({
  dealWithObjectsToBePushedToServerLater: log('push held-back records'),
}));
vi.mock('@/records/fetchAndSaveUserObjects', () => ({ fetchAndSaveUserObjects: async () => log('records')() }));
vi.mock('@/records/fetchStatsObjectFromServer', () => ({ fetchStatsObjectFromServer: log('server statistics') }));
// Resolves to an empty object, meaning a device that has kept no records.
vi.mock('@/records/fetchUserObjectsFromAsyncStorage', () => ({
  fetchUserObjectsFromAsyncStorage: async () => log('stored records', {})(),
}));
vi.mock('@/records/initStatsObjIfNotAlreadyInited', () => ({ initStatsObjIfNotAlreadyInited: log('statistics') }));
vi.mock('@/records/saveUserObjectsInABit', () => ({ saveUserObjectsInABit: log('save statistics') }));

beforeEach(() => {
  // Emptied in place because the mocks hold on to this very array; a new one would never receive
  // their entries.
  calls.length = 0;
  failing.clear();
  Object.assign(gState, {
    activePage: '',
    authToken: null,
    userId: null,
    authenticatedUserWasInited: false,
    isInOnboarding: false,
    loggedInWithoutCode: false,
  });
  gState.statsObject = {} as Stats;
  Object.assign(registry, {
    registerUserAsVisitingTodayIfNotAlreadyDone: log('visit day'),
    setNotificationsMaybe: log('reminders'),
    fetchCollectionsForUser: log('collections'),
  });
});

test('a guest: content first, then what the device kept, the first page, and the side jobs before the caller', async () => {
  await initNonAuthenticatedUser();
  // Pushed only once the awaited path has resolved, so its place at the end proves that the side
  // jobs ran before the caller went on.
  calls.push('caller');
  expect(calls).toEqual([
    'content',
    'restore',
    'string sets',
    'stored records',
    'use records',
    'statistics',
    'experiments',
    'device record',
    'visit day',
    'go First page non-authenticated user',
    'reminders USER-INIT',
    'save statistics',
    'server statistics',
    'phone analytics',
    'time tracking',
    'caller',
  ]);
});

test('a signed-in user: the three requests together, the first page, and the side jobs before the caller', async () => {
  await initAuthenticatedUser('token');
  calls.push('caller');
  // "user info", "content" and "records" stand next to each other because the requests are started
  // together; the first page comes only after the steps that follow them.
  expect(calls).toEqual([
    'restore',
    'who it is',
    'watchdog',
    'string sets',
    'user info',
    'content',
    'records',
    'statistics',
    'experiments',
    'device record',
    'go First page authenticated user',
    'visit day',
    'push held-back records',
    'identify',
    'reminders USER-INIT',
    'save statistics',
    'authenticated',
    'collections',
    'phone analytics',
    'time tracking',
    'caller',
  ]);
  expect(gState.authenticatedUserWasInited).toBe(true);
});

test('who the server names late is named to the analytics service then', async () => {
  vi.useFakeTimers();
  failing.add('quick answer');
  // Not awaited, because under fake timers the delayed answer arrives only when the test moves the
  // clock.
  initAuthenticatedUser('token');
  // At 4000 ms the answer, due after 5000 ms, is still out, yet the path has already reached its
  // side jobs. The further 2000 ms below pass the 5000 mark, and with the list emptied in between
  // only the late "identify" is left.
  await vi.advanceTimersByTimeAsync(4000);
  expect(calls).toContain('authenticated');
  calls.length = 0;
  await vi.advanceTimersByTimeAsync(2000);
  expect(calls).toEqual(['identify']);
  vi.useRealTimers();
});

test('without network the first page comes all the same, and held-back records stay', async () => {
  // Both requests fail, but the path must still resolve: a rejection would fail the test at the
  // await.
  failing.add('user info').add('records');
  await initAuthenticatedUser('token');
  expect(calls).toContain('go First page authenticated user');
  expect(calls).not.toContain('push held-back records');
});

test.each([
  ['during the onboarding', { isInOnboarding: true }],
  ['that comes late, without a code', { loggedInWithoutCode: true, activePage: 'LessonPage' }],
])('a log-in %s leaves the page alone', async (_, state) => {
  Object.assign(gState, state);
  await initAuthenticatedUser('token');
  // Joined into one string, so that the text is found inside any entry, whichever of the two page
  // names it has.
  expect(calls.join()).not.toContain('First page');
});

test('a log-out meanwhile ends the signed-in path without a page or a report', async () => {
  failing.add('token');
  await initAuthenticatedUser('old');
  // "records" is the last of the three requests, so nothing ran after them: no statistics, no page
  // and no REPORT entry.
  expect(calls.at(-1)).toBe('records');
  expect(gState.authenticatedUserWasInited).toBe(false);
});

// "experiments" comes before the first page, so its error reaches the caller. "authenticated"
// comes after it: the path still resolves, but the side jobs behind the failing one, such as
// "collections", are skipped.
test('a failure before the first page fails the path, one after it is only reported', async () => {
  failing.add('experiments');
  await expect(initNonAuthenticatedUser()).rejects.toThrow('experiments');
  expect(calls.at(-1)).toBe('REPORT initNonAuthenticatedUser');

  failing.clear();
  failing.add('authenticated');
  await initAuthenticatedUser('token');
  expect(calls).toContain('REPORT initAuthenticatedUser, afterFetchingUserData()');
  expect(calls).not.toContain('collections');
  expect(gState.authenticatedUserWasInited).toBe(true);
});
