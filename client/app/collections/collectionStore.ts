import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { request } from '@/core/request';
import { Collection, type CollectionRecord } from '@/course/Collection';
import { deviceStore } from '@/platform/deviceStore';
import { takeLeave } from '@/records/farewell';
import { readBeforeRemoval } from '@/records/recordStore';
import { laterInSession, onSessionEnd, rememberSession } from '@/records/session';
import { getFavouriteIds } from './getFavouriteCollections';
import { type ChangeTimes, stampChanges } from './stampChanges';

export type CollectionMap = Record<string, Collection>;

/** An own collection on the device. */
interface StoredOwnCollection extends CollectionRecord {
  /** The server hasn't confirmed this state: its own copy lacks these changes. */
  isUnsent?: true;
  changedAt?: ChangeTimes;
}

type StoredCollections = Record<string, StoredOwnCollection | null>;

export const SAVE_PATH = '/api/createOrUpdateCollection';
const OWN = 'myCollections';
const FAVOURITES = 'subscribedCollectionSlugs';
/** Written by older builds. */
const OF_OTHERS = 'subscribedCollections';
const WAIT_AFTER_FAILURE_MS = 5000;
/** Texts that can't be read are kept for a later repair. */
const setAsideKey = (key: string) => `${key}-unreadable`;

const atFirst = () => ({
  /** Whether device and server know the same, or soon will: no request has failed since the last load. */
  isInStep: false,
  reading: null as Promise<void> | null,
  /** What changed in each own collection since the start, by id; a new record after each change. */
  changes: new Map<string, ChangeTimes>(),
  /** The record that the server has confirmed. */
  sentChanges: new Map<string, ChangeTimes>(),
  /** Each own collection as it was last saved or taken in, by id. */
  lastStates: new Map<string, CollectionRecord>(),
  /** What the store refused to take. It is asked again. */
  refusedKeys: new Set<string>(),
});

/** What is known of the copies on the device and on the server, until the learner logs out. */
export let collectionStore = atFirst();
onSessionEnd(() => {
  sendUnsent();
  collectionStore = atFirst();
  deviceStore.remove([OWN, FAVOURITES, OF_OTHERS].map(setAsideKey)).catch(() => {});
});

/** A log-out takes everything off the device. What the server lacks still goes there, and nobody waits for it. */
async function sendUnsent(): Promise<void> {
  const { authToken, myCollections } = gState;
  if (!authToken) return;
  const sendLater = takeLeave();
  const mine = Object.values(myCollections).flatMap((collection) => getUnsentState(collection) ?? []);
  // Another tab may have stored what it could not send.
  const text = await readBeforeRemoval(() => deviceStore.get(OWN)).catch(() => null);
  const unsent = Object.values(parse<StoredCollections>(text) ?? {}).flatMap((record) => {
    const { isUnsent, changedAt, ...collection } = record ?? {};
    return isUnsent && changedAt ? { collection, changedAt } : [];
  });
  const bodies = new Map(
    [...unsent, ...mine].map((body) => [JSON.stringify([body.collection.id, body.changedAt]), body]),
  );
  for (const body of bodies.values()) sendLater((token) => request(SAVE_PATH, { body, signedIn: true, token }));
}

/** Takes in what the device holds, once. Writing before that would destroy it. Rejects when the store fails. */
export function readStoredCollections(): Promise<void> {
  const store = collectionStore;
  store.reading ??= read().catch((error) => {
    store.reading = null;
    throw error;
  });
  return store.reading;
}

async function read(): Promise<void> {
  const isGoingOn = rememberSession();
  const favourites = await readJson(FAVOURITES);
  const own = await readJson<StoredCollections>(OWN);
  const ofOthers = await readJson<Record<string, CollectionRecord>>(OF_OTHERS);
  if (!isGoingOn()) return;
  takeInStored(own);
  for (const [id, record] of Object.entries(ofOthers ?? {})) addCollection(gState.subscribedCollections, record, id);
  addFavourites(favourites);
}

/** Another tab may have saved own collections since, and not have sent them. Rejects when the store fails. */
export async function takeInOtherTabs(): Promise<void> {
  const isGoingOn = rememberSession();
  await readStoredCollections();
  const own = await readJson<StoredCollections>(OWN);
  if (isGoingOn()) takeInStored(own);
}

/** The store may know more than the memory: what was saved before the start, or in another tab. */
function takeInStored(own: StoredCollections | null): void {
  const { myCollections } = gState;
  const { changes } = collectionStore;
  for (const [id, record] of Object.entries(own ?? {})) {
    const isNew = !Object.hasOwn(myCollections, id);
    if (isNew || hasSentNews(id, record ?? {})) addCollection(myCollections, { ...record, selfMade: true }, id);
    const collection = myCollections[id];
    if (!record?.isUnsent || !collection) continue;
    const known = changes.get(id) ?? {};
    // Older builds didn't keep the times.
    const changedAt = record.changedAt ?? (isNew ? stampChanges(collection) : {});
    const news = Object.entries(changedAt).filter(([what, ms]) => !(ms <= known[what]!));
    if (!news.length) continue;
    changes.set(id, { ...known, ...Object.fromEntries(news) });
    if (!isNew) joinChanges(collection, record, new Set(news.map(([what]) => what)));
  }
}

