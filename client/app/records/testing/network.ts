/*
 * Runs the local server's own routes within the test, over a store in memory, and puts them in the
 * place of the global `fetch`. A request first gets its fate from `getFate`: it can be delayed,
 * lost on the way, answered with a scripted status, or carried out with its reply lost. With
 * `replacesRecords` set, uploads go to `replaceRecords` instead of the server's route.
 */
import { findRoute, loadRoutes } from '../../../../server/routes.mjs';
import { signedInUserId } from '../../../../server/sessions.mjs';
import type { openStore } from '../../../../server/store.mjs';

/** What happens to one request: its answer may be late, and it or its reply may get lost. */
export interface Fate {
  delayMs?: number;
  isLost?: boolean;
  replyIsLost?: boolean;
  status?: number;
  body?: string;
}

/** The local server's store, in memory. */
function openMemoryStore(): ReturnType<typeof openStore> {
  const collections = new Map<string, Map<string, string>>();
  const textsOf = (collection: string) => {
    const texts = collections.get(collection) ?? new Map<string, string>();
    collections.set(collection, texts);
    return texts;
  };
  return {
    // Records are kept as JSON text, so each read gives a fresh copy: a route that changes what it
    // got changes nothing in the store until it calls `set`. An unknown id becomes undefined by
    // way of the text 'null'.
    get: (collection, id) => JSON.parse(textsOf(collection).get(id) ?? 'null') ?? undefined,
    set: (collection, id, record) => void textsOf(collection).set(id, JSON.stringify(record)),
    remove: (collection, id) => void textsOf(collection).delete(id),
    removeAll: (collection) => void collections.delete(collection),
    ids: (collection) => [...textsOf(collection).keys()].sort(),
    append: () => {},
    strike: () => {},
    clear: () => collections.clear(),
  };
}

/** The local server's own routes behind a network that tests can break. `fetch` uses it. */
export async function openNetwork() {
  const routes = await loadRoutes();
  const store = openMemoryStore();
  const network = {
    store,
    /** Decides for every request, by its token and path. */
    getFate: (_token: string, _path: string): Fate => ({}),
    log: [] as string[],
    /** Other servers keep an upload as it is, whatever it lacks. */
    replacesRecords: false,
  };

  globalThis.fetch = async (url, { method = 'GET', headers, body } = {}) => {
    const { pathname } = new URL(String(url));
    const sent = headers as Record<string, string>;
    // The fate is settled when the request sets out; a network that is lost or found during the
    // delay doesn't change it.
    const { delayMs, isLost, replyIsLost, status, body: scripted } = network.getFate(sent['x-auth'] ?? '', pathname);
    const call = {
      query: new URLSearchParams(),
      rest: '',
      headers: sent,
      store,
      body: body && JSON.parse(String(body)),
    };
    network.log.push(pathname);
    if (delayMs) await new Promise((done) => setTimeout(done, delayMs));
    // Lost before the route runs, so the server knows nothing of the request.
    if (isLost) throw new TypeError('Failed to fetch');
    if (status) return new Response(scripted ?? '', { status });
    const isReplacing = network.replacesRecords && pathname.endsWith('updateObjects');
    const reply = await answer(isReplacing ? replaceRecords : findRoute(routes, method, pathname)!.answer, call);
    // The app sees the same failure as above, but here the route has run and its changes stay.
    // Sending again must therefore not count anything twice.
    if (replyIsLost) throw new TypeError('Failed to fetch');
    return reply;
  };
  return network;
}

type Route = Awaited<ReturnType<typeof loadRoutes>>[string];

async function answer(route: Route, call: Parameters<Route>[0]): Promise<Response> {
  try {
    const reply = await route(call);
    return new Response(typeof reply === 'string' ? reply : JSON.stringify(reply));
  } catch (error) {
    // An error that a route throws becomes a reply with its status, or 500 if it has none.
    return new Response('', { status: (error as { status?: number }).status ?? 500 });
  }
}

const replaceRecords: Route = (call) => {
  const userId = signedInUserId(call);
  for (const record of call.body.objectsToStore) {
    const { lessonId, languageUnitId } = record;
    // The language unit is asked for first: a record with `languageUnitId` Hello is stored as
    // LUH_Hello, one with only a `lessonId` under LH_, and one with neither is taken for the
    // stats.
    const id = languageUnitId ? `LUH_${languageUnitId}` : lessonId ? `LH_${lessonId}` : 'StatsObj';
    call.store.set(`records/${userId}`, id, record);
  }
  return 'Success';
};
