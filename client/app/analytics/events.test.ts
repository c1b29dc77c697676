/*
 * Tests the path of an event from logging to sending, the parameters it gathers on the way, and
 * the tracking of time and visit days. Fake timers start at a fixed moment, so delays and
 * durations come out exact. The tests share `gState`, `settings` and `registry`, which are put
 * back before each test as far as most of them need; a test that changes another setting restores
 * it itself.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { State } from '@/core/defaultState';
import { gState } from '@/core/gState';
import { libraryLoadQueue } from '@/core/libraryLoadQueue';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { outsideServices } from '@/platform/outsideServices';
import { Stats } from '@/records/Stats';
import { addParamsForEvent } from './addParamsForEvent';
import { getActivityTraits } from './identifyUser';
import { initTimeTrackingMaybe } from './initTimeTrackingMaybe';
import { logEventSegment } from './logEventSegment';
import { logToServer } from './logToServer';
import { getMilestones } from './milestones';
import { startAnalytics } from './startAnalytics';

const makeClient = () => ({ track: vi.fn(), identify: vi.fn(), reset: vi.fn() });

const minutes = (n: number) => n * 60_000;

// An empty write key and no client are the starting point; a test that wants events sent sets what
// it needs.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-01-05T10:00:00Z') });
  Object.assign(gState, new State());
  gState.statsObject = new Stats();
  settings.segmentWriteKeyWeb = '';
  delete registry.Segment;
});

test('without a key an event goes to the log of this device only', () => {
  const client = makeClient();
  registry.Segment = client;
  logEventSegment('Did something', { a: 1 });
  // Sending is delayed, so the timers have to run out before the absence of a call proves
  // anything.
  vi.runAllTimers();
  expect(client.track).not.toHaveBeenCalled();
  expect(gState.loggingLog).toMatchObject([
    { id: 'Did something', params: { a: 1 }, comment: 'Not sent since !getIfToTrackUserToSegment()' },
  ]);
});

test('what happens before the client has started is sent in order once it has', async () => {
  settings.segmentWriteKeyWeb = 'k';
  const client = makeClient();
  // The client arrives only through `startAnalytics`, so the first two events have to wait for it.
  vi.spyOn(outsideServices, 'loadAnalytics').mockResolvedValue(client);
  logEventSegment('First');
  logEventSegment('Second');
  await startAnalytics();
  // With true as third argument the event reaches the client without the timers being moved.
  logEventSegment('Third', {}, true);
  expect(client.track.mock.calls.map(([name]) => name)).toEqual(['First', 'Second', 'Third']);
  // The queue has to be empty afterwards, or the waiting events could be sent again.
  expect(libraryLoadQueue.logEventSegment).toEqual([]);
});

test('sessions are recorded only where the edition has a project for them', async () => {
  const start = vi.spyOn(outsideServices, 'startSessionAnalytics');
  // The first start has no project and must not record; only the second, with one, shows up in the
  // calls.
  await startAnalytics();
  settings.clarityIdAndroid = 'project';
  await startAnalytics();
  // `beforeEach` doesn't reset this setting, so it is put back here.
  settings.clarityIdAndroid = null;
  expect(start.mock.calls).toEqual([['project']]);
});

test('an event carries what the caller changes until it is sent', async () => {
  settings.segmentWriteKeyWeb = 'k';
  registry.Segment = makeClient();
  const params: Record<string, unknown> = {};
  logEventSegment('Late', params);
  // Changes the object after the event was logged but before it is sent, which callers may rely
  // on.
  params.more = true;
  vi.advanceTimersByTime(250);
  expect(registry.Segment.track).toHaveBeenCalledWith('Late', expect.objectContaining({ more: true }));
});

test('test runs of the developer tools leave no trace', () => {
  settings.dontUpdateScreen = true;
  logEventSegment('Anything');
  // Put back before the assertion, so that a failing one doesn't leave the setting on for later
  // tests.
  settings.dontUpdateScreen = false;
  expect(gState.loggingLog).toEqual([]);
});

// Each case gives the state, the arguments, the parameters expected and the names that must be
// missing. On a later visit the page changes lie at minutes 1 and 2, so 60 seconds were spent on
// the previous page. A first visit has one change and therefore no such duration. A page named by
// the caller suppresses the previous page and all durations, and a single button press leaves no
// second-last one.
test.each<[string, Partial<typeof gState>, Parameters<typeof addParamsForEvent>, object, string[]]>([
  [
    'the first visit',
    { activePage: 'A', pageHistory: ['A'], pageHistoryMs: [Date.parse('2026-01-05T09:59:00Z')] },
    [{}, true],
    { activePage: 'A', previousPage: null },
    ['secondsSpentOnPreviousPage', 'secondsSpentOnPage'],
  ],
  [
    'a later visit',
    { activePage: 'B', pageHistory: ['A', 'B'], pageHistoryMs: [minutes(1), minutes(2)] },
    [{}, true],
    { previousPage: 'A', secondsSpentOnPreviousPage: 60 },
    ['minuteCount_app', 'AB_x'],
  ],
  [
    'a visit home',
    { activePage: 'HomePage', pageHistory: ['HomePage'] },
    [{}, true],
    { minuteCount_lessons: 1.51, minuteCount_app: 0, AB_one: 'T', AB_none: 'F', AB_n: '37', AB_open: '(undefined)' },
    [],
  ],
  [
    'a page given by the caller',
    { activePage: 'B', pageHistory: ['A', 'B'], pageHistoryMs: [1] },
    [{ activePage: 'X' }],
    { activePage: 'X' },
    ['previousPage', 'secondsSpentOnPage'],
  ],
  [
    'one button press',
    { buttonPressHistory: ['b <A>'] },
    [{}],
    { lastButtonPress: 'b <A>' },
    ['secondLastButtonPress'],
  ],
])('%s', (_, state, args, present, absent) => {
  Object.assign(gState, state);
  // 90.5 seconds, which the visit home reports as 1.51 minutes; the app category has no entry and
  // comes out as 0.
  gState.statsObject!.timeTracking = { 'Time in lessons': 90_500 };
  // One value for each way of shortening: 1 becomes T, 0 becomes F, 37 becomes its digits and
  // undefined a text of its own.
  settings.ab = { one: 1, none: 0, n: 37, open: undefined };
  const params = addParamsForEvent(...args)!;
  expect(params).toMatchObject(present);
  for (const name of absent) expect(params).not.toHaveProperty(name);
});

test('logs for the server name their user and carry no token', async () => {
  const fetched = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('Success'));
  Object.assign(gState, { authToken: 'secret', userId: 'u1' });
  const log = { type: 'Automated complaint' };
  logToServer(log);
  // The answer is noted on the log object itself, so waiting for that property also waits for the
  // request.
  await vi.waitFor(() => expect(log).toHaveProperty('wasSuccesfullyUpdatedToServer', true));
  const [url, { headers, body }] = fetched.mock.calls[0] as unknown as [string, { headers: object; body: string }];
  expect(url).toMatch(/\/api\/auth\/addLogObj$/);
  expect(headers).toMatchObject({ 'x-auth': 'secret' });
  expect(body).toContain('u1');
  // The token travels in the `x-auth` header alone, while the body names the user.
  expect(body).not.toContain('secret');
});

test('time counts by page, and passing a mark is told once', () => {
  expect(Object.keys(getMilestones())).toHaveLength(48);
  // 1.5 weeks are 10.5 days of 86,400,000 ms each; a month counts as 30 days.
  expect(getMilestones()).toMatchObject({ '30 seconds': 30_000, '1.5 weeks': 907_200_000, '1 month': 2_592_000_000 });
  // App time starts 4 seconds ahead, so it passes the 30-second mark before lesson time does.
  gState.trackingObjLocal = { 'Time in app': 4000 };
  gState.activePage = 'LessonPage';
  initTimeTrackingMaybe();
  vi.advanceTimersByTime(32_000);
  gState.activePage = 'HomePage';
  vi.advanceTimersByTime(8000);
  // Lesson time stops at 32 seconds when the page changes, while app time runs on: 4 + 32 + 8 = 44
  // seconds.
  expect(gState.statsObject!.getTimeTrackingObj()).toMatchObject({ 'Time in lessons': 32_000, 'Time in app': 44_000 });
  const told = gState.loggingLog.filter(({ id }) => id === 'Time spent milestone');
  // Both categories pass 30 seconds, yet one event is told, for lesson time; the mark reached by
  // app time travels along as a parameter.
  expect(told).toHaveLength(1);
  expect(told[0]!.params).toMatchObject({
    milestone: '30 seconds',
    what: 'Time in lessons',
    'Last milestone Time in app': '30 seconds',
  });
});

test('visit days as traits', () => {
  // The gaps are 1, 2 and 7 days: together 10, on average 3.3, with a median of 2.
  const days = [0, 1, 3, 10].map((day) => new Date(day * 86_400_000));
  expect(getActivityTraits(days)).toEqual({
    numberOfDaysWithActivity: 4,
    daysBetweenFirstAndLastDayOfActivity: 10,
    averageNumberOfDaysBetweenDaysOfActivity: 3.3,
    medianNumberOfDaysBetweenActivity: 2,
  });
});
