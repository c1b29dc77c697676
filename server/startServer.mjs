import { existsSync } from 'node:fs';
import { createServer } from 'node:http';
import { countValues } from './countValues.mjs';
import { createDevControls } from './devControls.mjs';
import { fileIn, Refusal, send } from './replies.mjs';
import { findRoute, loadRoutes } from './routes.mjs';
import { signedInUserId } from './sessions.mjs';
import { openStore } from './store.mjs';

/**
 * The edition's server on this machine: the API, the media and the web app on one port.
 *
 * @param {object} options
 * @param {number} options.port
 * @param {string} options.dataDir where accounts and records are kept
 * @param {string} [options.webDir] the built web app
 * @param {boolean} [options.devControls] answers the calls under /__dev/ that tests use
 * @param {import('node:http').RequestListener} [options.serveWeb] serves the web app in place of `webDir`
 */
export async function startServer({ port, dataDir, webDir, devControls = false, serveWeb }) {
  const routes = await loadRoutes();
  const store = openStore(dataDir);
  const dev = devControls ? createDevControls(store) : null;

  /** @param {import('node:http').IncomingMessage} req @param {import('node:http').ServerResponse} res */
  async function answer(req, res) {
    const url = new URL(`http://localhost${req.url}`);
    const path = decodePath(url.pathname);
    const method = req.method === 'HEAD' ? 'GET' : (req.method ?? 'GET');
    const devRoute = dev?.find(method, path);
    const route = devRoute ?? findRoute(routes, method, path);
    if (serveWeb && !route && !isServerPath(path)) return serveWeb(req, res);

    const body = await readBody(req, devRoute ? Number.POSITIVE_INFINITY : getLongestBodyBytes(req, route?.answer));
    if (dev && !devRoute) {
      dev.note({ method, path, query: url.search, headers: req.headers, body });
      const scripted = await dev.next(path);
      if (scripted?.drop) return res.destroy();
      if (scripted) {
        res.statusCode = scripted.status;
        return send(req, res, scripted.body);
      }
    }
    if (route) {
      const call = { query: url.searchParams, rest: route.rest, body, headers: req.headers, store };
      return send(req, res, await route.answer(call));
    }
    if (isServerPath(path) || method !== 'GET' || !webDir) throw new Refusal(404, 'Not found');
    return send(req, res, webReply(webDir, path));
  }

  /** @param {import('node:http').IncomingMessage} req @param {import('./routes.mjs').Route} [route] */
  function getLongestBodyBytes({ headers }, route) {
    if (!route?.longestBodyBytes || Number(headers['content-length']) <= SHORT_BODY_BYTES) return SHORT_BODY_BYTES;
    signedInUserId({ headers, store });
    return route.longestBodyBytes;
  }

  const server = createServer((req, res) => {
    answer(req, res).catch((error) => {
      const status = error instanceof Refusal ? error.status : 500;
      if (status === 500) console.error(`${req.method} ${req.url?.split('?')[0]}:`, error);
      if (res.headersSent) return res.destroy();
      res.statusCode = status;
      return send(req, res, status === 500 ? 'Server error' : error.message);
    });
  });
  await new Promise((done, failed) => server.once('error', failed).listen(port, '127.0.0.1', () => done(null)));
  return server;
}

/** Unknown paths here are faults; all others are pages of the web app. @param {string} path */
const isServerPath = (path) => /^\/(api|__dev)(\/|$)/.test(path);

/** @param {string} path */
function decodePath(path) {
  try {
    return decodeURIComponent(path);
  } catch {
    throw new Refusal(400, 'Unreadable address');
  }
}

/** So much is read of anybody. The longest that the app sends without a log-in are reports. */
const SHORT_BODY_BYTES = 2 ** 17;
/** The longest upload of a learner's records has half as many. */
const MOST_VALUES = 2 ** 22;

/** @param {import('node:http').IncomingMessage} req @param {number} longestBytes */
async function readBody(req, longestBytes) {
  const refusal = new Refusal(413, 'The body is too long');
  // Nothing is read of it, and so the sender gets to see the refusal.
  if (Number(req.headers['content-length']) > longestBytes) throw refusal;
  const chunks = [];
  let length = 0;
  for await (const chunk of req) {
    length += chunk.length;
    if (length > longestBytes) throw refusal;
    chunks.push(chunk);
  }
  const sent = Buffer.concat(chunks).toString();
  if (!sent) return undefined;
  if (countValues(sent) > MOST_VALUES) throw refusal;
  try {
    return JSON.parse(sent);
  } catch {
    throw new Refusal(400, 'The body is not JSON');
  }
}

/**
 * A file of the build, or the app itself for every address that one of its pages may have.
 * @param {string} webDir @param {string} path
 */
function webReply(webDir, path) {
  if (/^\/(_expo|assets)\//.test(path)) {
    // The build writes a hash of the content into most names.
    const isHashed = /[.-][0-9a-f]{8,32}\./.test(path);
    return fileIn(webDir, path, { cacheControl: isHashed ? 'public, max-age=31536000, immutable' : 'no-cache' });
  }
  const isFile = path !== '/' && existsSync(fileIn(webDir, path).path);
  return fileIn(webDir, isFile ? path : 'index.html');
}
