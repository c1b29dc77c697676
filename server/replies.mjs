import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import { extname, resolve, sep } from 'node:path';
import { pipeline } from 'node:stream/promises';

/** Thrown by a route to answer with an error status. */
export class Refusal extends Error {
  /** @param {number} status @param {string} message */
  constructor(status, message) {
    super(message);
    this.status = status;
  }
}

/** A page as a route's reply. */
export class Html {
  /** @param {string} text */
  constructor(text) {
    this.text = text;
  }
}

/** A file as a route's reply. */
export class FileReply {
  /** @param {string} path @param {{ cacheControl?: string }} [options] */
  constructor(path, { cacheControl = 'no-cache' } = {}) {
    this.path = path;
    this.cacheControl = cacheControl;
  }
}

/**
 * The file that an address names below a folder. Addresses that lead out of it are refused.
 * @param {string} folder @param {string} address @param {{ cacheControl?: string }} [options]
 */
export function fileIn(folder, address, options) {
  const path = resolve(folder, `./${address}`);
  if (!path.startsWith(resolve(folder) + sep) || path.includes('\0')) throw new Refusal(404, 'Not found');
  return new FileReply(path, options);
}

/** @type {Record<string, string>} */
const types = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webm': 'video/webm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
/** The build lays a packed copy beside them. */
export const packable = new Set(['.css', '.html', '.ico', '.js', '.json', '.svg', '.ttf']);

/**
 * @param {import('node:http').IncomingMessage} req
 * @param {import('node:http').ServerResponse} res
 * @param {unknown} reply text, a page, a file, or anything that JSON can say
 */
export async function send(req, res, reply) {
  if (reply instanceof FileReply) return sendFile(req, res, reply);
  const [type, text] =
    reply instanceof Html
      ? [types['.html'], reply.text]
      : typeof reply === 'string'
        ? ['text/plain; charset=utf-8', reply]
        : [types['.json'], JSON.stringify(reply ?? null)];
  res.setHeader('Content-Type', /** @type {string} */ (type));
  res.setHeader('Cache-Control', 'no-store');
  res.end(text);
}

/**
 * @param {import('node:http').IncomingMessage} req
 * @param {import('node:http').ServerResponse} res
 * @param {FileReply} reply
 */
async function sendFile(req, res, { path, cacheControl }) {
  const info = await stat(path).catch(() => null);
  if (!info?.isFile()) throw new Refusal(404, 'Not found');
  const kind = extname(path).toLowerCase();
  const etag = `"${info.size.toString(36)}-${Math.round(info.mtimeMs).toString(36)}"`;
  res.setHeader('Content-Type', types[kind] ?? 'application/octet-stream');
  res.setHeader('Cache-Control', cacheControl);
  res.setHeader('ETag', etag);
  if (req.headers['if-none-match'] === etag) {
    res.statusCode = 304;
    return res.end();
  }
  if (packable.has(kind)) {
    res.setHeader('Vary', 'Accept-Encoding');
    const takesPacked = /\bbr\b/.test(String(req.headers['accept-encoding']));
    const packed = takesPacked && (await readFile(`${path}.br`).catch(() => null));
    if (packed) res.setHeader('Content-Encoding', 'br');
    return res.end(packed || (await readFile(path)));
  }
  res.setHeader('Accept-Ranges', 'bytes');
  const range = rangeOf(req.headers.range, info.size);
  if (range === 'outside') {
    res.setHeader('Content-Range', `bytes */${info.size}`);
    throw new Refusal(416, 'No such part');
  }
  const { start, end } = range ?? { start: 0, end: info.size - 1 };
  if (range) {
    res.statusCode = 206;
    res.setHeader('Content-Range', `bytes ${start}-${end}/${info.size}`);
  }
  res.setHeader('Content-Length', end - start + 1);
  if (req.method === 'HEAD' || info.size === 0) return res.end();
  // A player that has seen enough hangs up; that is no fault.
  await pipeline(createReadStream(path, { start, end }), res).catch(() => res.destroy());
}

/**
 * The part of a file that a video player asks for ("bytes=0-499", "bytes=500-", "bytes=-500").
 * @param {string | undefined} header @param {number} size
 * @returns {{ start: number, end: number } | 'outside' | null}
 */
function rangeOf(header, size) {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (!from && !to) return null;
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return start > end ? 'outside' : { start, end };
}
