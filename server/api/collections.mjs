import { Refusal } from '../replies.mjs';
import { withLongBody } from '../routes.mjs';
import { signedInUserId } from '../sessions.mjs';
import { shortText } from '../shortText.mjs';
import { recordsOf } from './records.mjs';

/** @typedef {{ id?: string, slug?: string, title?: string, isPublic?: boolean, idArr?: string[], lastUpdateMs?: number }} CollectionRecord */

/** Collections lie with the other records of their owner and go with the account. @param {string} id */
const keyOf = (id) => `COLLECTION_${id}`;
/** When each of its signs came or went, and its title and visibility changed. @param {string} id */
const keyOfTimes = (id) => `TIMES_OF_COLLECTION_${id}`;
const FAVOURITES = 'FAVOURITE_COLLECTIONS';
const MOST_FOUND = 50;
/** Ten times that of a collection with every sign of the course. */
const LONGEST_COLLECTION_BYTES = 2 ** 20;

/** @param {unknown} id @returns {id is string} */
const isId = (id) => typeof id === 'string' && /^[\w-]{1,100}$/.test(id);

/** @param {unknown} id */
function checkId(id) {
  if (!isId(id)) throw new Refusal(400, 'Not a collection id');
  return id;
}

/** Other learners' apps show it. @param {any} sent */
function readCollection(sent) {
  const { id, title, idArr, lastUpdateMs } = sent ?? {};
  return {
    ...sent,
    id: checkId(id),
    title: shortText(title),
    idArr: Array.isArray(idArr) ? [...new Set(idArr.filter((entry) => typeof entry === 'string'))] : [],
    lastUpdateMs: Number.isFinite(lastUpdateMs) ? lastUpdateMs : 0,
  };
}

/** Whoever made it: by its link everyone can see a collection. @param {import('../store.mjs').Store} store @param {string} id @returns {CollectionRecord | undefined} */
function find(store, id) {
  const owner = store.get('collectionOwners', id);
  return owner && store.get(recordsOf(owner.userId), keyOf(id));
}

/**
 * The statistics know what was marked before the log-in, and what was taken back on another device: one that hasn't heard
 * of it still sends it.
 * @param {import('../store.mjs').Store} store @param {string} userId @returns {string[]}
 */
function favouritesOf(store, userId) {
  const collectionFaves = store.get(recordsOf(userId), 'StatsObj')?.collectionFaves ?? {};
  /** @type {string[]} */
  const ids = store.get(recordsOf(userId), FAVOURITES) ?? [];
  const all = new Set([...ids, ...Object.keys(collectionFaves).filter(isId)]);
  return [...all].filter((id) => !Object.hasOwn(collectionFaves, `!${id}`));
}

/**
 * Several devices change a collection, and none knows what the others have just done: for each sign the latest change
 * holds, in whatever order they arrive.
 * @param {CollectionRecord} stored @param {CollectionRecord} sent @param {(what: string) => boolean} isNews
 * @returns {CollectionRecord}
 */
function join(stored, sent, isNews) {
  const [here, there] = [stored, sent].map(({ idArr }) => new Set(Array.isArray(idArr) ? idArr : []));
  const kept = [...there].filter((id) => isNews(id) || here.has(id));
  const ofOthers = [...here].filter((id) => !isNews(id) && !there.has(id));
  const { title } = isNews('title') ? sent : stored;
  const { isPublic } = isNews('isPublic') ? sent : stored;
  return { ...sent, title, isPublic, idArr: [...kept, ...ofOthers] };
}

/** One of its words begins with the text. @param {string} title @param {string} text */
const matches = (title, text) =>
  ` ${title.toLowerCase().replaceAll('-', ' ')}`.includes(` ${text.replaceAll('-', ' ')}`);

/** @type {import('../routes.mjs').Routes} */
export const routes = {
  'POST /api/fetchCollectionsForUser'(call) {
    const { store } = call;
    const userId = signedInUserId(call);
    const own = store.ids(recordsOf(userId)).filter((id) => id.startsWith(keyOf('')));
    // Where it was damaged, it is known again who made them.
    for (const key of own) store.get('collectionOwners', key.slice(keyOf('').length), () => ({ userId }));
    const favourites = favouritesOf(store, userId);
    const ofOthers = favourites.filter((id) => !own.includes(keyOf(id)));
    return {
      myCollections: own.flatMap((id) => store.get(recordsOf(userId), id) ?? []),
      subscribedCollections: ofOthers.flatMap((id) => find(store, id) ?? []),
      subscribedCollectionSlugs: favourites,
    };
  },

  /** Only its owner may change a collection. */
  'POST /api/createOrUpdateCollection': withLongBody(LONGEST_COLLECTION_BYTES, (call) => {
    const { store, body } = call;
    const userId = signedInUserId(call);
    const sent = readCollection(body?.collection);
    const { id } = sent;
    // Also when the owner's account was deleted: their link is still around.
    const owner = store.get('collectionOwners', id);
    if (owner && owner.userId !== userId) throw new Refusal(403, 'Not your collection');
    store.set('collectionOwners', id, { userId });
    const stored = find(store, id);

    const times = new Map(Object.entries(store.get(recordsOf(userId), keyOfTimes(id)) ?? {}));
    const news = new Map(Object.entries(body.changedAt ?? {}).filter(([what, ms]) => ms > (times.get(what) ?? 0)));
    // Older builds of the app don't say what they changed.
    const collection = stored && body.changedAt ? join(stored, sent, (what) => news.has(what)) : sent;
    const lastUpdateMs = Math.max(stored?.lastUpdateMs ?? 0, sent.lastUpdateMs);
    const saved = { ...collection, slug: id, lastUpdateMs };
    // In this order a save that is broken off is done when it is sent again.
    store.set(recordsOf(userId), keyOf(id), saved, LONGEST_COLLECTION_BYTES);
    store.set(recordsOf(userId), keyOfTimes(id), Object.fromEntries([...times, ...news]), LONGEST_COLLECTION_BYTES);
    return { collection: saved };
  }),

  'POST /api/fetchCollection': ({ store, body }) => ({ collection: find(store, checkId(body?.slug)) }),

  /** The list that comes along may lack what another device marked, and hold what was marked before the log-in. */
  'POST /api/favouriteOrUnfavouriteCollection'(call) {
    const { store, body } = call;
    const userId = signedInUserId(call);
    const id = checkId(body?.slug);
    const sent = Array.isArray(body.subscribedCollectionSlugs) ? body.subscribedCollectionSlugs : [];
    const others = new Set([...favouritesOf(store, userId), ...sent.filter(isId)]);
    others.delete(id);
    store.set(recordsOf(userId), FAVOURITES, body.setToFavourite ? [...others, id] : [...others]);
    return 'Success';
  },

  /** Public collections with such a title. */
  'GET /api/collectionSearch'({ store, query }) {
    const text = (query.get('queryStr') ?? '').trim().toLowerCase();
    if (!text) return { collections: [] };
    const found = store
      .ids('collectionOwners')
      .flatMap((id) => find(store, id) ?? [])
      .filter(({ isPublic, title }) => isPublic === true && typeof title === 'string' && matches(title, text));
    return { collections: found.slice(0, MOST_FOUND) };
  },
};
