/*
 * Pins down how mergeLocalAndServerObj joins this device's copy of a record with the server's. The
 * first table goes field by field and also checks the two flags in gState that tell which side
 * lacked something. The tests after it take up what a single field can't show: points across
 * devices, answers that differ, favourites under clocks that disagree, the identity of the app's
 * own AppInstance, and the order of completions.
 */
import { beforeEach, expect, test } from 'vitest';
import { gState } from '@/core/gState';
import { holdContent } from '@/course/testing/sampleContent';
import { TaskResponse } from '@/tasks/TaskResponse';
import { AppInstance } from './AppInstance';
import { mergeLocalAndServerObj } from './mergeLocalAndServerObj';
import { RepSessionCompletion } from './RepSessionCompletion';
import { Stats } from './Stats';

/**
 * Takes day and time without seconds: '01T08:00' becomes 2025-01-01T08:00:00Z.
 */
const day = (text: string) => new Date(`2025-01-${text}:00Z`);
const answer = (when: Date, taskType: string) => new TaskResponse({ when, taskType, answerWasCorrect: true });
const session = (text: string) => new RepSessionCompletion({ whenStarted: day(text), whenCompleted: day(text) });
/**
 * b and b2 share their time on purpose. When they stand in different copies they count as one
 * answer, and when both stand in the same list they are two.
 */
const [a, b, b2, c] = [
  answer(day('01T08:00'), 'A'),
  answer(day('02T08:00'), 'B'),
  answer(day('02T08:00'), 'B2'),
  answer(day('03T08:00'), 'C'),
];

beforeEach(() => {
  holdContent();
});

// Each row holds the field, the local value, the server's value, the expected result and the side
// that was behind. 'local' means that the device learned something from the server, 'server' the
// reverse, and an empty text that neither flag may be set, as for fields that aren't taken over.
test.each([
  ['numberOfPoints', 10, 12, 12, 'local'],
  ['numberOfPoints', 12, 10, 12, 'server'],
  ['numberOfPoints', 12, 12, 12, ''],
  ['numberOfPoints', 0, undefined, undefined, ''],
  ['lastTimeCompleted', day('01T08:00'), day('02T08:00'), day('02T08:00'), 'local'],
  ['lastTimeCompleted', day('01T08:00'), undefined, day('01T08:00'), 'server'],
  [
    'repSessionCompletions',
    [session('02T08:00')],
    [session('01T08:00')],
    ['01T08:00', '02T08:00'].map(session),
    'both',
  ],
  ['taskResponsesAndInstructionCompletions', [a, b], [b2, c], [a, b2, c], 'both'],
  ['taskResponsesAndInstructionCompletions', [b, b2], [b], [b, b2], 'server'],
  // What the server has longer belongs before what was just learned here.
  ['taskResponsesAndFlashCardResponses', [c], [a, b], [a, b, c], 'both'],
  ['timesGivenWronglyAsAnswer', [day('02T08:00')], [day('01T08:00')], [day('01T08:00'), day('02T08:00')], 'both'],
  ['pageVisitCounts', { HomePage: 5 }, { HomePage: 7, ProfilePage: 1 }, { HomePage: 7, ProfilePage: 1 }, 'local'],
  ['pageVisitCounts', undefined, { HomePage: 7 }, { HomePage: 7 }, ''],
  [
    'daysUserVisitedApp',
    [day('01T08:00'), day('02T09:00')],
    [day('01T23:00'), day('03T07:00')],
    [day('01T08:00'), day('02T09:00'), day('03T07:00')],
    'both',
  ],
  ['userEmail', undefined, 'ada@example.org', undefined, ''],
  ['somethingNew', undefined, 1, undefined, ''],
  ['timeTracking', {}, { app: 5 }, { app: 5 }, ''],
  ['timeTracking', { app: 1, lessons: 2 }, { app: 5 }, { app: 5, lessons: 2 }, ''],
  ['collectionFaves', { Feelings: 2 }, { Things: 1 }, { Feelings: 2, Things: 1 }, 'both'],
  ['collectionFaves', { '!Things': 2 }, { Things: 1 }, { '!Things': 2 }, 'server'],
  ['collectionFaves', { '!Things': 2 }, { Things: 3 }, { Things: 3 }, 'local'],
  ['answerObj', { why: '5 minutes' }, JSON.parse('{"__proto__": {"polluted": 1}}'), { why: '5 minutes' }, 'server'],
])('%s: %j and the server’s %j give %j', (field, local, server, merged, behind) => {
  // Both flags live in the gState that all rows share, so a true left by the row before could pass
  // for a result of this one.
  Object.assign(gState, { localObjWasBehind: false, serverObjWasBehind: false });
  const record = { [field]: local };
  // The merge writes into its first argument and returns that same object, not a copy.
  expect(mergeLocalAndServerObj(record, { [field]: server })).toBe(record);
  expect(record[field]).toEqual(merged);
  expect(gState).toMatchObject({
    localObjWasBehind: ['local', 'both'].includes(behind),
    serverObjWasBehind: ['server', 'both'].includes(behind),
  });
});

