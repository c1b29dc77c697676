import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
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
  expect(() => call('createOrUpdateCollection', { collection: { id: '../ada' } }, ben)).toThrow('Not a collection id');
  expect(call('fetchCollection', { slug: 'private11' }).collection.title).toBe(collection.title);
  expect([search('schw'), search('baby-sch'), search('wimmen')]).toEqual([['Abc123xyz'], ['Abc123xyz'], []]);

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
});
