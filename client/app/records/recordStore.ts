import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { deviceInfo } from '@/platform/deviceInfo';
import { deviceStore } from '@/platform/deviceStore';
import { otherTabs } from '@/platform/otherTabs';
import { changes, stampChanges } from './changes';
import { forgetDeviceId } from './deviceId';
import { findUserObject } from './findUserObject';
import type { LeftOut } from './giveClassesToUserObjects';
import { countElsewhere, ownDevice } from './ownProgress';
import { onSessionEnd, rememberSession, SessionOverError } from './session';
import type { StoredUserObjects, UserObject } from './UserObject';

/** All records as one JSON text. */
const WHOLE_KEY = 'userObjects';
/** What changed since: after years of learning the whole is too much to write after every answer. */
const CHANGES_KEY = 'userObjects-changes';
/** Followed by the time. A text that can't be read is kept for a later repair. */
const UNREADABLE_KEY = 'userObjects-unreadable-';
const LONGEST_QUICK_TEXT = 500_000;

interface StoredWhole extends StoredUserObjects {
  /** The name of this device in the statistics. */
  ownKey?: string;
  /** When the app was installed that wrote this. */
  installedMs?: number;
}

interface StoredChanges extends StoredWhole {
  /** The length of the whole text that they belong to. After any other one they are out of date. */
  continues: number;
}

const atFirst = () => ({
  isRead: false,
  /** Whether the state holds what is stored, by this tab or another. Until then writing would destroy it. */
  isTakenIn: false,
  /** Records of signs and lessons that today's course lacks. They stay in the store: the next course may have them. */
  leftOutSigns: [] as LeftOut['leftOutSigns'],
  leftOutLessons: [] as LeftOut['leftOutLessons'],
  wholeLength: 0,
});

/** How the records on the device stand to those in memory. */
export let recordStore = atFirst();
let lastWrite: Promise<unknown> = Promise.resolve();
let installedMs: number | undefined;

/** The stored records, or null. Rejects when the store fails. */
export async function readRecords(): Promise<StoredUserObjects | null> {
  const isGoingOn = rememberSession();
  const store = recordStore;
  // Another tab that writes meanwhile takes that back.
  store.isRead = true;
  const read = await readWholeAndNewer().catch((error) => {
    store.isRead = false;
    throw error;
  });
  installedMs ??= await deviceInfo.getInstalledMs().catch(() => undefined);
  if (!isGoingOn()) throw new SessionOverError();
  const { whole, newer, wholeLength } = read;
  store.wholeLength = wholeLength;
  const stored = newer ?? whole ?? {};
  // A backup brought them. The phone that it was made on may go on counting under its names.
  const isFromBackup = !!stored.installedMs && stored.installedMs !== installedMs;
  if (isFromBackup) forgetDeviceId().catch(() => {});
  const { ownKey = '' } = isFromBackup ? {} : stored;
  ownDevice.key ||= ownKey;
  ownDevice.isKeyStored ||= !!ownKey && ownKey === ownDevice.key;
  for (const { languageUnitId } of newer?.languageUnitHistoryObjects ?? []) changes.ids.add(`LUH_${languageUnitId}`);
  for (const { lessonId } of newer?.lessonHistoryObjects ?? []) changes.ids.add(`LH_${lessonId}`);
  return joinTexts(whole, newer);
}

/** Reads what a log-out is about to remove. The removal waits for it. */
export function readBeforeRemoval<Result>(read: () => Promise<Result>): Promise<Result> {
  const reading = lastWrite.then(read);
  lastWrite = reading.catch(() => {});
  return reading;
}

export const readLastRecords = (): Promise<StoredUserObjects | null> =>
  readBeforeRemoval(readWholeAndNewer).then(({ whole, newer }) => joinTexts(whole, newer));

async function readWholeAndNewer() {
  const [wholeText, changesText] = await Promise.all([deviceStore.get(WHOLE_KEY), deviceStore.get(CHANGES_KEY)]);
  const whole = await parseOrSetAside<StoredWhole>(wholeText);
  const newer = await parseOrSetAside<StoredChanges>(changesText);
  const wholeLength = wholeText?.length ?? 0;
  return { whole, newer: newer?.continues === wholeLength ? newer : null, wholeLength };
}

function joinTexts(whole: StoredWhole | null, newer: StoredChanges | null): StoredUserObjects | null {
  if (!newer) return whole;
  return {
    languageUnitHistoryObjects: replaceById(
      whole?.languageUnitHistoryObjects,
      newer.languageUnitHistoryObjects,
      'languageUnitId',
    ),
    lessonHistoryObjects: replaceById(whole?.lessonHistoryObjects, newer.lessonHistoryObjects, 'lessonId'),
    statsObject: newer.statsObject ?? whole?.statsObject,
  };
}

