/*
 * Checks how uploaded learner records are stored, joined with earlier ones and read back, and how
 * favourites in the statistics reach the collection routes. Before each test the store is emptied
 * and a session for 'ada' is opened, whose token `call` sends unless it gets another. `call` opens
 * the folder as a new store for each request, so whatever one request leaves for the next has to
 * pass through the files and not through memory.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { closeSessionsOfDeleted, openSession } from '../sessions.mjs';
import { openStore } from '../store.mjs';
import { routes as collectionRoutes } from './collections.mjs';
import { routes as recordRoutes, recordsOf } from './records.mjs';

/**
 * The favourites test needs both: it marks through the collection routes and uploads through the
 * record routes.
 */
const routes = { ...recordRoutes, ...collectionRoutes };

const dir = mkdtempSync(join(tmpdir(), 'records-'));
const store = openStore(dir);
/** @type {string} */
let token;

beforeEach(() => {
  store.clear();
  // Opened after the clearing, because the session belongs to the same store that is being
  // emptied.
  token = openSession(store, 'ada');
});
afterAll(() => rmSync(dir, { recursive: true, force: true }));

/** @param {string} route @param {object} [body] @param {string} [sentToken] @returns {any} */
const call = (route, body, sentToken = token) =>
  /** @type {Function} */ (routes[route])({ body, store: openStore(dir), headers: { 'x-auth': sentToken } });
/** @param {object[]} objectsToStore */
const upload = (...objectsToStore) => call('POST /api/mobile/updateObjects', { objectsToStore });

test('records come back as they were uploaded last, to their learner only', async () => {
  // The id has a path, umlauts, a space and a question mark, and must come back unchanged. The
  // field fromTheFuture stands for one the server doesn't know, which it has to keep as well.
  const sign = {
    objectType: 'LanguageUnitHistory',
    languageUnitId: '../Grüß Gott?',
    shownTaskCount: 2,
    fromTheFuture: [1],
  };
  const lesson = { objectType: 'LessonHistory', lessonId: 'L1', redoHistory: null };
  const stats = { objectType: 'Stats', numberOfPoints: 10 };
  expect(await upload({ ...sign, shownTaskCount: 1 }, lesson)).toBe('Success');
  // The lesson is missing from this second upload and must still be there afterwards. For
  // shownTaskCount the later value counts.
  expect(await upload(sign, stats)).toBe('Success');
  expect(call('GET /api/mobile/getUserObjects')).toEqual({
    languageUnitHistoryObjects: [sign],
    lessonHistoryObjects: [lesson],
    statsObject: stats,
  });
  expect(call('GET /api/auth/getStatsObject')).toEqual({ statsObject: stats });

  const bertha = openSession(store, 'bertha');
  // toEqual ignores fields that are undefined, so the missing statsObject needs no mention.
  expect(call('GET /api/mobile/getUserObjects', undefined, bertha)).toEqual({
    languageUnitHistoryObjects: [],
    lessonHistoryObjects: [],
  });
  expect(() => call('GET /api/mobile/getUserObjects', undefined, 'guessed')).toThrow('Not signed in');
});

test('an upload that lacks what another device has sent costs nothing of it', () => {
  const when = (/** @type {number} */ day) => ({ when: `2025-01-0${day}T08:00:00.000Z` });
  const sign = { objectType: 'LanguageUnitHistory', languageUnitId: 'Hello' };
  // These uploads needn't be awaited: the route runs without a break until its first pause, and
  // one small record adds only about 1/50 to the work of 1 that brings a pause.
  upload({ ...sign, taskResponsesAndFlashCardResponses: [when(1), when(2), when(2)], shownTaskCount: 2 });
  // Answers with the same time are not simply added up: day 2 is stored twice and sent once, and
  // two remain, not three or one.
  upload({ ...sign, taskResponsesAndFlashCardResponses: [when(1), when(2), when(3)], shownTaskCount: 1 });

  /** @param {string} device @param {number} points @param {object} more */
  const stats = (device, points, more) => ({
    objectType: 'Stats',
    numberOfPoints: 100 + points,
    progressByDevice: { [device]: { points, msChange: points } },
    ...more,
  });
  // Both devices start from 100 points: the phone sends 110, the laptop 120. Joined, that is 100 +
  // 10 + 20 = 130, and repeated uploads of the same progress must not raise it.
  upload(stats('phone', 10, { lessonCompletionHistoriesById: { L1: { completions: [when(1)] } } }));
  upload(stats('laptop', 20, { collectionFaves: { Things: 5 }, repSessionCompletions: [{ whenCompleted: 'x' }] }));
  // The exclamation mark means that the favourite was taken back. Its 6 is newer than the laptop's
  // 5, so the laptop can't bring Things back when it sends the 5 again below.
  upload(stats('phone', 10, { collectionFaves: { '!Things': 6 } }));
  const [phone, laptop] = ['phone', 'laptop'].map((id) => ({ objectType: 'AppInstance', id }));
  upload(stats('phone', 10, { appInstances: [phone] }));
  upload(stats('laptop', 20, { collectionFaves: { Things: 5 }, onboardingStatus: 'Done', appInstances: [laptop] }));

  expect(call('GET /api/mobile/getUserObjects')).toEqual({
    languageUnitHistoryObjects: [
      { ...sign, taskResponsesAndFlashCardResponses: [1, 2, 2, 3].map(when), shownTaskCount: 1 },
    ],
    lessonHistoryObjects: [],
    statsObject: {
      objectType: 'Stats',
      numberOfPoints: 130,
      progressByDevice: { phone: { points: 10, msChange: 10 }, laptop: { points: 20, msChange: 20 } },
      lessonCompletionHistoriesById: { L1: { completions: [when(1)] } },
      repSessionCompletions: [{ whenCompleted: 'x' }],
      collectionFaves: { '!Things': 6 },
      onboardingStatus: 'Done',
      appInstances: [phone, laptop],
    },
  });
});

