import { gState } from '@/core/gState';

export const TOKEN_FIELD = 'authToken';
export const TOKEN_MASK = '***';

/**
 * Any value as JSON for developers. Whatever comes up again, also within itself, is written once; the log-in token never.
 */
export function toDevJson(value: unknown): string {
  const written = new Set<unknown>();
  const json = JSON.stringify(
    value,
    (name, inner) => {
      if (name === TOKEN_FIELD) return TOKEN_MASK;
      if (typeof inner === 'function') return `[function ${inner.name}]`;
      if (!inner || typeof inner !== 'object') return inner;
      if (written.has(inner)) return '…';
      written.add(inner);
      return inner instanceof Set || inner instanceof Map ? [...inner] : inner;
    },
    2,
  );
  return hideToken(json ?? '');
}

/** It may stand within other texts. */
export const hideToken = (text: string): string =>
  gState.authToken ? text.replaceAll(gState.authToken, TOKEN_MASK) : text;
