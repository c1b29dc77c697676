import {
  joinedFields,
  joinFavourites,
  joinLists,
  joinPoints,
  joinProgress,
  keyOf,
  onePerDay,
  own,
} from '../client/app/records/joining.mjs';

/** @typedef {{ [field: string]: any }} Json */
/** @typedef {(sent: any, stored: any, sentRecord: Json, storedRecord: Json) => unknown} Join */

/**
 * What is unreadable in a list or a map costs itself alone: it could not be told from the rest, and would be joined anew with
 * each upload.
 * @param {unknown} value @param {(element: any) => unknown} isReadable @returns {any[]}
 */
const listOf = (value, isReadable) => (Array.isArray(value) ? value.filter(isReadable) : []);
/** @param {unknown} value @param {(element: any) => unknown} isReadable @returns {Record<string, any>} */
const mapOf = (value, isReadable) =>
  Object.fromEntries(Object.entries(value ?? {}).filter(([, element]) => isReadable(element)));

/** @param {unknown} value */
const isText = (value) => typeof value === 'string' && value !== '';
/** @param {unknown} element */
const hasKey = (element) => isText(keyOf(element)) || Number.isFinite(keyOf(element));
/** @param {unknown} progress */
const progressOf = (progress) =>
  mapOf(progress, (entry) => Number.isFinite(entry?.points) && Number.isFinite(entry.msChange));
/** @param {Json} record */
const pointsOf = ({ numberOfPoints }) => (Number.isFinite(numberOfPoints) ? numberOfPoints : 0);

/** @type {Record<typeof joinedFields[keyof typeof joinedFields], Join>} */
const joins = {
  LIST: (sent, stored) => joinLists(listOf(sent, hasKey), listOf(stored, hasKey)),
  RECORDS(sent, stored) {
    const entries = Object.entries(stored ?? {}).map(([id, record]) => [id, joinRecords(own(sent, id), record)]);
    return { ...sent, ...Object.fromEntries(entries) };
  },
  DAYS: (sent, stored) => onePerDay([...listOf(sent, isText), ...listOf(stored, isText)]),
  /** An older build sends the sum alone. */
  POINTS(sent, _, sentRecord, storedRecord) {
    if (!storedRecord.progressByDevice) return sent;
    if (!sentRecord.progressByDevice) return Math.max(pointsOf(sentRecord), pointsOf(storedRecord));
    const copies = [sentRecord, storedRecord].map((record) => ({
      numberOfPoints: pointsOf(record),
      progressByDevice: progressOf(record.progressByDevice),
    }));
    const [ours, theirs] = copies.map(({ progressByDevice }) => progressByDevice);
    return joinPoints(copies, joinProgress(ours, theirs));
  },
  /** Who has counted what must stay known, or it would count again, and other devices must hear that something is new. */
  PROGRESS: (sent, stored) =>
    sent
      ? joinProgress(progressOf(sent), progressOf(stored))
      : { ...progressOf(stored), olderBuilds: { points: 0, msChange: Date.now() } },
  FAVOURITES: (sent, stored) => joinFavourites(mapOf(sent, Number.isFinite), mapOf(stored, Number.isFinite)),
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
