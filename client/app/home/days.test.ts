/*
 * Pins down the naming and counting of days in Berlin time, near midnight and on both sides of the
 * clock changes. Zone and clock are faked before each test and restored after it, so the machine's
 * own don't matter.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { getDayName } from './getStreakWeek';
import { getUserStreak } from './getUserStreak';

// In Germany the clocks went back an hour on 25 October 2026 and forward on 29 March.
beforeEach(() => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  vi.useFakeTimers();
});
afterEach(() => {
  vi.unstubAllEnvs();
  vi.useRealTimers();
});

// Names run from six days ago to tomorrow. At 02:00 on Wednesday 20 May the seventh, today, is
// still Tue.
test.each([
  ['an ordinary day', '2026-05-20T12:00', 'Thu Fri Sat Sun Mon Tue Wed Thu'],
  ['before four it is still yesterday', '2026-05-20T02:00', 'Wed Thu Fri Sat Sun Mon Tue Wed'],
  ['after the long day', '2026-10-26T23:30', 'Tue Wed Thu Fri Sat Sun Mon Tue'],
  ['after the short day', '2026-03-30T04:10', 'Tue Wed Thu Fri Sat Sun Mon Tue'],
])('each day has its name: %s', (_, now, names) => {
  vi.setSystemTime(new Date(now));
  expect([6, 5, 4, 3, 2, 1, 0, -1].map(getDayName).join(' ')).toBe(names);
});

// In the Greenwich case 01:30 and 02:30 are 23:30 and 00:30 in UTC, so two visits share one local
// day and count as 2.
test.each([
  ['none', [], 0],
  ['today only', ['2026-05-20T12:00'], 1],
  ['a day missed', ['2026-05-17T12:00', '2026-05-19T12:00', '2026-05-20T08:00'], 2],
  ['late and early', ['2026-05-19T00:10', '2026-05-20T23:50'], 2],
  ['around midnight in Greenwich', ['2026-05-20T01:30', '2026-05-20T02:30'], 2],
  ['over the long day', ['2026-10-24T00:10', '2026-10-25T23:55', '2026-10-26T23:55'], 3],
])('days of visits in a row: %s', (_, times, streak) => {
  gState.statsObject = { getDaysUserVisitedApp: () => times.map((time) => new Date(time)) } as never;
  expect(getUserStreak()).toBe(streak);
});
