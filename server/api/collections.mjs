import { Refusal } from '../replies.mjs';
import { signedInUserId } from '../sessions.mjs';
import { recordsOf } from './records.mjs';

/** @typedef {{ id?: string, slug?: string, title?: string, isPublic?: boolean }} CollectionRecord */

/** Collections lie with the other records of their owner and go with the account. @param {string} id */
const keyOf = (id) => `COLLECTION_${id}`;
const FAVOURITES = 'FAVOURITE_COLLECTIONS';
const MOST_FOUND = 50;

/** @param {unknown} id @returns {string} */
function checkId(id) {
  if (typeof id !== 'string' || !/^[\w-]{1,100}$/.test(id)) throw new Refusal(400, 'Not a collection id');
  return id;
}

/** Whoever made it: by its link everyone can see a collection. @param {import('../store.mjs').Store} store @param {string} id @returns {CollectionRecord | undefined} */
function find(store, id) {
  const owner = store.get('collectionOwners', id);
  return owner && store.get(recordsOf(owner.userId), keyOf(id));
}

/** @param {import('../store.mjs').Store} store @param {string} userId @returns {string[]} */
const favouritesOf = (store, userId) => store.get(recordsOf(userId), FAVOURITES) ?? [];

/** One of its words begins with the text. @param {string} title @param {string} text */
const matches = (title, text) =>
  ` ${title.toLowerCase().replaceAll('-', ' ')}`.includes(` ${text.replaceAll('-', ' ')}`);

/** @type {import('../routes.mjs').Routes} */
export const routes = {
  'POST /api/fetchCollectionsForUser'(call) {
    const { store } = call;
    const userId = signedInUserId(call);
    const own = store.ids(recordsOf(userId)).filter((id) => id.startsWith(keyOf('')));
    const favourites = favouritesOf(store, userId);
    const ofOthers = favourites.filter((id) => !own.includes(keyOf(id)));
    return {
      myCollections: own.map((id) => store.get(recordsOf(userId), id)),
      subscribedCollections: ofOthers.flatMap((id) => find(store, id) ?? []),
      subscribedCollectionSlugs: favourites,
    };
  },

  /** Only its owner may change a collection. */
  'POST /api/createOrUpdateCollection'(call) {
    const { store, body } = call;
    const userId = signedInUserId(call);
    const id = checkId(body?.collection?.id);
    if (find(store, id) && store.get('collectionOwners', id).userId !== userId)
      throw new Refusal(403, 'Not your collection');
    store.set('collectionOwners', id, { userId });
    store.set(recordsOf(userId), keyOf(id), { ...body.collection, slug: id });
    return 'Success';
  },

  'POST /api/fetchCollection': ({ store, body }) => ({ collection: find(store, checkId(body?.slug)) }),

  /** The list that comes along may lack what another device marked, and hold what was marked before the log-in. */
  'POST /api/favouriteOrUnfavouriteCollection'(call) {
    const { store, body } = call;
    const userId = signedInUserId(call);
    const id = checkId(body?.slug);
    const sent = Array.isArray(body.subscribedCollectionSlugs) ? body.subscribedCollectionSlugs : [];
    const others = new Set([...favouritesOf(store, userId), ...sent.map(checkId)]);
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
