import {
  joinedFields,
  joinFavourites,
  joinLists,
  joinPoints,
  joinProgress,
  onePerDay,
  own,
} from '../client/app/records/joining.mjs';

/** @typedef {{ [field: string]: any }} Json */
/** @typedef {(sent: any, stored: any, sentRecord: Json, storedRecord: Json) => unknown} Join */

/** @param {unknown} value @returns {any[]} */
const asList = (value) => (Array.isArray(value) ? value : []);

/** @type {Record<typeof joinedFields[keyof typeof joinedFields], Join>} */
const joins = {
  LIST: (sent, stored) => joinLists(asList(sent), asList(stored)),
  RECORDS(sent, stored) {
    const entries = Object.entries(stored ?? {}).map(([id, record]) => [id, joinRecords(own(sent, id), record)]);
    return { ...sent, ...Object.fromEntries(entries) };
  },
  DAYS: (sent, stored) => onePerDay([...asList(sent), ...asList(stored)]),
  /** An older build sends the sum alone. */
  POINTS(sent, stored, sentRecord, storedRecord) {
    if (!storedRecord.progressByDevice) return sent;
    if (!sentRecord.progressByDevice) return Math.max(sent ?? 0, stored);
    const progress = joinProgress(sentRecord.progressByDevice, storedRecord.progressByDevice);
    return joinPoints(/** @type {any} */ ([sentRecord, storedRecord]), progress);
  },
  /** Who has counted what must stay known, or it would count again, and other devices must hear that something is new. */
  PROGRESS: (sent, stored) =>
    sent ? joinProgress(sent, stored) : { ...stored, olderBuilds: { points: 0, msChange: Date.now() } },
  FAVOURITES: joinFavourites,
};

/**
 * An uploaded record with what only the stored one has of what the learner did. All else is as it was sent.
 * @param {Json | undefined} sent @param {Json | undefined} stored @returns {any}
 */
export function joinRecords(sent, stored) {
  if (!stored) return sent;
  if (!sent) return stored;
  const joined = { ...sent };
  for (const [name, value] of Object.entries(stored)) {
    const kind = own(joinedFields, name);
    if (kind && value !== null) joined[name] = joins[kind](sent[name], value, sent, stored);
  }
  return joined;
}
