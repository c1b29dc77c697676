/*
 * Plays through how own collections and favourites travel between memory, the device's store and
 * the server. A fake store and a fake fetch take the place of both ends: each test sets the reply
 * and the connection, acts, waits for the requests to settle, and then looks at gState, the stored
 * texts or the list of sent requests. startApp imitates a restart, which empties the memory but
 * not the store. The delays are real, so the order of replies depends on their lengths.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { holdContent } from '@/course/testing/sampleContent';
import { Stats } from '@/records/Stats';
import { endSession } from '@/records/session';
import { createStore } from '@/records/testing/device';
import { createCollection } from './createCollection';
import { fetchCollection } from './fetchCollection';
import { fetchCollectionsForUser } from './fetchCollectionsForUser';
import { getFavouriteIds } from './getFavouriteCollections';
import { persistUserCollection } from './persistUserCollection';
import { setOrRemoveAsFavourite } from './setOrRemoveAsFavourite';

/**
 * Mocks are moved above the imports, so what their factories use has to be hoisted as well. The
 * holder stays the same while its content changes for each test.
 */
const { store } = vi.hoisted(() => ({ store: { current: null as unknown as ReturnType<typeof createStore> } }));
// Modules import deviceStore once. The proxy looks up every method in the current store, so they
// get the new one without being loaded again.
vi.mock('@/platform/deviceStore', () => ({
  deviceStore: new Proxy({}, { get: (_, name) => store.current[name as 'get'] }),
}));
vi.mock('@/platform/alert', () => ({ alert: vi.fn() }));
vi.mock('@/analytics/logEventSegment', () => ({ logEventSegment: vi.fn() }));
vi.mock('@/core/getServerRoot', () => ({ getServerRoot: () => '' }));

/** Path and body of each request. */
let sent: [string, { collection?: { idArr: string[] }; changedAt?: object; setToFavourite?: number }][] = [];
/**
 * While false, fetch throws before it notes the request, so sent has only what reached the server.
 */
let isOnline = true;
/**
 * What the server answers to a request for the list; a save gets the plain text "Success".
 */
let reply: unknown = {};

beforeEach(() => {
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  store.current = createStore();
  [sent, isOnline, reply] = [[], true, {}];
  vi.stubGlobal('fetch', async (path: string, { body }: { body?: string }) => {
    if (!isOnline) throw new Error('offline');
    sent.push([path, JSON.parse(body ?? '{}')]);
    const isList = path === '/api/fetchCollectionsForUser';
    // A list takes 20 ms and a save 6, so a save begun shortly after a list request is answered
    // first.
    await new Promise((done) => setTimeout(done, isList ? 20 : 6));
    return new Response(isList ? JSON.stringify(reply) : 'Success');
  });
  startApp();
});

/** The memory is empty, the device keeps its store. */
function startApp(authToken: string | null = 'token'): void {
  const { texts } = store.current;
  // A copy of the entries, because ending the session may empty the map itself.
  const kept = [...texts];
  // Unlike a log-out, a crash tells the server nothing.
  gState.authToken = null;
  endSession();
  for (const [key, text] of kept) texts.set(key, text);
  holdContent();
  Object.assign(gState, { authToken, statsObject: new Stats() });
}
/**
 * Long enough for a list and several saves in a row: 20 + 3 × 6 = 38 ms.
 */
const settle = () => new Promise((done) => setTimeout(done, 60));
const signsOf = (id: string) => gState.myCollections[id]?.getIdArr();

test('what was added without a connection outlives the older copy on the server, and reaches it', async () => {
  await fetchCollectionsForUser();
  const collection = createCollection('Bei Oma');
  await settle();
  // The empty collection has reached the server by now; only the sign that follows has not.
  isOnline = false;
  collection.addThing('House');
  persistUserCollection(collection);
  await settle();

  startApp();
  isOnline = true;
  sent = [];
  // The null between the two collections must be passed over without losing the one behind it.
  reply = {
    myCollections: [{ id: collection.id, title: 'Bei Oma', idArr: [] }, null, { id: 'other', idArr: ['Book'] }],
  };
  await fetchCollectionsForUser();
  expect([signsOf(collection.id), signsOf('other')]).toEqual([['House'], ['Book']]);
  await settle();
  // The sign is sent again by the loading alone; nobody changed the collection after the restart.
  expect(sent.at(-1)).toMatchObject(['/api/createOrUpdateCollection', { collection: { idArr: ['House'] } }]);

  // The server has it now, and may know better from another device.
  startApp();
  reply = { myCollections: [{ id: collection.id, title: 'Bei Oma', idArr: ['House', 'Tree'] }] };
  await fetchCollectionsForUser();
  expect(signsOf(collection.id)).toEqual(['House', 'Tree']);
});

test('a list that was on its way while a sign was saved leaves the sign where it is', async () => {
  const collection = createCollection('Bei Oma');
  await settle();
  // The server's copy is from before the sign. Its list arrives after the save has been answered,
  // and must not undo it.
  reply = { myCollections: [{ ...collection.getObjForJSON(), idArr: [] }] };
  const loading = fetchCollectionsForUser();
  collection.addThing('House');
  persistUserCollection(collection);
  await loading;
  expect(signsOf(collection.id)).toEqual(['House']);
});

test('what an older build saved on another phone arrives at the next start', async () => {
  const collection = createCollection('Bei Oma');
  await settle();
  startApp();
  // Nothing here is unsent, so the server's copy counts, even with a time of 0.
  reply = { myCollections: [{ ...collection.getObjForJSON(), idArr: ['Book'], lastUpdateMs: 0 }] };
  await fetchCollectionsForUser();
  expect(signsOf(collection.id)).toEqual(['Book']);
});

