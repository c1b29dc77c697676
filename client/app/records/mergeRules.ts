import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { getRunningDeviceId } from './deviceId';
import { isSafeKey } from './isSafeKey';
import { isSameUTCDay } from './isSameUTCDay';
import { reviveDates } from './reviveDate';

type Fields = Record<string, unknown>;
type Rule = (local: unknown, server: unknown) => unknown;

/** A rule that fails costs its own field nothing: the local value stays. */
const guarded =
  (name: string, rule: Rule): Rule =>
  (local, server) => {
    try {
      return rule(local, server);
    } catch (error) {
      report(name, error);
      return local;
    }
  };

const localIsBehind = () => {
  gState.localObjWasBehind = true;
};
const serverIsBehind = () => {
  gState.serverObjWasBehind = true;
};

/** Notes which side lacks the value. An empty value counts as none. */
function noteMissing(local: unknown, server: unknown): void {
  if (!local && server) localIsBehind();
  if (local && !server) serverIsBehind();
}

/** The greater one of two comparable values; the local one when they are equal. */
function preserveGreater<T>(local: T, server: T, sizeOf: (value: T) => unknown): T {
  const ours = sizeOf(local) as number;
  const theirs = sizeOf(server) as number;
  if (ours > theirs) serverIsBehind();
  if (theirs > ours) localIsBehind();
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
  const byKey = new Map(withKeys(local as unknown[]));
  for (const [key, element] of withKeys(server as unknown[])) {
    // The app holds on to this device's record and goes on writing into it.
    if (!byKey.has(key) || !isOfRunningDevice(element)) byKey.set(key, element);
  }
  return sortByTime([...byKey.values()]);
});

/** Several elements of one moment are several: the second has a key of its own. */
function withKeys(list: unknown[]): [string, unknown][] {
  const counts = new Map<string | number, number>();
  return list.map((element) => {
    const key = getKey(element);
    const count = counts.get(key) ?? 0;
    counts.set(key, count + 1);
    return [`${key} ${count}`, element];
  });
}

interface Element {
  objectType?: string;
  when?: unknown;
  id?: string;
}

/** What is thrown for a step without its time. */
const steps = { TaskResponse: 'bfcb28d14d', InstructionCompletion: 'a68b4f53cd', FlashCardResponse: '876b264439' };

/** What tells an element of a list from the others. */
export function getKey(element: unknown): string | number {
  if (typeof element === 'string' || typeof element === 'number') return element;
  if (element instanceof Date) return element.getTime();
  const { objectType, when, id } = (element ?? {}) as Element;
  if (objectType && Object.hasOwn(steps, objectType)) {
    if (when instanceof Date) return when.getTime();
    throw new Error(steps[objectType as keyof typeof steps]);
  }
  if (objectType === 'AppInstance') {
    if (id) return id;
    throw new Error('5cbe4c02c6');
  }
  // What else has a time (a finished lesson, say) happens once a second at most.
  if (when instanceof Date) return `second ${Math.floor(when.getTime() / 1000)}`;
  if (when) return String(when);
  throw new Error('mergeLocalAndServerArr, getKey(), else');
}

const isOfRunningDevice = (element: unknown): boolean =>
  (element as Element)?.objectType === 'AppInstance' && (element as Element).id === getRunningDeviceId();

/** Only lists of dates and of records with a time have an order. */
function sortByTime(list: unknown[]): unknown[] {
  const timeOf = (element: unknown) => (element instanceof Date ? element : (element as Element)?.when);
  if (!list.every((element) => timeOf(element) instanceof Date)) return list;
  return list.sort((a, b) => Number(timeOf(a)) - Number(timeOf(b)));
}

/** One date for each UTC day: its earliest. */
export const mergeDaysUserVisited = guarded('mergeDaysUserVisited', (local, server) => {
  const all = reviveDates([...((local as Date[]) ?? []), ...((server as Date[]) ?? [])]);
  all.sort((a, b) => a.getTime() - b.getTime());
  return all.filter((date, i) => i === 0 || !isSameUTCDay(date, all[i - 1]!));
});

export const localFirst: Rule = (local, server) => local || server;
export const serverFirst: Rule = (local, server) => server || local;

const entriesOf = (map: unknown): [string, unknown][] =>
  Object.entries((map ?? {}) as Fields).filter(([key]) => isSafeKey(key));

/** Time counters: both devices counted on, the higher total is the better guess. */
export const mergeTotals: Rule = (local, server) => {
  const totals = (local ?? {}) as Record<string, number>;
  for (const [key, total] of entriesOf(server)) totals[key] = Math.max(totals[key] ?? 0, Number(total) || 0);
  return totals;
};

/** Adds what only the server has. */
export const addMissingKeys: Rule = (local, server) => {
  const map = (local ?? {}) as Fields;
  for (const [key, value] of entriesOf(server)) if (!Object.hasOwn(map, key)) map[key] = value;
  return map;
};

/** Merges two maps entry by entry, each by its kind. Records in them are merged by the given function. */
export const mergeLocalAndServerKeyedObj = (mergeRecords: Rule): Rule =>
  guarded('mergeLocalAndServerKeyedObj', (local, server) => {
    if (!local || !server) return local || server;
    const map = local as Fields;
    const theirs = new Map(entriesOf(server));
    for (const key of new Set([...Object.keys(map), ...theirs.keys()])) {
      const ours = Object.hasOwn(map, key) ? map[key] : undefined;
      const other = theirs.get(key);
      noteMissing(ours, other);
      map[key] = ruleFor(ours, other, mergeRecords)(ours, other);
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
