/*
 * Runs the opening and closing handlers against the real gState, with analytics, stored state and
 * error reports replaced by mocks. A fake clock makes the elapsed times exact. Since gState is
 * shared by the tests, each one sets the fields it depends on beyond those the setup resets.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import type { Stats } from '@/records/Stats';
import { onAppClosed } from './onAppClosed';
import { onAppOpened } from './onAppOpened';

/**
 * Vitest moves vi.mock calls above the imports, so the mocks their factories use must be hoisted
 * as well.
 */
const { logEventSegment, setStateVar, report } = vi.hoisted(() => ({
  logEventSegment: vi.fn(),
  setStateVar: vi.fn(async () => {}),
  report: vi.fn(),
}));
vi.mock('@/analytics/logEventSegment', () => ({ logEventSegment }));
vi.mock('@/core/stateVars', () => ({ setStateVar }));
vi.mock('@/core/report', () => ({ report }));

beforeEach(() => {
  vi.useFakeTimers({ now: 1_000_000 });
  vi.clearAllMocks();
  Object.assign(gState, { lastOpenMs: Date.now(), lastCloseMs: undefined, isInOnboarding: false });
  // The cast lets two methods stand in for the whole Stats; these are the ones onAppClosed calls.
  gState.statsObject = { getNumberOfDatesUserVisitedApp: () => 3, getDaysSinceFirstAppVisit: () => 2.34 } as Stats;
});

// The clock starts at 1,000,000. After 20,000 ms the old start is kept; 40,000 ms exceeds the
// 35,000 limit, so the start becomes 1,040,000.
test.each([
  [20_000, 1_000_000],
  [40_000, 1_040_000],
])('back after %i ms the opening began at %i; the counters start again', (away, lastOpenMs) => {
  gState.lessonCompletionsCountSinceOpen = 2;
  vi.advanceTimersByTime(away);
  onAppOpened();
  expect(gState).toMatchObject({ lastOpenMs, lessonCompletionsCountSinceOpen: 0 });
  expect(logEventSegment).toHaveBeenCalledWith('App was opened', {});
});

test('closing sums up what was learned', () => {
  // Two of the four events have a lessonId, but only the first has zero earlier completions, hence
  // 1 and 0.25 for new lessons. The last event matches no row yet still counts in the divisor.
  gState.learnEventsParamsArr = [
    { whatUserDid: 'Responded to task', lessonId: 'L1', numberPreviousLessonCompletions: 0 },
    { whatUserDid: 'Responded to task', lessonId: 'L1', numberPreviousLessonCompletions: 1 },
    { whatUserDid: 'Answered flashcard', isDoingRepetition: true },
    { whatUserDid: 'Saw instruction' },
  ];
  vi.advanceTimersByTime(90_000);
  onAppClosed();
  expect(logEventSegment).toHaveBeenCalledWith(
    'App was closed',
    expect.objectContaining({
      learnEventCount: 4,
      taskAnswerCount: 2,
      taskAnswerFraction: 0.5,
      flashCardAnswerFraction: 0.25,
      repetitionEventCount: 1,
      lessonEventCount: 2,
      lessonEventCountInNewLessons: 1,
      lessonEventFractionInNewLessons: 0.25,
      minutesSinceOpen: 1.5,
      numberOfDatesUserVisitedApp: 3,
      daysSinceFirstVisit: '2.3',
    }),
    true,
  );
  expect(setStateVar).not.toHaveBeenCalled();
});

test('closing without learning sends no fractions, and during the onboarding notes that it was left', () => {
  gState.learnEventsParamsArr = [];
  gState.isInOnboarding = true;
  onAppClosed();
  const [, params] = logEventSegment.mock.calls[0]!;
  expect(params.learnEventCount).toBe(0);
  // The pattern leaves learnEventCount alone, because that name has no "AnswerCount" in it.
  expect(Object.keys(params).filter((name) => /Fraction|AnswerCount/.test(name))).toEqual([]);
  expect(setStateVar).toHaveBeenCalledWith('onboardingStatus', 'Exited');
});

test('closing before there are statistics is reported and sends nothing', () => {
  // The error thrown for the missing statistics is caught inside onAppClosed, so the call returns
  // normally.
  gState.statsObject = null;
  onAppClosed();
  expect(logEventSegment).not.toHaveBeenCalled();
  expect(report).toHaveBeenCalled();
});
