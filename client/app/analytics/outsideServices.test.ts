// @vitest-environment happy-dom
// @vitest-environment-options {"settings": {"handleDisabledFileLoadingAsSuccess": true}}
import { beforeEach, expect, test, vi } from 'vitest';
import { firebaseProjects } from '@/core/edition/firebaseProjects';
import { settings } from '@/core/settings';
import { outsideServices } from '@/platform/outsideServices';
import { logCustomFirebaseEvent } from './outsideEvents';

/** The services' own code runs, up to the line. */
const ask = vi.fn(async (_url: string, _options?: RequestInit) => Response.json({ measurementId: 'G-1' }));
beforeEach(() => {
  ask.mockClear();
  // Both ways to reach `fetch` are replaced, so requests meet the mock whether code calls the
  // global or the window's own.
  vi.stubGlobal('fetch', ask);
  window.fetch = ask as never;
});

// The steps build on each other: first only the app id is set, then the project gets its key and
// id, and last the edition is switched off. The settings stay changed afterwards.
test('the project of the edition hears of events, where there is one', async () => {
  settings.firebaseAppId = '1:2:web:3';
  await logCustomFirebaseEvent('too early');
  expect(ask).not.toHaveBeenCalled();

  firebaseProjects.isGermany = { ...firebaseProjects.isGermany!, apiKey: 'made up', projectId: 'p' };
  await logCustomFirebaseEvent('streak_of_2', { n: 2 });
  // Entries of `dataLayer` may be array-like objects, so their values are copied into plain arrays
  // to compare them.
  const getEvents = () => ((window as { dataLayer?: object[] }).dataLayer ?? []).map((args) => Object.values(args));
  // The service sends after the call has resolved, hence the wait. "G-1" is the id from the mocked
  // reply.
  await vi.waitFor(() => expect(getEvents()).toContainEqual(['event', 'streak_of_2', { n: 2, send_to: 'G-1' }]));
  expect(new Headers(ask.mock.calls[0]![1]!.headers).get('x-goog-api-key')).toBe('made up');

  settings.isGermany = false;
  await expect(logCustomFirebaseEvent('nobody’s')).rejects.toThrow('85f2bc14995c4');
});

test('events after a reset are a stranger’s', async () => {
  const client = await outsideServices.loadAnalytics('key');
  client.identify('ada', {});
  client.track('Before', {});
  client.reset();
  client.track('After', {});
  // One request each for `identify` and the two `track` calls; `reset` makes none.
  await vi.waitFor(() => expect(ask).toHaveBeenCalledTimes(3));
  const [, before, after] = ask.mock.calls.map(([, options]) => JSON.parse(String(options!.body)));
  // A user id that is left out and one that is null count as the same.
  expect([before.userId, after.userId ?? null]).toEqual(['ada', null]);
  expect(after.anonymousId).not.toBe(before.anonymousId);
});
