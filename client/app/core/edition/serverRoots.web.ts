import type { ServerRoots } from './serverRoots.types';

/** The server that serves the page answers its requests and holds the media. Without a page, as in tests: the local one. */
const origin = globalThis.location?.origin ?? 'http://localhost:8080';

export const serverRoots: ServerRoots = { serverRoot: origin, bucketRoot: origin };