/** Whether another tab has changed it since, and the server knows. */
const hasSentNews = (id: string, { isUnsent, lastUpdateMs = 0 }: Partial<StoredOwnCollection>): boolean =>
  !isUnsent && !getUnsentChanges(id) && lastUpdateMs > gState.myCollections[id]!.lastUpdateMs;

function joinChanges(mine: Collection, theirs: CollectionRecord, changed: Set<string>): void {
  const { title, isPublic, idArr = [], lastUpdateMs = 0 } = theirs;
  addCollection(gState.myCollections, {
    ...mine.getObjForJSON(),
    lastUpdateMs: Math.max(mine.lastUpdateMs, lastUpdateMs),
    ...(changed.has('title') && { title }),
    ...(changed.has('isPublic') && { isPublic }),
    idArr: [...mine.getIdArr().filter((id) => !changed.has(id)), ...idArr.filter((id) => changed.has(id))],
  });
}

function parse<Value extends object>(text: string | null): Value | null {
  try {
    const stored = JSON.parse(text ?? 'null');
    return typeof stored === 'object' ? stored : null;
  } catch {
    return null;
  }
}

async function readJson<Value extends object>(key: string): Promise<Value | null> {
  const text = await deviceStore.get(key);
  const stored = parse<Value>(text);
  if (stored || !text) return stored;
  await deviceStore.set(setAsideKey(key), text);
  report(`Stored ${key} are unreadable and were set aside`);
  return null;
}

/** Puts a collection into a map. A record that none can be made from costs itself alone. */
export function addCollection(map: CollectionMap, record: CollectionRecord, id = record?.id || record?.slug): void {
  try {
    if (!id) throw new Error('A collection has no id');
    const collection = new Collection({ id, ...record });
    // Whoever has the collection open goes on with what came in.
    map[id] = Object.hasOwn(map, id) ? Object.assign(map[id]!, collection) : collection;
    if (map !== gState.myCollections) return;
    keepState(map[id]);
    // An own one is open as the copy that gets saved.
    if (gState.activeCollection?.getId() === id) gState.activeCollection = map[id];
  } catch (error) {
    report('fetchCollectionsForUser', error);
  }
}

function keepState(collection: Collection): void {
  const idArr = [...collection.getIdArr()];
  collectionStore.lastStates.set(collection.getId(), { ...collection.getObjForJSON(), idArr });
}

/** Notes what the learner has changed in an own collection since it was last saved or taken in. */
export function noteChanges(collection: Collection): void {
  const { changes, lastStates } = collectionStore;
  const id = collection.getId();
  changes.set(id, { ...changes.get(id), ...stampChanges(collection, lastStates.get(id)) });
  keepState(collection);
}

/** What the server doesn't know yet, perhaps with some that it does. */
export function getUnsentChanges(id: string): ChangeTimes | undefined {
  const changes = collectionStore.changes.get(id);
  return changes === collectionStore.sentChanges.get(id) ? undefined : changes;
}

/** What tells the server of them. */
export function getUnsentState(collection: Collection) {
  const changedAt = getUnsentChanges(collection.getId());
  return changedAt && { collection: collection.getObjForJSON(), changedAt };
}

export function addFavourites(ids: unknown): void {
  if (!Array.isArray(ids)) return;
  const known = ids.filter((id) => typeof id === 'string');
  gState.subscribedCollectionSlugs = [...new Set([...gState.subscribedCollectionSlugs, ...known])];
}

export const writeOwnCollections = () => write(OWN, getStoredForm);
/** Without a look at what is stored. */
export const replaceOwnCollections = () => deviceStore.set(OWN, JSON.stringify(getStoredForm()));
export const writeFavourites = () => write(FAVOURITES, getFavouriteIds);

async function write(key: string, getValue: () => unknown, isTriedAgain = false): Promise<void> {
  const isGoingOn = rememberSession();
  try {
    await (key === OWN ? takeInOtherTabs() : readStoredCollections());
    if (!isGoingOn()) return;
    await deviceStore.set(key, JSON.stringify(getValue()));
    collectionStore.refusedKeys.delete(key);
  } catch (error) {
    const { refusedKeys } = collectionStore;
    if (!isGoingOn() || (refusedKeys.has(key) && !isTriedAgain)) return;
    if (!isTriedAgain) report('Collections could not be saved on the device', error);
    refusedKeys.add(key);
    laterInSession(() => write(key, getValue, true), WAIT_AFTER_FAILURE_MS);
  }
}

function getStoredForm(): StoredCollections {
  return Object.fromEntries(
    Object.entries(gState.myCollections).map(([id, collection]) => {
      const changedAt = getUnsentChanges(id);
      return [id, { ...collection.getObjForJSON(), ...(changedAt && { isUnsent: true, changedAt }) }];
    }),
  );
}
