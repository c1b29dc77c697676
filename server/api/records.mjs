import { setImmediate as nextTurn } from 'node:timers/promises';
import { countValues } from '../countValues.mjs';
import { joinRecords } from '../joinRecords.mjs';
import { Refusal } from '../replies.mjs';
import { withLongBody } from '../routes.mjs';
import { signedInUserId } from '../sessions.mjs';

/** @typedef {{ objectType?: string, lessonId?: string, languageUnitId?: string }} LearnerRecord */

/** Where the records of a user are kept. @param {string} userId */
export const recordsOf = (userId) => `records/${userId}`;

/** Each record is a file, and longer names can't be stored. */
const LONGEST_NAME_BYTES = 240;

/** Records carry no id of their own. @param {LearnerRecord} record */
function idOf(record) {
  const { objectType, lessonId, languageUnitId } = record ?? {};
  if (objectType === 'Stats') return 'StatsObj';
  if (objectType === 'LessonHistory' && isName(lessonId)) return `LH_${lessonId}`;
  if (objectType === 'LanguageUnitHistory' && isName(languageUnitId)) return `LUH_${languageUnitId}`;
  throw new Refusal(400, 'Not a learner record');
}

/** @param {unknown} id */
const isName = (id) =>
  typeof id === 'string' && !!id && id.isWellFormed() && encodeURIComponent(id).length <= LONGEST_NAME_BYTES;

/** After a log-in all that was learned on the device comes at once. */
const LONGEST_UPLOAD_BYTES = 64 * 2 ** 20;
/** There is one for each sign and each lesson: some thousand. */
const MOST_RECORDS = 10_000;
/** In one record. After twenty years with six sessions every day the statistics have 360,000. */
const MOST_VALUES = 2 ** 19;
/** Then others get their answers: thousands of records take seconds, and so do a few of the longest. */
const WRITTEN_AT_ONCE = 50;

/** How long a record is, beside the longest. @param {LearnerRecord} record */
function lengthOf(record) {
  const length = countValues(JSON.stringify(record)) / MOST_VALUES;
  if (length > 1) throw new Refusal(413, 'The record is too long');
  return length;
}

/** @type {import('../routes.mjs').Routes} */
export const routes = {
  /** The newest upload counts, but what a learner did isn't lost because the device that sent it doesn't know of it. */
  'POST /api/mobile/updateObjects': withLongBody(LONGEST_UPLOAD_BYTES, async (call) => {
    const userId = signedInUserId(call);
    const records = call.body?.objectsToStore;
    if (!Array.isArray(records) || !records.length) throw new Refusal(400, 'No learner records');
    // The app then sends them in parts.
    if (records.length > MOST_RECORDS) throw new Refusal(413, 'Too many learner records');
    const byId = new Map(records.map((record) => [idOf(record), record]));
    let work = 0;
    for (const [id, record] of byId) {
      work += lengthOf(record) + 1 / WRITTEN_AT_ONCE;
      const joined = joinRecords(record, call.store.get(recordsOf(userId), id));
      work += lengthOf(joined);
      call.store.set(recordsOf(userId), id, joined);
      if (work < 1) continue;
      work = 0;
      await nextTurn();
      // The account may have been deleted meanwhile.
      signedInUserId(call);
    }
    return 'Success';
  }),

  'GET /api/mobile/getUserObjects'(call) {
    const collection = recordsOf(signedInUserId(call));
    const ids = call.store.ids(collection);
    /** @param {string} prefix */
    const ofKind = (prefix) =>
      ids.filter((id) => id.startsWith(prefix)).flatMap((id) => call.store.get(collection, id) ?? []);
    return {
      languageUnitHistoryObjects: ofKind('LUH_'),
      lessonHistoryObjects: ofKind('LH_'),
      statsObject: call.store.get(collection, 'StatsObj'),
    };
  },

  'GET /api/auth/getStatsObject': (call) => ({
    statsObject: call.store.get(recordsOf(signedInUserId(call)), 'StatsObj'),
  }),

  'GET /api/non-auth/getStatsObject': () => ({}),
};