async function parseOrSetAside<Stored>(text: string | null): Promise<Stored | null> {
  if (!text) return null;
  try {
    const stored = JSON.parse(text);
    if (stored && typeof stored === 'object') return stored;
  } catch {
    // Set aside below.
  }
  await deviceStore.set(UNREADABLE_KEY + Date.now(), text);
  report('Stored learner records are unreadable and were set aside');
  return null;
}

type RawList<Raw> = Raw[] | null | undefined;

function replaceById<Raw>(old: RawList<Raw>, newer: RawList<Raw>, idName: keyof Raw): Raw[] {
  const byId = new Map(newer?.map((record) => [record[idName], record]));
  const replaced = (old ?? []).map((record) => {
    const newest = byId.get(record[idName]) ?? record;
    byId.delete(record[idName]);
    return newest;
  });
  return [...replaced, ...byId.values()];
}

/**
 * Writes one after the other, and while no other tab does. Who leaves the app can't wait for either: the page is gone in a
 * moment, and with it whatever else is under way.
 */
export function writeAlone(work: () => Promise<void>, isLeaving: boolean): Promise<void> {
  const isGoingOn = rememberSession();
  const workMaybe = async () => void (isGoingOn() && (await work()));
  const write = isLeaving ? workMaybe() : lastWrite.then(() => otherTabs.alone(workMaybe));
  lastWrite = Promise.allSettled([lastWrite, write]);
  return write;
}

/**
 * Writes the records as they are now. For a learner of years that is what changed; the whole only when the learner
 * leaves the app and it has become much. Rejects when the store fails.
 */
export async function writeRecords(isLeaving = false): Promise<void> {
  const isGoingOn = rememberSession();
  otherTabs.tell('wrote records');
  if (recordStore.wholeLength <= LONGEST_QUICK_TEXT) return writeWhole();
  const length = await writeChanges();
  if (!isLeaving || length <= LONGEST_QUICK_TEXT || !isGoingOn()) return;
  await writeWhole();
  await deviceStore.remove([CHANGES_KEY]);
}

async function writeWhole(): Promise<void> {
  const { leftOutSigns, leftOutLessons } = recordStore;
  const { ids } = changes;
  changes.ids = new Set();
  try {
    recordStore.wholeLength = await write(WHOLE_KEY, {
      languageUnitHistoryObjects: [...gState.languageUnitHistoryObjects, ...leftOutSigns],
      lessonHistoryObjects: [...Object.values(gState.lessonHistoriesByLessonId), ...leftOutLessons],
    });
  } catch (error) {
    for (const id of ids) changes.ids.add(id);
    throw error;
  }
}

/** Gives the length of the text. */
function writeChanges(): Promise<number> {
  const { leftOutSigns, leftOutLessons, wholeLength } = recordStore;
  const changed = [...changes.ids].flatMap((id) => findUserObject(id) ?? []);
  const ofKind = (kind: UserObject['objectType']) => changed.filter(({ objectType }) => objectType === kind);
  return write(CHANGES_KEY, {
    continues: wholeLength,
    languageUnitHistoryObjects: [...ofKind('LanguageUnitHistory'), ...leftOutSigns],
    lessonHistoryObjects: [...ofKind('LessonHistory'), ...leftOutLessons],
  });
}

/** The statistics go along: they speak for the histories, so both are stored at once or not at all. */
async function write(key: string, histories: object): Promise<number> {
  stampChanges();
  const { key: ownKey, unstoredPoints } = ownDevice;
  const text = JSON.stringify({
    ...histories,
    statsObject: gState.statsObject,
    installedMs,
    ...(ownKey && { ownKey }),
  });
  const isGoingOn = rememberSession();
  ownDevice.unstoredPoints = 0;
  try {
    await deviceStore.set(key, text);
  } catch (error) {
    if (isGoingOn()) {
      ownDevice.unstoredPoints += unstoredPoints;
      if (gState.statsObject) countElsewhere(gState.statsObject);
    }
    throw error;
  }
  if (isGoingOn()) ownDevice.isKeyStored = !!ownKey;
  return text.length;
}

onSessionEnd(() => {
  recordStore = atFirst();
  Object.assign(ownDevice, { key: '', isKeyStored: false, unstoredPoints: 0 });
});

otherTabs.listen(() => {
  Object.assign(recordStore, { isRead: false, isTakenIn: false });
});

/** Resolves when no write is under way. */
export const settleRecordWrites = async (): Promise<void> => void (await lastWrite);
