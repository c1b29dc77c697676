/**
 * How two copies of what a learner did become one, on each device and on the server. The times in them are dates on a device
 * and texts on the server.
 */
import { isSafeKey } from './isSafeKey.mjs';

/** @typedef {{ points: number, msChange: number }} DeviceProgress */

/** Fields in which both copies count, wherever they meet. Of any other field the server keeps what was sent last. */
export const joinedFields = /** @type {const} */ ({
  taskResponsesAndInstructionCompletions: 'LIST',
  taskResponsesAndFlashCardResponses: 'LIST',
  lessonInfoScreenCompletions: 'LIST',
  timesGivenWronglyAsAnswer: 'LIST',
  repSessionCompletions: 'LIST',
  appInstances: 'LIST',
  codeDateMsArr: 'LIST',
  completions: 'LIST',
  dateArr: 'LIST',
  lessonCompletionHistoriesById: 'RECORDS',
  lessonEnterHistoriesById: 'RECORDS',
  daysUserVisitedApp: 'DAYS',
  numberOfPoints: 'POINTS',
  progressByDevice: 'PROGRESS',
  collectionFaves: 'FAVOURITES',
});

/** Keys come from outside. @template Value @param {Record<string, Value> | undefined} map @param {string} key */
export const own = (map, key) => (map && Object.hasOwn(map, key) ? map[key] : undefined);

/** @param {any} element */
export const timeOf = (element) =>
  element instanceof Date || typeof element === 'string' ? element : (element?.when ?? element?.whenCompleted);

/** What tells an element of a list from the others: for what happened, its time. @param {any} element */
export function keyOf(element) {
  if (typeof element === 'number') return element;
  if (element?.objectType === 'AppInstance') return element.id;
  const time = timeOf(element);
  return time instanceof Date ? time.getTime() : time;
}

/** Several elements of one moment are several: the second has a key of its own. @param {any[]} list @param {typeof keyOf} getKey */
function withKeys(list, getKey) {
  const counts = new Map();
  return list.map((element) => {
    const key = getKey(element);
    const count = counts.get(key) ?? 0;
    counts.set(key, count + 1);
    return /** @type {const} */ ([count ? `${key} ${count}` : key, element]);
  });
}

/** @param {any} a @param {any} b */
const byTime = (a, b) => (timeOf(a) < timeOf(b) ? -1 : Number(timeOf(a) > timeOf(b)));

/**
 * All elements of both lists, in the order of time if they have one. Of a shared element the first list's copy stays.
 * @param {any[]} list @param {any[]} other @param {typeof keyOf} getKey @returns {any[]}
 */
export function joinLists(list, other, getKey = keyOf) {
  const joined = [...new Map([...withKeys(other, getKey), ...withKeys(list, getKey)]).values()];
  return joined.every(timeOf) ? joined.sort(byTime) : joined;
}

/** @param {Date | string} date */
const dayOf = (date) => (date instanceof Date ? date.toISOString() : String(date)).slice(0, 10);

/** The earliest date of each day, by the clock of Greenwich. @template {Date | string} Day @param {readonly Day[]} dates */
export const onePerDay = (dates) =>
  [...dates].sort(byTime).filter((date, i, all) => !i || dayOf(date) !== dayOf(/** @type {Day} */ (all[i - 1])));

/**
 * Each device writes its own entry only, and its numbers only grow: the higher ones are the newer ones.
 * @param {Record<string, DeviceProgress>} progress @param {Record<string, DeviceProgress>} other
 */
export function joinProgress(progress, other) {
  const joined = { ...progress };
  for (const [device, { points, msChange }] of Object.entries(other)) {
    if (!isSafeKey(device)) continue;
    const known = own(joined, device) ?? { points: 0, msChange: 0 };
    joined[device] = { points: Math.max(known.points, points), msChange: Math.max(known.msChange, msChange) };
  }
  return joined;
}

/** @param {Record<string, DeviceProgress>} progress */
const sumPoints = (progress) => Object.values(progress).reduce((sum, { points }) => sum + points, 0);

/**
 * The devices' points together, and what was earned before there were any.
 * @param {{ numberOfPoints?: number, progressByDevice: Record<string, DeviceProgress> }[]} copies
 * @param {Record<string, DeviceProgress>} joinedProgress
 */
export function joinPoints(copies, joinedProgress) {
  const before = copies.map(
    ({ numberOfPoints, progressByDevice }) => (numberOfPoints || 0) - sumPoints(progressByDevice),
  );
  return Math.max(...before) + sumPoints(joinedProgress);
}

/** "Things" is marked, "!Things" was taken back. @param {string} key */
export const getOppositeMark = (key) => (key.startsWith('!') ? key.slice(1) : `!${key}`);

/**
 * A mark that was taken back leaves the time of that: of both, the later one counts.
 * @param {Record<string, number> | undefined} marks @param {Record<string, number> | undefined} others
 */
export function joinFavourites(marks, others) {
  const joined = { ...marks };
  for (const [key, ms] of Object.entries(others ?? {})) {
    const opposite = getOppositeMark(key);
    if (!isSafeKey(key) || Math.max(own(joined, key) ?? 0, own(joined, opposite) ?? 0) >= ms) continue;
    delete joined[opposite];
    joined[key] = ms;
  }
  return joined;
}