test.each([
  ['of two devices add up', { phone: 10 }, { laptop: 20 }, 130],
  ['of one device count once', { phone: 30 }, { phone: 10, laptop: 20 }, 150],
  ['that an older build has sent count as a whole', { phone: 10 }, undefined, 110],
])('points %s', (_, ours, theirs, points) => {
  // Every record starts with 100 points from before devices were counted. With phone 10 and laptop
  // 20 the copies hold 110 and 120, and together 100 + 10 + 20 = 130: the shared 100 must not
  // count twice.
  const record = (counts: Record<string, number> = {}) => {
    const progress = Object.entries(counts).map(([device, count]) => [device, { points: count, msChange: count }]);
    return {
      numberOfPoints: 100 + Object.values(counts).reduce((sum, count) => sum + count, 0),
      progressByDevice: progress.length ? Object.fromEntries(progress) : undefined,
    };
  };
  expect(mergeLocalAndServerObj(record(ours), record(theirs)).numberOfPoints).toBe(points);
  // Points may not depend on which copy is the local one. Both records are built anew, since the
  // merge above has changed its first argument.
  expect(mergeLocalAndServerObj(record(theirs), record(ours)).numberOfPoints).toBe(points);
});

test('of two answers to a question the later one counts', () => {
  const record = (when: string, answer: string) => ({
    lastClientUpdate: day(when),
    answerObj: { 'time-daily': answer },
  });
  const [earlier, later] = [record('01T08:00', '5 minutes'), record('02T08:00', '10 minutes')];
  // Only lastClientUpdate tells the two records apart in age, so it has to decide in both
  // directions. The clones keep the originals intact for the second merge and the comparisons.
  expect(mergeLocalAndServerObj(structuredClone(earlier), later).answerObj).toEqual(later.answerObj);
  expect(mergeLocalAndServerObj(structuredClone(later), earlier).answerObj).toEqual(later.answerObj);
});

test.each([
  ['taken back', 'removeFavourite', undefined],
  ['set again', 'addFavourite', expect.any(Number)],
] as const)('a mark is %s also when the clock of the other device is ahead', (_, change, mark) => {
  // The mark to be changed lies an hour ahead of this clock. Since the later time wins in a merge,
  // a change stamped with the plain present time would lose to it, so the change has to get a time
  // beyond the old mark's.
  const collectionFaves = { [mark ? '!Things' : 'Things']: Date.now() + 3_600_000 };
  // The copy keeps the change out of the map that the second Stats is made from, which must still
  // hold the old mark.
  const stats = new Stats({ collectionFaves: { ...collectionFaves } });
  stats[change]('Things');
  mergeLocalAndServerObj(stats, new Stats({ collectionFaves }));
  expect(stats.getIfFavourited('Things')).toEqual(mark);
});

test('the app goes on writing into this device’s own record', () => {
  const device = (id: string, pushToken?: string) =>
    new AppInstance({ id, pushToken, daysOfActivity: [day('01T08:00')] });
  const mine = device('mine', 'new token');
  gState.appInstance = mine;
  const stats = new Stats({ appInstances: [mine, device('other')] });
  mergeLocalAndServerObj(stats, new Stats({ appInstances: [device('mine'), device('other', 'its token')] }));
  // Equal content isn't enough here: the app holds a reference to this object, and what it wrote
  // later would miss the record if the merge put another in its place.
  expect(stats.getAppInstance('mine')).toBe(mine);
  expect(stats.getAppInstance('other')!.pushToken).toBe('its token');
});

// The local completion is the later one, so simply appending the server's would give the wrong
// order.
test('completions of both devices stand in the order of time', () => {
  const stats = (when: Date) => new Stats({ lessonCompletionHistoriesById: { L: { completions: [{ when }] } } });
  const merged = mergeLocalAndServerObj(stats(day('02T08:00')), stats(day('01T08:00')));
  const times = merged.lessonCompletionHistoriesById.L!.completions.map(({ when }) => when);
  expect(times).toEqual([day('01T08:00'), day('02T08:00')]);
});
