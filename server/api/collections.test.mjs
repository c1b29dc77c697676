/*
 * Calls the account and collection routes as plain functions, without an HTTP server, on one store
 * in a temporary folder. `call` posts a body and puts the token, if there is one, into the x-auth
 * header; `search` reduces the reply to the ids found. Nothing clears the store between tests, so
 * each test uses e-mail addresses and collection ids of its own, and a new one must do the same.
 * The last test also changes files in the folder directly, behind the store's back.
 */
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test, vi } from 'vitest';
import { openStore } from '../store.mjs';
import { routes as accountRoutes } from './accounts.mjs';
import { routes as collectionRoutes } from './collections.mjs';

const dir = mkdtempSync(join(tmpdir(), 'collections-'));
const store = openStore(dir);
afterAll(() => rmSync(dir, { recursive: true, force: true }));

/** @type {import('../routes.mjs').Routes} */
const routes = { ...accountRoutes, ...collectionRoutes };
/** @param {string} route @param {object} [body] @param {string} [token] @returns {any} */
const call = (route, body, token) =>
  /** @type {Function} */ (routes[`POST /api/${route}`])({ body, store, headers: token ? { 'x-auth': token } : {} });
/** @param {string} queryStr @returns {string[]} */
const search = (queryStr) =>
  /** @type {Function} */ (routes['GET /api/collectionSearch'])({
    store,
    query: new URLSearchParams({ queryStr }),
  }).collections.map((/** @type {{ id: string }} */ { id }) => id);

test('a collection belongs to who made it, can be seen by its link, and goes with the account', () => {
  const [ada, ben] = ['ada@example.org', 'ben@example.org'].map(
    (email) => call('logInWithoutAuthCode', { email }).tokens[0].token,
  );
  const collection = { id: 'Abc123xyz', title: 'Beim Baby-Schwimmen', idArr: ['Water'], isPublic: true };
  call('createOrUpdateCollection', { collection }, ada);
  call('createOrUpdateCollection', { collection: { ...collection, id: 'private11', isPublic: false } }, ada);

  expect(() => call('createOrUpdateCollection', { collection })).toThrow('Not signed in');
  expect(() => call('createOrUpdateCollection', { collection }, ben)).toThrow('Not your collection');
  // The id becomes part of a file name, as in COLLECTION_damaged.json below, so one that contains
  // a path has to be refused.
  expect(() => call('createOrUpdateCollection', { collection: { id: '../ada' } }, ben)).toThrow('Not a collection id');
  // No token is sent here: a collection that isn't public can still be read by whoever knows its
  // id.
  expect(call('fetchCollection', { slug: 'private11' }).collection.title).toBe(collection.title);
  // A search matches from the start of a word, also after a hyphen or across it, but not from the
  // middle: 'wimmen' finds nothing. The collection private11 has the same title and must not turn
  // up.
  expect([search('schw'), search('baby-sch'), search('wimmen')]).toEqual([['Abc123xyz'], ['Abc123xyz'], []]);

  // No test creates a collection 'Family', so it comes back among the slugs but not among the
  // subscribed collections.
  call('favouriteOrUnfavouriteCollection', { slug: 'Family', setToFavourite: 1 }, ben);
  const marks = { slug: 'Abc123xyz', subscribedCollectionSlugs: ['Abc123xyz'], setToFavourite: 1 };
  call('favouriteOrUnfavouriteCollection', marks, ben);
  expect(call('fetchCollectionsForUser', undefined, ben)).toMatchObject({
    myCollections: [],
    subscribedCollections: [{ id: 'Abc123xyz' }],
    subscribedCollectionSlugs: ['Family', 'Abc123xyz'],
  });

  call('deleteAccount', undefined, ada);
  expect([call('fetchCollection', { slug: 'Abc123xyz' }).collection, search('schw')]).toEqual([undefined, []]);
  // The link is still around.
  expect(() => call('createOrUpdateCollection', { collection }, ben)).toThrow('Not your collection');
});

test('a collection does not grow without end', () => {
  const { token } = call('logInWithoutAuthCode', { email: 'dora@example.org' }).tokens[0];
  const save = (/** @type {string} */ sign) =>
    call('createOrUpdateCollection', { collection: { id: 'long', idArr: [sign] }, changedAt: { [sign]: 1 } }, token);
  // The signs are joined with the stored ones, so the limit applies to the sum: 600,000 letters
  // pass, and 600,000 more are refused. The last save finds only the first sign there, which gives
  // two and shows that the refused one left nothing.
  save('a'.repeat(600_000));
  expect(() => save('b'.repeat(600_000))).toThrow('The record is too long');
  expect(save('c').collection.idArr).toHaveLength(2);
});

