import { doSearch } from './doSearch';

const DELAY_MS = 500;

/** The first key must not wait. */
export function prepareSearchSoon(): void {
  setTimeout(() => doSearch({ forCaching: true }), DELAY_MS);
}
