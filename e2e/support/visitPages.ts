/*
 * Walks a running app through its pages and calls look on those it shows. Page names come from the
 * files under client/app, so a new file ending in Page is picked up without a list here.
 * Afterwards TaskTypesPage is stepped through by keyboard, and look gets the task type as its
 * name.
 */
import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { readState } from './openApp';

/** Shows every page that learners can see, and every kind of task. It needs developer mode and starts on the home page. */
export async function visitPages(page: Page, look: (name: string) => Promise<void>): Promise<void> {
  await page.getByRole('button', { name: 'Starten' }).waitFor();
  const files = readdirSync('client/app', { recursive: true, encoding: 'utf8' });
  const names = files.map((file) => basename(file).replace(/\.tsx?$/, '')).filter((name) => name.endsWith('Page'));
  for (const name of names) {
    const category = await page.evaluate<string | undefined>(`appRegistry.getPageCategory('${name}')`);
    if (!category || /dev|script|signRec/i.test(category)) continue;
    await page.evaluate(`appRegistry.goPage('${name}')`);
    // A progress bar without aria-valuenow only says that something is loading; looking before it
    // goes would catch an unfinished page.
    await page.locator('[role=progressbar]:not([aria-valuenow])').waitFor({ state: 'detached' });
    expect(await page.getByText('Error message:').count(), name).toBe(0);
    await look(name);
  }
  await page.evaluate("appRegistry.goPage('TaskTypesPage')");
  const next = page.getByRole('button', { name: 'Next', exact: true });
  await next.waitFor();
  for (let i = 0; i < 16; i++) {
    await look(await readState(page, (state) => (state.activeTask as unknown as { taskType: string }).taskType));
    await next.press('Enter');
  }
}