// The count is how many writes succeed before one fails. Case 2 throws only if a save makes at
// least three writes, so a save with fewer would fail this test.
test.each([0, 1, 2])('a change whose saving broke off after %i writes arrives when it is sent again', (count) => {
  const { token } = call('logInWithoutAuthCode', { email: `torn${count}@example.org` }).tokens[0];
  const save = (/** @type {string[]} */ ...idArr) =>
    call('createOrUpdateCollection', { collection: { id: `torn${count}`, idArr }, changedAt: { Milk: 1 } }, token);
  call('createOrUpdateCollection', { collection: { id: `torn${count}`, idArr: ['Water'] } }, token);
  // Taken before the spy replaces it; calling store.set inside the mock would call the mock again.
  const { set } = store;
  let left = count;
  const spy = vi.spyOn(store, 'set').mockImplementation((...record) => {
    // The value is tested before it is lowered: with a count of 1 the first write sees 1 and
    // passes, the second sees 0 and throws.
    if (!left--) throw new Error('Killed');
    set.apply(store, record);
  });
  expect(() => save('Water', 'Milk')).toThrow('Killed');
  // From here on writes reach the store again, and the same change with the same changedAt must
  // still add Milk to what the broken save left.
  spy.mockRestore();
  expect(save('Water', 'Milk').collection.idArr).toEqual(['Water', 'Milk']);
});

// Each row holds what is sent and what others then see. A title that isn't text disappears, and an
// idArr that isn't a list becomes empty. The waving hand takes two UTF-16 units, so 200 of them
// are 400 units, and a cut through the middle of one would not compare equal.
test.each([
  [{ title: [{ url: 'https://example.org', text: 'Familie' }], idArr: 'Water' }, { idArr: [] }],
  [{ title: [null], idArr: ['Water', null, { a: 1 }, 'Water'] }, { idArr: ['Water'] }],
  [
    { title: '👋'.repeat(50_000), idArr: [] },
    { title: '👋'.repeat(200), idArr: [] },
  ],
])('others get to see short texts only, and each sign once: %#', (sent, seen) => {
  const { token } = call('logInWithoutAuthCode', { email: `${Math.random()}@example.org` }).tokens[0];
  // The slice drops the "0." of the random number, so that no dot gets into the id.
  const id = `made${String(Math.random()).slice(2)}`;
  call('createOrUpdateCollection', { collection: { id, ...sent } }, token);
  const { collection } = call('fetchCollection', { slug: id });
  expect(JSON.parse(JSON.stringify(collection))).toEqual({ id, slug: id, lastUpdateMs: 0, ...seen });
});

test('a damaged collection costs itself alone, and is set aside when its learner saves it again', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const { token } = call('logInWithoutAuthCode', { email: 'cem@example.org' }).tokens[0];
  const collections = ['whole', 'damaged', 'ownerless'].map((id) => ({
    id,
    title: 'Werkzeug',
    idArr: [],
    isPublic: true,
  }));
  for (const collection of collections) call('createOrUpdateCollection', { collection }, token);
  // The test doesn't know the user's id, so it looks for the folder under records that contains
  // the collection's file.
  const [userId] = readdirSync(join(dir, 'records')).filter((name) =>
    existsSync(join(dir, 'records', name, 'COLLECTION_damaged.json')),
  );
  const file = join(dir, 'records', String(userId), 'COLLECTION_damaged.json');
  // Two kinds of damage: here the collection itself is cut off, while for 'ownerless' the
  // collection stays whole and only the entry that names its owner is emptied.
  writeFileSync(file, '{"id":"dam');
  writeFileSync(join(dir, 'collectionOwners', 'ownerless.json'), '');
  expect(search('werk')).toEqual(['whole']);
  // The learner's own list has the two readable collections. Fetching it also brings 'ownerless'
  // back into the search, so this call has to stay between the two searches.
  expect(call('fetchCollectionsForUser', undefined, token).myCollections).toHaveLength(2);
  expect(search('werk')).toEqual(['ownerless', 'whole']);
  call('createOrUpdateCollection', { collection: collections[1] }, token);
  expect(search('werk')).toEqual(['damaged', 'ownerless', 'whole']);
  // Saving again must not destroy the unreadable text: it is kept beside the new file.
  expect(readFileSync(`${file}.damaged`, 'utf8')).toBe('{"id":"dam');
});
