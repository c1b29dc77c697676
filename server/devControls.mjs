import { setTimeout as wait } from 'node:timers/promises';
import { emptyMailbox, lastCodeFor } from './mailbox.mjs';
import { findRoute } from './routes.mjs';

/**
 * What tests use to look into the server and to make it misbehave.
 * @param {import('./store.mjs').Store} store
 */
export function createDevControls(store) {
  /** @type {{ path: string, times: number, status?: number, body?: unknown, drop?: boolean, delayMs?: number }[]} */
  let scripted = [];
  /** @type {{ method: string, path: string, query: string, headers: object, body: unknown }[]} */
  let requests = [];

  /** @type {import('./routes.mjs').Routes} */
  const routes = {
    'POST /__dev/reset': () => {
      store.clear();
      emptyMailbox();
      scripted = [];
      requests = [];
      return 'Success';
    },
    'GET /__dev/code': ({ query }) => ({ code: lastCodeFor(query.get('email') ?? '') }),
    'POST /__dev/next': ({ body }) => {
      scripted.push({ times: 1, ...body });
      return 'Success';
    },
    'GET /__dev/requests': () => requests,
  };

  return {
    /** @param {string} method @param {string} path */
    find: (method, path) => findRoute(routes, method, path),

    /** @param {(typeof requests)[number]} request */
    note: (request) => void requests.push(request),

    /** Waits as scripted and returns the scripted reply to the path, if there is one. @param {string} path */
    async next(path) {
      const next = scripted.find((one) => one.path === path && one.times > 0);
      if (!next) return null;
      next.times -= 1;
      if (next.delayMs) await wait(next.delayMs);
      const { status, body, drop } = next;
      return drop || status !== undefined || body !== undefined
        ? { status: status ?? 200, body: body ?? '', drop }
        : null;
    },
  };
}
