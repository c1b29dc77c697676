import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { getRunningDeviceId } from './deviceId';
import { isSafeKey } from './isSafeKey.mjs';
import {
  joinedFields,
  joinFavourites,
  joinLists,
  joinPoints,
  joinProgress,
  keyOf,
  onePerDay,
  own,
  timeOf,
} from './joining.mjs';
import { type DeviceProgress, ownDevice } from './ownProgress';
import { reviveDates } from './reviveDate';

type Fields = Record<string, unknown>;
type Numbers = Record<string, number>;

/** Gives the merged value of a field. Some rules look at the whole records, as they were before. */
export type Rule = (local: unknown, server: unknown, localRecord: Fields, serverRecord: Fields) => unknown;

/** A rule that fails costs its own field nothing: the local value stays. */
const guarded =
  (name: string, rule: Rule): Rule =>
  (...values) => {
    try {
      return rule(...values);
    } catch (error) {
      report(name, error);
      return values[0];
    }
  };

/** Notes which side lacks something that the other one has. */
function noteBehind(isLocalBehind: unknown, isServerBehind: unknown): void {
  if (isLocalBehind) gState.localObjWasBehind = true;
  if (isServerBehind) gState.serverObjWasBehind = true;
}

/** An empty value counts as none. */
const noteMissing = (local: unknown, server: unknown) => noteBehind(!local && server, local && !server);

/** The greater one of two comparable values; the local one when they are equal. */
function preserveGreater<T>(local: T, server: T, sizeOf: (value: T) => unknown): T {
  const ours = sizeOf(local) as number;
  const theirs = sizeOf(server) as number;
  noteBehind(theirs > ours, ours > theirs);
  return theirs > ours ? server : local;
}

export const preserveHighestNumber = guarded('preserveHighestNumber', (local, server) => {
  noteMissing(local, server);
  if (!local || !server) return local || server;
  if (typeof local !== typeof server) throw new Error('5f873ec52e');
  return preserveGreater(local, server, (value) => value);
});

export const preserveLatestDate = guarded('preserveLatestDate', (local, server) => {
  noteMissing(local, server);
  if (!local || !server) return local || server || local;
  if (!(local instanceof Date)) throw new Error('a5ea13d9b8');
  if (!(server instanceof Date)) throw new Error('7e4ba78389');
  return preserveGreater(local, server, Number);
});

/** When a record was changed last says nothing of what it lacks. */
export const laterDate: Rule = (local, server) => (Number(server ?? 0) > Number(local ?? 0) ? server : local);

export const preserveLongestArr = guarded('preserveLongestArr', (local, server) => {
  noteMissing(local, server);
  if (!local || !server) return local || server;
  if (!Array.isArray(local) || !Array.isArray(server)) throw new Error('b204da661c');
  return preserveGreater(local, server, (list) => list.length);
});

/** Of a shared element the server's copy stays. */
const mergeLocalAndServerArr = guarded('mergeLocalAndServerArr', (local, server) => {
  noteMissing(local, server);
  if (!local && !server) throw new Error('32d72a1db0');
  if (!local || !server) return local || server;
  const ours = local as unknown[];
  const theirs = server as unknown[];
  // Most lists of a learner of years are the same here and there.
  if (ours.length === theirs.length && ours.every((element, i) => isOfSameTime(element, theirs[i]))) return theirs;
  // The app holds on to this device's record and goes on writing into it.
  const thisDevice = ours.find(isOfRunningDevice);
  const preferred = theirs.map((element) => (thisDevice && isOfRunningDevice(element) ? thisDevice : element));
  const joined = joinLists(preferred, ours, getKey);
  noteBehind(joined.length > ours.length, joined.length > theirs.length);
  return joined;
});

/** What is thrown for a step without its time. */
const steps = new Map([
  ['TaskResponse', 'bfcb28d14d'],
  ['InstructionCompletion', 'a68b4f53cd'],
  ['FlashCardResponse', '876b264439'],
  ['AppInstance', '5cbe4c02c6'],
]);

function getKey(element: unknown): string | number {
  const key = keyOf(element);
  if (key || key === 0) return key;
  throw new Error(steps.get((element as UserRecord)?.objectType ?? '') ?? 'mergeLocalAndServerArr, getKey(), else');
}

interface UserRecord {
  objectType?: string;
  id?: string;
}

function isOfSameTime(element: unknown, other: unknown): boolean {
  const [ours, theirs] = [timeOf(element), timeOf(other)];
  return ours instanceof Date && theirs instanceof Date && ours.getTime() === theirs.getTime();
}

const isOfRunningDevice = (element: unknown): boolean =>
  (element as UserRecord)?.objectType === 'AppInstance' && (element as UserRecord).id === getRunningDeviceId();

const mergeDaysUserVisited = guarded('mergeDaysUserVisited', (local, server) => {
  const [ours, theirs] = [local, server].map((dates) => onePerDay(reviveDates(dates as Date[])));
  const days = onePerDay([...ours!, ...theirs!]);
  noteBehind(days.length > ours!.length, days.length > theirs!.length);
  return days;
});

export const localFirst: Rule = (local, server) => local || server;
export const serverFirst: Rule = (local, server) => server || local;
/** For what belongs to this copy alone. A value that only the server has isn't taken. */
export const localOnly: Rule = (local) => local;