test('after an upload of an older build, which sends only the sum, nobody’s points count again', () => {
  const stats = { objectType: 'Stats', numberOfPoints: 110 };
  const phone = { points: 10, msChange: 5 };
  upload({ ...stats, progressByDevice: { phone } });
  // Without progressByDevice the larger sum holds, 130 rather than 110. The phone's entry stays,
  // and olderBuilds is added with 0 points and the current time, which is why the test accepts any
  // number there.
  upload({ ...stats, numberOfPoints: 130 });
  expect(call('GET /api/auth/getStatsObject').statsObject).toEqual({
    ...stats,
    numberOfPoints: 130,
    progressByDevice: { phone, olderBuilds: { points: 0, msChange: expect.any(Number) } },
  });
});

// Each row names a field, entries that must survive and entries that must go. An object such as {
// toString: 1 } can't be turned into text: trying to do so throws.
test.each([
  ['repSessionCompletions', [{ when: '2025-01-02' }], [null, { when: {} }, { when: { toString: 1 } }, {}]],
  ['daysUserVisitedApp', ['2025-01-02'], [null, {}, { toString: 1 }]],
  ['progressByDevice', { phone: { points: 10, msChange: 5 } }, { tablet: null, laptop: { points: 'x', msChange: 1 } }],
  ['collectionFaves', { Things: 5 }, { Family: null, Food: { toString: 1 } }],
])('in %s what is unreadable costs itself alone', async (name, good, bad) => {
  // The bad entries come first, so that the good ones are lost if the joining stops at a bad one.
  const both = Array.isArray(good) && Array.isArray(bad) ? [...bad, ...good] : { ...bad, ...good };
  const stats = { objectType: 'Stats', numberOfPoints: 30 };
  // The first upload is stored as it was sent, since there is nothing to join it with. The second
  // one drops the bad entries, and the third shows that nothing grows with repetition.
  for (let i = 0; i < 3; i++) await upload({ ...stats, [name]: both });
  expect(call('GET /api/auth/getStatsObject').statsObject).toEqual({ ...stats, [name]: good });
});

test('an account that is deleted during an upload leaves nothing behind', async () => {
  // Each record adds a little over 1/50 to the work, so the route pauses after 50 of the 200. The
  // upload is then half done, and the next two lines run before it goes on.
  const records = Array.from({ length: 200 }, (_, i) => ({ objectType: 'LessonHistory', lessonId: `L${i}` }));
  const uploading = upload(...records);
  // When the route continues, it checks the session again and throws before writing record 51.
  // Without that check the rest would be written into the folder just emptied.
  closeSessionsOfDeleted(store, 'ada');
  store.removeAll(recordsOf('ada'));
  await expect(uploading).rejects.toThrow('The account was deleted');
  expect(store.ids(recordsOf('ada'))).toEqual([]);
});

test('favourites are what was marked on any device, and one that was taken back doesn’t return with another’s list', () => {
  const mark = (/** @type {string} */ slug, /** @type {string[]} */ subscribedCollectionSlugs) =>
    call('POST /api/favouriteOrUnfavouriteCollection', { slug, subscribedCollectionSlugs, setToFavourite: 1 });
  mark('Family', ['Family']);
  upload({ objectType: 'Stats', collectionFaves: { '!Family': 5 } });
  // The list sent along still has Family, but that was taken back on another device and must not
  // return. The last entry is not a usable slug and is left out.
  mark('Things', ['Family', 'Things', 'of an older build?']);
  const getFavourites = () => call('POST /api/fetchCollectionsForUser').subscribedCollectionSlugs;
  expect(getFavourites()).toEqual(['Things']);
  // Family's 6 beats the 5 with which it was taken back, so it returns. The slug '../x' is
  // dropped.
  upload({ objectType: 'Stats', collectionFaves: { Family: 6, Feelings: 7, '../x': 8 } });
  expect(getFavourites()).toEqual(['Family', 'Things', 'Feelings']);
});

// Each ü takes six characters when encoded, %C3%BC, so 100 of them make 600, above the limit of
// 240.
test.each([
  ['no id', {}],
  ['an id too long to be stored', { lessonId: 'ü'.repeat(100) }],
])('a request with one record of %s is refused and stores nothing', async (_, record) => {
  const stats = { objectType: 'Stats' };
  // The statistics are valid and come first, yet must not be stored: the route works out the ids
  // of all records before it writes one.
  await expect(upload(stats, { objectType: 'LessonHistory', ...record })).rejects.toThrow('Not a learner record');
  await expect(upload()).rejects.toThrow('No learner records');
  expect(call('GET /api/auth/getStatsObject')).toEqual({});
});