test('what is taken out here counts as later than what a device with a fast clock put in', async () => {
  // One hour ahead of this device.
  const lastUpdateMs = Date.now() + 3_600_000;
  reply = { myCollections: [{ id: 'own', idArr: ['House'], lastUpdateMs }] };
  await fetchCollectionsForUser();
  gState.myCollections.own!.removeThing('House');
  persistUserCollection(gState.myCollections.own!);
  await settle();
  // The device's own time would be an hour too early and lose against the adding, so the removal
  // gets the known time plus 1.
  expect(sent.at(-1)?.[1].changedAt).toEqual({ House: lastUpdateMs + 1 });
});

// A 404 is an answer: there is no such collection. A 500 leaves the question open, so it must not
// count as one.
test.each([
  [404, true],
  [500, false],
])('%s says whether there is such a collection: %s', async (status, isAnswer) => {
  vi.stubGlobal('fetch', async () => new Response('', { status }));
  expect(await fetchCollection('gone')).toBe(isAnswer);
});

test('what developers let the app make up is neither stored nor sent', async () => {
  gState.isInFastTestMode = true;
  createCollection('Automatic test-collection');
  await settle();
  expect([sent, store.current.texts.get('myCollections')]).toEqual([[], undefined]);
});

// Nothing waits between the three changes, so the last request has to hold all three signs in the
// order of adding.
test('quick changes reach the server in their order', async () => {
  const collection = createCollection('Schnell');
  for (const id of ['House', 'Book', 'Tree']) {
    collection.addThing(id);
    persistUserCollection(collection);
  }
  await settle();
  expect(sent.at(-1)?.[1].collection?.idArr).toEqual(['House', 'Book', 'Tree']);
  expect(JSON.parse(store.current.texts.get('myCollections')!)[collection.id]).toEqual({
    ...collection.getObjForJSON(),
  });
});

test('a guest keeps earlier favourites, and an account joins them with its own', async () => {
  const [first, second, third] = ['a', 'b', 'c'].map((title) => createCollection(title)) as [never, never, never];
  const idOf = (collection: { id: string }) => collection.id;
  // Without a token the learner is a guest, whose favourites stay on the device: no request about
  // them may go out.
  startApp(null);
  setOrRemoveAsFavourite(first);
  await settle();
  startApp(null);
  setOrRemoveAsFavourite(second);
  await settle();
  expect(JSON.parse(store.current.texts.get('subscribedCollectionSlugs')!).toSorted()).toEqual(
    [first, second].map(idOf).toSorted(),
  );
  expect(sent.filter(([path]) => path.includes('favourite'))).toEqual([]);

  // Now with an account. The server knows the first and the third, the device the first and the
  // second.
  startApp();
  reply = { subscribedCollectionSlugs: [first, third].map(idOf) };
  const loading = fetchCollectionsForUser();
  // Twice: marked, and taken back while the server's list is on its way.
  setOrRemoveAsFavourite(third);
  // Marking and taking back leaves no favourite here, but the list under way still names the
  // third. The later choice on the device has to win, so only the first and the second remain.
  setOrRemoveAsFavourite(third);
  await loading;
  expect(getFavouriteIds().toSorted()).toEqual([first, second].map(idOf).toSorted());
});

test('an unreadable copy is set aside; a server that fails ends the loading too, and is asked again later', async () => {
  // Cut off in the middle, so it cannot be parsed. It is kept under another key before the new
  // collection overwrites it.
  store.current.texts.set('myCollections', '{"a": ');
  isOnline = false;
  await fetchCollectionsForUser();
  createCollection('Neu');
  await settle();
  expect(gState.collectionsHaveBeenFetched).toBe(true);
  expect(store.current.texts.get('myCollections-unreadable')).toBe('{"a": ');

  isOnline = true;
  reply = { myCollections: [{ id: 'earlier', idArr: ['House'] }] };
  // Five rounds, one for each letter. Only the first may ask for the list, as it gets an answer;
  // the rest must send nothing.
  for (const _ of 'often') {
    await fetchCollectionsForUser();
    await settle();
  }
  expect(signsOf('earlier')).toEqual(['House']);
  // The failed request at the start is missing here, as it was offline. The save of the new
  // collection follows the list.
  expect(sent.map(([path]) => path)).toEqual(['/api/fetchCollectionsForUser', '/api/createOrUpdateCollection']);
});

test('what was added just before a log-out still reaches the server', async () => {
  const collection = createCollection('Bei Oma');
  for (const id of ['House', 'Book']) {
    collection.addThing(id);
    persistUserCollection(collection);
    // The first is on its way, and the other waits for it.
    if (id === 'House') await new Promise((done) => setTimeout(done));
  }
  // The second sign is still waiting when the session ends, so its state must be sent from what
  // was held before.
  endSession();
  await settle();
  expect(sent.findLast(([, body]) => body.collection)![1].collection!.idArr).toEqual(['House', 'Book']);
});

test('after a log-out nothing of the learner arrives any more', async () => {
  reply = { myCollections: [{ id: 'hers', idArr: ['House'] }] };
  // Both moments lie before the list's reply at 20 ms: one right after the start, the other while
  // the request is under way.
  for (const msUntilLogOut of [0, 3]) {
    const loading = fetchCollectionsForUser();
    await new Promise((done) => setTimeout(done, msUntilLogOut));
    startApp('next');
    await loading;
    // The next learner's state stays as at the start: no collections, and not even a mark that
    // loading has ended.
    expect([gState.myCollections, gState.collectionsHaveBeenFetched]).toEqual([{}, null]);
  }
});