const entriesOf = (map: unknown): [string, unknown][] =>
  Object.entries((map ?? {}) as Fields).filter(([key]) => isSafeKey(key));

/** Time counters: both devices counted on, the higher total is the better guess. */
export const mergeTotals: Rule = (local, server) => {
  const totals = (local ?? {}) as Numbers;
  for (const [key, total] of entriesOf(server)) totals[key] = Math.max(totals[key] ?? 0, Number(total) || 0);
  return totals;
};

type Progress = Record<string, DeviceProgress>;

const mergeProgress = guarded('mergeProgress', (local, server) => {
  noteMissing(local, server);
  if (!local || !server) return local || server;
  const { key, isKeyStored, unstoredPoints } = ownDevice;
  const ours = local as Progress;
  // What was just earned in this tab comes on top of what another one has counted.
  const unstored =
    isKeyStored && ours[key] ? { [key]: { ...ours[key], points: ours[key].points - unstoredPoints } } : {};
  const merged = joinProgress({ ...ours, ...unstored }, server as Progress);
  if (unstored[key]) merged[key] = { ...merged[key]!, points: merged[key]!.points + unstoredPoints };
  noteBehind(!isSameProgress(local, merged), !isSameProgress(server, merged));
  return merged;
});

const isSameProgress = (some: unknown, others: Progress): boolean =>
  Object.entries(others).every(([key, { points, msChange }]) => {
    const own = (some as Progress)[key];
    return own?.points === points && own.msChange === msChange;
  });

/** Without the devices' shares a record merges as a whole. */
const mergePoints = guarded('mergePoints', (local, server, localRecord, serverRecord) => {
  const [ours, theirs] = [localRecord.progressByDevice, serverRecord.progressByDevice] as Progress[];
  if (!ours || !theirs) return preserveHighestNumber(local, server, localRecord, serverRecord);
  const progress = mergeProgress(ours, theirs, localRecord, serverRecord) as Progress;
  return joinPoints([localRecord, serverRecord] as { progressByDevice: Progress }[], progress);
});

const mergeFavourites = guarded('mergeFavourites', (local, server) => {
  const marks = joinFavourites(local as Numbers, server as Numbers);
  const isAsIn = (other: unknown) => {
    const entries = entriesOf(other);
    return entries.length === Object.keys(marks).length && entries.every(([key, ms]) => marks[key] === ms);
  };
  noteBehind(!isAsIn(local), !isAsIn(server));
  return marks;
});

/** Answers have no time of their own: those of the record that was changed later count. */
export const mergeAnswers = guarded('mergeAnswers', (local, server, localRecord, serverRecord) => {
  if (!local || !server) return local || server;
  const isServerLater = Number(serverRecord.lastClientUpdate ?? 0) > Number(localRecord.lastClientUpdate ?? 0);
  const answers = local as Fields;
  const theirs = new Map(entriesOf(server));
  for (const key of new Set([...Object.keys(answers), ...theirs.keys()])) {
    const ours = Object.hasOwn(answers, key) ? answers[key] : undefined;
    const other = theirs.get(key);
    if (String(ours) === String(other)) continue;
    const takesTheirs = !ours || (other && isServerLater);
    noteBehind(takesTheirs, !takesTheirs);
    if (takesTheirs) answers[key] = other;
  }
  return answers;
});

/** Merges two maps entry by entry, each by its kind. Records in them are merged by the given function. */
export const mergeLocalAndServerKeyedObj = (mergeRecords: Rule): Rule =>
  guarded('mergeLocalAndServerKeyedObj', (local, server, ...records) => {
    if (!local || !server) return local || server;
    const map = local as Fields;
    const theirs = new Map(entriesOf(server));
    for (const key of new Set([...Object.keys(map), ...theirs.keys()])) {
      const ours = Object.hasOwn(map, key) ? map[key] : undefined;
      const other = theirs.get(key);
      noteMissing(ours, other);
      map[key] = ruleFor(ours, other, mergeRecords)(ours, other, ...records);
    }
    return map;
  });

function ruleFor(local: unknown, server: unknown, mergeRecords: Rule): Rule {
  const kind = local || server;
  if (kind instanceof Date) return preserveLatestDate;
  if (Array.isArray(local) || Array.isArray(server)) return localFirst;
  if (typeof kind === 'object') return mergeRecords;
  return typeof kind === 'number' || typeof kind === 'string' ? preserveHighestNumber : localFirst;
}

/** Of maps of records that hold lists of what happened. */
const mergeRecords = mergeLocalAndServerKeyedObj((local, server, ...records) => {
  if (!local || !server) return local || server;
  const [ours, theirs] = [local, server] as [Fields, Fields];
  for (const name of Object.keys({ ...ours, ...theirs })) {
    if (own(joinedFields, name) === 'LIST') ours[name] = mergeLocalAndServerArr(ours[name], theirs[name], ...records);
  }
  return ours;
});

/** For the fields that the server joins as well. */
export const joinRules: Record<(typeof joinedFields)[keyof typeof joinedFields], Rule> = {
  LIST: mergeLocalAndServerArr,
  RECORDS: mergeRecords,
  DAYS: mergeDaysUserVisited,
  POINTS: mergePoints,
  PROGRESS: mergeProgress,
  FAVOURITES: mergeFavourites,
};
