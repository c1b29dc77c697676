/*
 * Checks that a problem reported before the crash reporter exists is kept and sent once it starts,
 * ahead of later ones.
 */
import { expect, test, vi } from 'vitest';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { initSentry } from './initSentry';

test('what goes wrong before the crash reporter runs reaches it as well', async () => {
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  const fetch = vi.fn(async (_url: string, _options: { body: string }) => new Response());
  vi.stubGlobal('fetch', fetch);
  settings.sentryDsn = { web: 'https://key@crashes.example/7', ios: '', android: '' };
  report('An early problem');
  expect(fetch).not.toHaveBeenCalled();
  await initSentry();
  report('A late one');
  // The body consists of lines, and the third one holds the JSON with the message. The order of
  // the calls shows the order of sending.
  const messages = fetch.mock.calls.map(([, { body }]) => JSON.parse(body.split('\n')[2]!).message);
  expect(messages).toEqual([expect.stringContaining('An early problem'), expect.stringContaining('A late one')]);
});
