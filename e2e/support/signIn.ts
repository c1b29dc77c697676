import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { readState } from './openApp';

/** Makes an account for whoever uses the page, past the pages that ask for one. */
export async function signIn(page: Page): Promise<void> {
  const body = JSON.stringify({ email: 'dora@example.org', firstName: 'Dora' });
  const reply = await fetch(new URL('/api/logInWithoutAuthCode', page.url()), { method: 'POST', body });
  const { tokens } = (await reply.json()) as { tokens: { token: string }[] };
  await page.evaluate(`appRegistry.initAuthenticatedUser('${tokens.at(-1)!.token}')`);
  await expect.poll(() => readState(page, (state) => state.collectionsHaveBeenFetched)).toBe(true);
}
