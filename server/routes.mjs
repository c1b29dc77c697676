import { readdir } from 'node:fs/promises';

/**
 * What a route is told of a request.
 * @typedef {object} Call
 * @property {URLSearchParams} query
 * @property {string} rest what stands in the place of the route's closing `*`
 * @property {any} body the JSON sent along, or undefined
 * @property {import('node:http').IncomingHttpHeaders} headers
 * @property {import('./store.mjs').Store} store
 *
 * Routes by method and path, such as "GET /api/getContentData"; a path may end in `/*`. What a route returns is the
 * reply (see `send` in replies.mjs); it throws a `Refusal` to answer with an error status.
 * @typedef {((call: Call) => unknown) & { longestBodyBytes?: number }} Route
 * @typedef {Record<string, Route>} Routes
 */

/**
 * A route for what a learner has gathered over the years. Only of who is signed in so much is read.
 * @param {number} longestBodyBytes @param {(call: Call) => unknown} answer @returns {Route}
 */
export const withLongBody = (longestBodyBytes, answer) => Object.assign(answer, { longestBodyBytes });

/** Every file in api/ adds the routes it exports. @returns {Promise<Routes>} */
export async function loadRoutes() {
  const folder = new URL('./api/', import.meta.url);
  const files = (await readdir(folder)).filter((name) => name.endsWith('.mjs') && !name.endsWith('.test.mjs'));
  const modules = await Promise.all(files.map((name) => import(new URL(name, folder).href)));
  return Object.assign(Object.create(null), ...modules.map((module) => module.routes));
}

/** @param {Routes} routes @param {string} method @param {string} path */
export function findRoute(routes, method, path) {
  const exact = routes[`${method} ${path}`];
  if (exact) return { answer: exact, rest: '' };
  for (let end = path.lastIndexOf('/'); end > 0; end = path.lastIndexOf('/', end - 1)) {
    const answer = routes[`${method} ${path.slice(0, end)}/*`];
    if (answer) return { answer, rest: path.slice(end + 1) };
  }
  return null;
}
