/*
 * Runs one request against a `fetch` that settles only when its signal aborts, so the request's
 * own timeout has to end it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { getErrorJson } from './getErrorJson';
import { gState } from './gState';
import { request } from './request';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a request that nobody answers fails as one without network, and the error tells no secret', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', (_: string, { signal }: RequestInit) => {
    return new Promise((_done, failed) => signal!.addEventListener('abort', failed));
  });
  gState.authToken = 'secret-token';
  // The `catch` is attached before the clock moves, or the rejection would count as unhandled.
  const failure = request('/api/some?token=secret-too', { signedIn: true, body: { authCode: '0427' } }).catch((e) => e);
  // Exactly the default timeout of `request`.
  await vi.advanceTimersByTimeAsync(20_000);
  const error = await failure;
  expect(String(error)).toContain('Network Error');
  expect(String(error) + getErrorJson(error)).not.toMatch(/secret|0427/);
});
