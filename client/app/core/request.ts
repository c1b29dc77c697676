import { getServerRoot } from './getServerRoot';
import { gState } from './gState';

/** A request that the server refused or never answered. It names no header and no body: those hold secrets. */
export class HttpError extends Error {
  constructor(
    readonly method: string,
    readonly path: string,
    /** Absent when no answer came. */
    readonly status?: number,
  ) {
    super(`${status ?? 'Network Error'} ${method} ${path}`);
    this.name = 'HttpError';
  }
}

export interface RequestOptions {
  /** Sent as JSON; makes the request a POST. */
  body?: unknown;
  post?: boolean;
  /** Sends the log-in token along. */
  signedIn?: boolean;
  /** For who has just logged out. */
  token?: string;
  timeoutMs?: number;
}

/** In a tunnel an answer may never come, and some phones would wait for it for good. */
const TIMEOUT_MS = 20_000;

/** Asks the edition's server. Resolves with the reply's JSON, or its text where it is none ("Success"). */
export async function request<Reply = unknown>(path: string, options: RequestOptions = {}): Promise<Reply> {
  const { body, signedIn, timeoutMs = TIMEOUT_MS } = options;
  const method = body !== undefined || options.post ? 'POST' : 'GET';
  const plainPath = path.split('?', 1)[0]!;
  const headers: Record<string, string> = {};
  if (body !== undefined) headers['Content-Type'] = 'application/json';
  const { token = gState.authToken } = options;
  if (signedIn && token) headers['x-auth'] = token;

  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), timeoutMs);
  try {
    const reply = await fetch(getServerRoot() + path, {
      method,
      headers,
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: stop.signal,
    }).catch(() => {
      throw new HttpError(method, plainPath);
    });
    if (!reply.ok) throw new HttpError(method, plainPath, reply.status);
    const text = await reply.text().catch(() => {
      throw new HttpError(method, plainPath);
    });
    try {
      return JSON.parse(text) as Reply;
    } catch {
      return text as Reply;
    }
  } finally {
    clearTimeout(timer);
  }
}
