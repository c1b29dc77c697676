/*
 * Checks how completion dates become days ago, streaks and streak counts. Every test starts with
 * the clock frozen at the same noon, a new State in gState and an empty secondaryStorage.
 * Completions go in through gState.statsObject or as stamps in secondaryStorage, and most results
 * are read back from gState after calculateStreakStuff. A learning day runs from 04:00 to 04:00,
 * not from midnight.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { State } from '@/core/defaultState';
import { gState } from '@/core/gState';
import { secondaryStorage } from '@/core/secondaryStorage';
import { calculateStreakStuff } from './calculateStreakStuff';
import type { DayEntry } from './getCurrentStreakArr';
import { getNumberOfDaysAgo } from './getNumberOfDaysAgo';
import { getStreakCount } from './getStreakCount';

const HOUR_MS = 3_600_000;
/**
 * Months count from 0, so this is 20 May. Noon keeps steps of 24 hours well away from the change
 * of day at 04:00.
 */
const now = new Date(2026, 4, 20, 12).getTime();

beforeEach(() => {
  vi.useFakeTimers({ now });
  Object.assign(gState, new State());
  secondaryStorage.obj = {};
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * An undefined entry stands for a completion without a date.
 */
function learnAt(...times: (Date | undefined)[]): void {
  gState.statsObject = {
    getLessonCompletionArr: () => times.map((when) => ({ getWhen: () => when })),
    getRepSessionCompletions: () => [],
  } as never;
}

const learnDaysAgo = (...days: number[]) => learnAt(...days.map((day) => new Date(now - day * 24 * HOUR_MS)));
/** "4 -3 2": active, a day off, active. */
const inWords = (entries: DayEntry[] | null) =>
  entries!.map((entry) => ('breakDay' in entry ? `-${entry.daysAgo}` : `${entry.daysAgo}`)).join(' ');

// The columns are active days, streakArr, full history, streaks as start-end length, count and
// record. Up to two days off are bridged and counted, so 6 5 2 1 0 has length 7; three end the
// streak. When at least two days off follow, the first still counts: 5 4 3 gives 5-2 with length
// 4. Today is not a day off while it lasts.
test.each<[string, number[], string, string, string[], number, number]>([
  ['nothing yet', [], '-0', '-0', [], 0, 0],
  ['two days off', [6, 5, 2, 1, 0], '6 5 -4 -3 2 1 0', '0 1 2 -3 5 6', ['6-0 7'], 7, 7],
  ['three days off', [7, 6, 2, 1, 0], '2 1 0', '0 1 2 -3 6 7', ['7-5 3 ended', '2-0 3'], 3, 3],
  ['one day off, and today is not over', [3, 2], '3 2 -1 -0', '-0 2 3', ['3-2 2'], 2, 2],
  ['two days off, and today is not over', [5, 4, 3], '5 4 3 -2 -1 -0', '-0 3 4 5', ['5-2 4'], 4, 4],
  ['three days off, and today is not over', [6, 5, 4], '-0', '-0 4 5 6', ['6-3 4 ended'], 0, 4],
  ['yesterday only', [1], '1 -0', '-0 1', ['1-1 1'], 1, 1],
  ['every other day', [4, 2, 0], '4 -3 2 -1 0', '0 -1 2 -3 4', ['4-0 5'], 5, 5],
  ['long ago', [20, 19, 18, 0], '0', '0 -1 18 19 20', ['20-17 4 ended', '0-0 1'], 1, 4],
])('%s', (_, days, current, history, streaks, count, longest) => {
  learnDaysAgo(...days);
  calculateStreakStuff();
  expect(inWords(gState.streakArr)).toBe(current);
  expect(inWords(gState.streakArrFullHistory)).toBe(history);
  expect(
    gState.streaks!.map((s) => `${s.start_daysAgo}-${s.end_daysAgo} ${s.length}${s.wasEnded ? ' ended' : ''}`),
  ).toEqual(streaks);
  expect([gState.streakCount, gState.streakCountRecord]).toEqual([count, longest]);
  expect(gState.streakWillExtendOnCompletion).toBe(!days.includes(0));
});

// At 03:30 the day before is still running, so 02:00 of the same date is day 0 and 03:59 of the
// previous date is day 1. A time on the next day gives -1.
test.each([
  ['03:30', '02:00', 0, 0],
  ['03:30', '03:59', 1, 1],
  ['04:00', '03:59', 0, 1],
  ['04:00', '04:00', 0, 0],
  ['23:00', '04:00', 1, 1],
  ['12:00', '11:00', 0, 0],
  ['12:00', '04:00', -1, -1],
])('at %s, %s of %i days before is day %i', (clock, time, daysBefore, expected) => {
  const at = (text: string, day: number) => new Date(`2026-05-${day}T${text}:00`);
  vi.setSystemTime(at(clock, 20));
  expect(getNumberOfDaysAgo(at(time, 20 - daysBefore))).toBe(expected);
});

// Days are counted by the calendar, not in blocks of 24 hours. In the second row only 55.5 hours
// have passed, but 03:30 still belongs to 27 March, which is 3 days before the 30th.
test.each([
  ['2026-10-26T05:00', '2026-10-24T04:30', 2],
  ['2026-03-30T12:00', '2026-03-28T03:30', 3],
])('at %s, %s is %i days ago, though the clocks changed in between', (clock, time, expected) => {
  // Must come before the dates are built, since strings without a zone are read as local time.
  vi.stubEnv('TZ', 'Europe/Berlin');
  vi.setSystemTime(new Date(clock));
  expect(getNumberOfDaysAgo(new Date(time))).toBe(expected);
  vi.unstubAllEnvs();
});

test('a finished session counts by its stamp alone, and a broken date costs nothing but itself', () => {
  learnAt(new Date('broken'), undefined, new Date(now - 24 * HOUR_MS));
  secondaryStorage.obj = { STREAK_MS: [now - HOUR_MS, null, 'broken'] };
  // The stamp from an hour ago makes today active and the one readable completion makes yesterday
  // active, hence 2.
  expect(getStreakCount()).toBe(2);
  expect(gState.daysAgoActiveObj).toEqual({ 0: true, 1: true });
  expect(gState.reportLog).toEqual([['7805182cc3', { unreadableCount: 2 }]]);
  // Asked directly, the function throws on a broken date, whereas getStreakCount reports it and
  // goes on.
  expect(() => getNumberOfDaysAgo(new Date('broken'))).toThrow('7805182cc3');
});
