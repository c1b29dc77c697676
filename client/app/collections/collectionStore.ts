import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { Collection, type CollectionRecord } from '@/course/Collection';
import { deviceStore } from '@/platform/deviceStore';
import { onSessionEnd, rememberSession } from '@/records/session';

export type CollectionMap = Record<string, Collection>;

/** An own collection on the device. */
interface StoredOwnCollection extends CollectionRecord {
  /** The server hasn't confirmed this state: its own copy is older. */
  isUnsent?: true;
}

const OWN = 'myCollections';
const FAVOURITES = 'subscribedCollectionSlugs';
/** Written by older builds. */
const OF_OTHERS = 'subscribedCollections';
/** Texts that can't be read are kept for a later repair. */
const setAsideKey = (key: string) => `${key}-unreadable`;

const atFirst = () => ({
  loadHasBegun: false,
  reading: null as Promise<void> | null,
  /** The latest change of each own collection that the server hasn't confirmed, by id. */
  unsentChanges: new Map<string, object>(),
  /** Favourites that were taken back: a copy that still lists them is out of date. */
  unmarkedIds: new Set<string>(),
});

/** What is known of the copies on the device and on the server, until the learner logs out. */
export let collectionStore = atFirst();
onSessionEnd(() => {
  collectionStore = atFirst();
  deviceStore.remove([OWN, FAVOURITES, OF_OTHERS].map(setAsideKey)).catch(() => {});
});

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
  const own = await readJson(OWN);
  const ofOthers = await readJson(OF_OTHERS);
  if (!isGoingOn()) return;
  for (const [id, record] of Object.entries(own ?? {})) {
    // What the learner made or changed since the start is newer.
    if (Object.hasOwn(gState.myCollections, id)) continue;
    addCollection(gState.myCollections, { ...record, selfMade: true }, id);
    if ((record as StoredOwnCollection | null)?.isUnsent) collectionStore.unsentChanges.set(id, {});
  }
  for (const [id, record] of Object.entries(ofOthers ?? {})) addCollection(gState.subscribedCollections, record, id);
  addFavourites(favourites);
}

async function readJson(key: string): Promise<object | null> {
  const text = await deviceStore.get(key);
  if (!text) return null;
  try {
    const stored = JSON.parse(text);
    if (stored && typeof stored === 'object') return stored;
  } catch {
    // Set aside below.
  }
  await deviceStore.set(setAsideKey(key), text);
  report(`Stored ${key} are unreadable and were set aside`);
  return null;
}

/** Puts a collection into a map. A record that none can be made from costs itself alone. */
export function addCollection(map: CollectionMap, record: CollectionRecord, id = record?.id || record?.slug): void {
  try {
    if (!id) throw new Error('A collection has no id');
    const collection = new Collection({ id, ...record });
    map[id] = collection;
    // An own collection that is open goes on as the copy that gets saved.
    if (map === gState.myCollections && gState.activeCollection?.getId() === id) gState.activeCollection = collection;
  } catch (error) {
    report('fetchCollectionsForUser', error);
  }
}

export function addFavourites(ids: unknown): void {
  if (!Array.isArray(ids)) return;
  for (const id of ids) {
    const isNew = typeof id === 'string' && !gState.subscribedCollectionSlugs.includes(id);
    if (isNew && !collectionStore.unmarkedIds.has(id)) gState.subscribedCollectionSlugs.push(id);
  }
}

export const writeOwnCollections = () => write(OWN, getStoredForm);
export const writeFavourites = () => write(FAVOURITES, () => gState.subscribedCollectionSlugs);

async function write(key: string, getValue: () => unknown): Promise<void> {
  const isGoingOn = rememberSession();
  try {
    await readStoredCollections();
    if (isGoingOn()) await deviceStore.set(key, JSON.stringify(getValue()));
  } catch (error) {
    report('Collections could not be saved on the device', error);
  }
}

function getStoredForm(): Record<string, StoredOwnCollection> {
  const { unsentChanges } = collectionStore;
  return Object.fromEntries(
    Object.entries(gState.myCollections).map(([id, collection]) => [
      id,
      { ...collection.getObjForJSON(), ...(unsentChanges.has(id) && { isUnsent: true }) },
    ]),
  );
}
