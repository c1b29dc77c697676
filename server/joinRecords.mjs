/** @typedef {{ [field: string]: any }} Json */

/** Keys come from outside. @param {Json | undefined} map @param {string} key */
const own = (map, key) => (map && Object.hasOwn(map, key) ? map[key] : undefined);

/** @param {any} element */
const timeOf = (element) => (typeof element === 'string' ? element : (element?.when ?? element?.whenCompleted));

/** Lists of what a learner did, each with what tells an element from the others. @type {Json} */
const lists = {
  taskResponsesAndInstructionCompletions: timeOf,
  taskResponsesAndFlashCardResponses: timeOf,
  lessonInfoScreenCompletions: timeOf,
  timesGivenWronglyAsAnswer: timeOf,
  repSessionCompletions: timeOf,
  completions: timeOf,
  dateArr: timeOf,
  daysUserVisitedApp: (/** @type {unknown} */ date) => String(date).slice(0, 10),
};
/** Maps of records with such a list. */
const maps = ['lessonCompletionHistoriesById', 'lessonEnterHistoriesById'];

/**
 * An uploaded record with what only the stored one has of what the learner did. All else is as it was sent.
 * @param {Json | undefined} sent @param {Json | undefined} stored @returns {any}
 */
export function joinRecords(sent, stored) {
  if (!stored) return sent;
  if (!sent) return stored;
  const joined = { ...sent, ...joinPoints(sent, stored) };
  for (const [name, keyOf] of Object.entries(lists))
    if (Array.isArray(stored[name])) joined[name] = joinLists(sent[name], stored[name], keyOf);
  for (const name of maps) {
    if (!stored[name]) continue;
    const entries = Object.entries(stored[name]).map(([id, record]) => [id, joinRecords(own(sent[name], id), record)]);
    joined[name] = { ...sent[name], ...Object.fromEntries(entries) };
  }
  if (stored.collectionFaves) joined.collectionFaves = joinFavourites(sent.collectionFaves, stored.collectionFaves);
  return joined;
}

/** Several elements of one moment are several. @param {any} sent @param {any[]} stored @param {(element: any) => string} keyOf */
function joinLists(sent, stored, keyOf) {
  const ours = Array.isArray(sent) ? sent : [];
  /** @type {Map<string, number>} */
  const counts = new Map();
  for (const element of ours) counts.set(keyOf(element), (counts.get(keyOf(element)) ?? 0) + 1);
  const lacking = stored.filter((element) => {
    const count = counts.get(keyOf(element)) ?? 0;
    counts.set(keyOf(element), count - 1);
    return count <= 0;
  });
  return lacking.length ? [...ours, ...lacking].sort((a, b) => (timeOf(a) < timeOf(b) ? -1 : 1)) : ours;
}

/**
 * Each device counts for itself, and its numbers only grow. An older build sends the sum alone: who has counted what must
 * stay known, or it would count again, and the other devices must hear that there is something new.
 * @param {Json} sent @param {Json} stored
 */
function joinPoints(sent, stored) {
  if (!stored.progressByDevice) return {};
  if (!sent.progressByDevice) {
    const numberOfPoints = Math.max(sent.numberOfPoints ?? 0, stored.numberOfPoints);
    const olderBuilds = { points: 0, msChange: Date.now() };
    return { progressByDevice: { ...stored.progressByDevice, olderBuilds }, numberOfPoints };
  }
  const progressByDevice = { ...sent.progressByDevice };
  for (const [device, { points, msChange }] of Object.entries(stored.progressByDevice)) {
    const ours = own(progressByDevice, device) ?? { points: 0, msChange: 0 };
    progressByDevice[device] = { points: Math.max(ours.points, points), msChange: Math.max(ours.msChange, msChange) };
  }
  const pointsBefore = [sent, stored].map((record) => record.numberOfPoints - sumPoints(record.progressByDevice));
  return { progressByDevice, numberOfPoints: Math.max(...pointsBefore) + sumPoints(progressByDevice) };
}

/** @param {Json} progress @returns {number} */
const sumPoints = (progress) => Object.values(progress).reduce((sum, { points }) => sum + points, 0);

/** "Things" is marked, "!Things" was taken back: the later one counts. @param {Json} sent @param {Json} stored */
function joinFavourites(sent, stored) {
  const marks = { ...sent };
  for (const [key, ms] of Object.entries(stored)) {
    const opposite = key.startsWith('!') ? key.slice(1) : `!${key}`;
    if (Math.max(own(marks, key) ?? 0, own(marks, opposite) ?? 0) >= ms) continue;
    delete marks[opposite];
    marks[key] = ms;
  }
  return marks;
}
