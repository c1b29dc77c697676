import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { getRunningDeviceId } from './deviceId';
import { isSafeKey } from './isSafeKey';
import { isSameUTCDay } from './isSameUTCDay';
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

/** All elements of both lists in the order of time. Of a shared one the server's copy stays. */
export const mergeLocalAndServerArr = guarded('mergeLocalAndServerArr', (local, server) => {
  noteMissing(local, server);
  if (!local && !server) throw new Error('32d72a1db0');
  if (!local || !server) return local || server;
  const ours = local as unknown[];
  const theirs = server as unknown[];
  // Most lists of a learner of years are the same here and there.
  if (ours.length === theirs.length && ours.every((element, i) => isOfSameTime(element, theirs[i]))) return theirs;
  const byKey = new Map(withKeys(ours));
  for (const [key, element] of withKeys(theirs)) {
    // The app holds on to this device's record and goes on writing into it.
    if (!byKey.has(key) || !isOfRunningDevice(element)) byKey.set(key, element);
  }
  noteBehind(byKey.size > ours.length, byKey.size > theirs.length);
  return sortByTime([...byKey.values()]);
});

/** Several elements of one moment are several: the second has a key of its own. */
function withKeys(list: unknown[]): [string | number, unknown][] {
  const counts = new Map<string | number, number>();
  return list.map((element) => {
    const key = getKey(element);
    const count = counts.get(key) ?? 0;
    counts.set(key, count + 1);
    return [count ? `${key} ${count}` : key, element];
  });
}

interface Element {
  objectType?: string;
  when?: unknown;
  whenCompleted?: unknown;
  id?: string;
}

/** What is thrown for a step without its time. */
const steps = { TaskResponse: 'bfcb28d14d', InstructionCompletion: 'a68b4f53cd', FlashCardResponse: '876b264439' };

const timeOf = (element: unknown): unknown =>
  element instanceof Date ? element : ((element as Element)?.when ?? (element as Element)?.whenCompleted);

function isOfSameTime(element: unknown, other: unknown): boolean {
  const [ours, theirs] = [timeOf(element), timeOf(other)];
  return ours instanceof Date && theirs instanceof Date && ours.getTime() === theirs.getTime();
}

/** What tells an element of a list from the others: for what happened, its time. */
export function getKey(element: unknown): string | number {
  if (typeof element === 'string' || typeof element === 'number') return element;
  const { objectType, id } = (element ?? {}) as Element;
  if (objectType === 'AppInstance') {
    if (id) return id;
    throw new Error('5cbe4c02c6');
  }
  const time = timeOf(element);
  if (time instanceof Date) return time.getTime();
  if (objectType && Object.hasOwn(steps, objectType)) throw new Error(steps[objectType as keyof typeof steps]);
  if (time) return String(time);
  throw new Error('mergeLocalAndServerArr, getKey(), else');
}

const isOfRunningDevice = (element: unknown): boolean =>
  (element as Element)?.objectType === 'AppInstance' && (element as Element).id === getRunningDeviceId();

/** Only lists of dates and of records with a time have an order. */
function sortByTime(list: unknown[]): unknown[] {
  if (!list.every((element) => timeOf(element) instanceof Date)) return list;
  return list.sort((a, b) => Number(timeOf(a)) - Number(timeOf(b)));
}

/** One date for each UTC day: its earliest. */
export const mergeDaysUserVisited = guarded('mergeDaysUserVisited', (local, server) => {
  const ours = (local as Date[]) ?? [];
  const theirs = (server as Date[]) ?? [];
  const days = onePerDay([...ours, ...theirs]);
  noteBehind(days.length > onePerDay(ours).length, days.length > onePerDay(theirs).length);
  return days;
});

const onePerDay = (dates: Date[]): Date[] =>
  reviveDates(dates)
    .sort((a, b) => a.getTime() - b.getTime())
    .filter((date, i, all) => i === 0 || !isSameUTCDay(date, all[i - 1]!));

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

const sumPoints = (progress: unknown): number =>
  Object.values(progress as Progress).reduce((sum, { points }) => sum + points, 0);

/** Each device writes its own entry only: of two copies the higher numbers are the newer ones. */
export const mergeProgress = guarded('mergeProgress', (local, server) => {
  noteMissing(local, server);
  if (!local || !server) return local || server;
  const merged = { ...(local as Progress) };
  for (const [key, theirs] of entriesOf(server) as [string, DeviceProgress][]) {
    const ours = merged[key] ?? { points: 0, msChange: 0 };
    // What was just earned in this tab comes on top of what another one has counted.
    const unstored = key === ownDevice.key && ownDevice.isKeyStored ? ownDevice.unstoredPoints : 0;
    merged[key] = {
      points: Math.max(ours.points - unstored, theirs.points) + unstored,
      msChange: Math.max(ours.msChange, theirs.msChange),
    };
  }
  noteBehind(!isSameProgress(local, merged), !isSameProgress(server, merged));
  return merged;
});

const isSameProgress = (some: unknown, others: Progress): boolean =>
  Object.entries(others).every(([key, { points, msChange }]) => {
    const own = (some as Progress)[key];
    return own?.points === points && own.msChange === msChange;
  });

/** The devices' points together, and what was earned before there were any. Without these a record merges as a whole. */
export const mergePoints = guarded('mergePoints', (local, server, localRecord, serverRecord) => {
  const [ours, theirs] = [Number(local) || 0, Number(server) || 0];
  const [ourProgress, theirProgress] = [localRecord.progressByDevice, serverRecord.progressByDevice];
  if (!ourProgress || !theirProgress) return preserveHighestNumber(local, server, localRecord, serverRecord);
  const progress = mergeProgress(ourProgress, theirProgress, localRecord, serverRecord);
  return Math.max(ours - sumPoints(ourProgress), theirs - sumPoints(theirProgress)) + sumPoints(progress);
});

/** A mark that was taken back leaves the time of that: of both, the later one counts. */
export const mergeFavourites = guarded('mergeFavourites', (local, server) => {
  const marks = { ...((local ?? {}) as Numbers) };
  for (const [key, theirs] of entriesOf(server) as [string, number][]) {
    const opposite = getOppositeMark(key);
    if (Math.max(marks[key] ?? 0, marks[opposite] ?? 0) >= theirs) continue;
    delete marks[opposite];
    marks[key] = theirs;
  }
  const isAsIn = (other: unknown) => {
    const entries = entriesOf(other);
    return entries.length === Object.keys(marks).length && entries.every(([key, ms]) => marks[key] === ms);
  };
  noteBehind(!isAsIn(local), !isAsIn(server));
  return marks;
});

/** "Things" is marked, "!Things" was taken back. */
export const getOppositeMark = (key: string): string => (key.startsWith('!') ? key.slice(1) : `!${key}`);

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
