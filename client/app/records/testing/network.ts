import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findRoute, loadRoutes } from '../../../../server/routes.mjs';
import { openStore } from '../../../../server/store.mjs';

/** What happens to one request: its answer may be late, and it or its reply may get lost. */
export interface Fate {
  delayMs?: number;
  isLost?: boolean;
  replyIsLost?: boolean;
  status?: number;
  body?: string;
}

/** The local server's own routes and store behind a network that tests can break. `fetch` uses it. */
export async function openNetwork() {
  const routes = await loadRoutes();
  const store = openStore(mkdtempSync(join(tmpdir(), 'records-')));
  const network = {
    store,
    /** Decides for every request, by its token and path. */
    getFate: (_token: string, _path: string): Fate => ({}),
    log: [] as string[],
  };

  globalThis.fetch = async (url, { method = 'GET', headers, body } = {}) => {
    const { pathname } = new URL(String(url));
    const sent = headers as Record<string, string>;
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
    if (isLost) throw new TypeError('Failed to fetch');
    if (status) return new Response(scripted ?? '', { status });
    const reply = await answer(findRoute(routes, method, pathname)!.answer, call);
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
    return new Response('', { status: (error as { status?: number }).status ?? 500 });
  }
}
