import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { deviceStore } from '@/platform/deviceStore';
import { otherTabs } from '@/platform/otherTabs';
import { findUserObject } from './findUserObject';
import type { LeftOut } from './giveClassesToUserObjects';
import { onSessionEnd, rememberSession, SessionOverError } from './session';
import type { StoredUserObjects, UserObject } from './UserObject';

/** All records as one JSON text. */
const WHOLE_KEY = 'userObjects';
/** What changed since: after years of learning the whole is too much to write after every answer. */
const CHANGES_KEY = 'userObjects-changes';
/** Followed by the time. A text that can't be read is kept for a later repair. */
const UNREADABLE_KEY = 'userObjects-unreadable-';
const LONGEST_QUICK_TEXT = 500_000;

interface StoredChanges extends StoredUserObjects {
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
  wholeMs: 0,
  /** Ids of the records that the whole text has in an older state. */
  changedIds: new Set<string>(),
});

/** How the records on the device stand to those in memory. */
export let recordStore = atFirst();
let lastWrite: Promise<unknown> = Promise.resolve();

/** The stored records, or null. Rejects when the store fails. */
export async function readRecords(): Promise<StoredUserObjects | null> {
  const isGoingOn = rememberSession();
  const [wholeText, changesText] = await Promise.all([deviceStore.get(WHOLE_KEY), deviceStore.get(CHANGES_KEY)]);
  const whole = await parseOrSetAside<StoredUserObjects>(wholeText);
  const changes = await parseOrSetAside<StoredChanges>(changesText);
  if (!isGoingOn()) throw new SessionOverError();
  recordStore.isRead = true;
  recordStore.wholeLength = wholeText?.length ?? 0;
  recordStore.wholeMs ||= Date.now();
  if (changes?.continues !== recordStore.wholeLength) return whole;

  const signs = changes.languageUnitHistoryObjects ?? [];
  const lessons = changes.lessonHistoryObjects ?? [];
  for (const { languageUnitId } of signs) recordStore.changedIds.add(`LUH_${languageUnitId}`);
  for (const { lessonId } of lessons) recordStore.changedIds.add(`LH_${lessonId}`);
  return {
    languageUnitHistoryObjects: replaceById(whole?.languageUnitHistoryObjects, signs, 'languageUnitId'),
    lessonHistoryObjects: replaceById(whole?.lessonHistoryObjects, lessons, 'lessonId'),
    statsObject: changes.statsObject ?? whole?.statsObject,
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

function replaceById<Raw>(old: Raw[] | null | undefined, newer: Raw[], idName: keyof Raw): Raw[] {
  const byId = new Map(newer.map((record) => [record[idName], record]));
  const replaced = (old ?? []).map((record) => {
    const newest = byId.get(record[idName]) ?? record;
    byId.delete(record[idName]);
    return newest;
  });
  return [...replaced, ...byId.values()];
}

export function noteChanged(records: UserObject[]): void {
  for (const record of records) recordStore.changedIds.add(record.getId());
}

/**
 * Writes the records as they are now. For a learner of years that is what changed; the whole only when the learner
 * leaves the app and it has become much. One write at a time; rejects when the store fails.
 */
export function writeRecords(isLeaving = false): Promise<void> {
  const isGoingOn = rememberSession();
  const write = lastWrite.then(async () => {
    if (!isGoingOn()) return;
    otherTabs.tell('wrote records');
    if (recordStore.wholeLength <= LONGEST_QUICK_TEXT) return writeWhole();
    const length = await writeChanges();
    if (!isLeaving || length <= LONGEST_QUICK_TEXT || !isGoingOn()) return;
    await writeWhole();
    await deviceStore.remove([CHANGES_KEY]);
  });
  lastWrite = write.catch(() => {});
  return write;
}

async function writeWhole(): Promise<void> {
  const store = recordStore;
  const { changedIds } = store;
  const now = Date.now();
  const text = JSON.stringify({
    languageUnitHistoryObjects: [...gState.languageUnitHistoryObjects, ...store.leftOutSigns],
    lessonHistoryObjects: [...Object.values(gState.lessonHistoriesByLessonId), ...store.leftOutLessons],
    statsObject: gState.statsObject,
  });
  store.changedIds = new Set();
  try {
    await deviceStore.set(WHOLE_KEY, text);
  } catch (error) {
    for (const id of changedIds) store.changedIds.add(id);
    throw error;
  }
  store.wholeLength = text.length;
  store.wholeMs = now;
}

async function writeChanges(): Promise<number> {
  const { changedIds, leftOutSigns, leftOutLessons, wholeLength, wholeMs } = recordStore;
  // An answer also touches the signs shown beside it, which nobody saves by name.
  for (const history of gState.languageUnitHistoryObjects)
    if (Number(history.shownTaskLast) >= wholeMs || Number(history.lastClientUpdate) >= wholeMs)
      changedIds.add(history.getId());
  const changed = [...changedIds].flatMap((id) => findUserObject(id) ?? []);
  const ofKind = (kind: UserObject['objectType']) => changed.filter(({ objectType }) => objectType === kind);
  const text = JSON.stringify({
    continues: wholeLength,
    languageUnitHistoryObjects: [...ofKind('LanguageUnitHistory'), ...leftOutSigns],
    lessonHistoryObjects: [...ofKind('LessonHistory'), ...leftOutLessons],
    statsObject: gState.statsObject,
  });
  await deviceStore.set(CHANGES_KEY, text);
  return text.length;
}

onSessionEnd(() => {
  recordStore = atFirst();
});

otherTabs.listen(() => {
  recordStore.isTakenIn = false;
});

/** Resolves when no write is under way. */
export const settleRecordWrites = async (): Promise<void> => void (await lastWrite);
