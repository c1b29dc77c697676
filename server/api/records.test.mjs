import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { openSession } from '../sessions.mjs';
import { openStore } from '../store.mjs';
import { routes } from './records.mjs';

const dir = mkdtempSync(join(tmpdir(), 'records-'));
const store = openStore(dir);
/** @type {string} */
let token;

beforeEach(() => {
  store.clear();
  token = openSession(store, 'ada');
});
afterAll(() => rmSync(dir, { recursive: true, force: true }));

/** @param {string} route @param {object} [body] @param {string} [sentToken] @returns {any} */
const call = (route, body, sentToken = token) =>
  /** @type {Function} */ (routes[route])({ body, store: openStore(dir), headers: { 'x-auth': sentToken } });
/** @param {object[]} objectsToStore */
const upload = (...objectsToStore) => call('POST /api/mobile/updateObjects', { objectsToStore });

test('records come back as they were uploaded last, to their learner only', () => {
  const sign = {
    objectType: 'LanguageUnitHistory',
    languageUnitId: '../Grüß Gott?',
    shownTaskCount: 2,
    fromTheFuture: [1],
  };
  const lesson = { objectType: 'LessonHistory', lessonId: 'L1', redoHistory: null };
  const stats = { objectType: 'Stats', numberOfPoints: 10 };
  expect(upload({ ...sign, shownTaskCount: 1 }, lesson)).toBe('Success');
  expect(upload(sign, stats)).toBe('Success');
  expect(call('GET /api/mobile/getUserObjects')).toEqual({
    languageUnitHistoryObjects: [sign],
    lessonHistoryObjects: [lesson],
    statsObject: stats,
  });
  expect(call('GET /api/auth/getStatsObject')).toEqual({ statsObject: stats });

  const bertha = openSession(store, 'bertha');
  expect(call('GET /api/mobile/getUserObjects', undefined, bertha)).toEqual({
    languageUnitHistoryObjects: [],
    lessonHistoryObjects: [],
  });
  expect(() => call('GET /api/mobile/getUserObjects', undefined, 'guessed')).toThrow('Not signed in');
});

test('a request with one bad record stores nothing', () => {
  const stats = { objectType: 'Stats' };
  expect(() => upload(stats, { objectType: 'LessonHistory' })).toThrow('Not a learner record');
  expect(() => upload()).toThrow('No learner records');
  expect(call('GET /api/auth/getStatsObject')).toEqual({});
});
