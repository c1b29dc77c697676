import { setImmediate as nextTurn } from 'node:timers/promises';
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
/** Then others get their answers: thousands of records take seconds. */
const WRITTEN_AT_ONCE = 50;

/** @type {import('../routes.mjs').Routes} */
export const routes = {
  /** The newest upload counts, but what a learner did isn't lost because the device that sent it doesn't know of it. */
  'POST /api/mobile/updateObjects': withLongBody(LONGEST_UPLOAD_BYTES, async (call) => {
    const userId = signedInUserId(call);
    const records = call.body?.objectsToStore;
    if (!Array.isArray(records) || !records.length) throw new Refusal(400, 'No learner records');
    const byId = new Map(records.map((record) => [idOf(record), record]));
    let count = 0;
    for (const [id, record] of byId) {
      call.store.set(recordsOf(userId), id, joinRecords(record, call.store.get(recordsOf(userId), id)));
      count += 1;
      if (count % WRITTEN_AT_ONCE) continue;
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
