/*
 * Runs axe inside the page, over each page visited and after every press on the way through a
 * lesson. Findings are collected instead of stopping at the first, so that one run shows them all.
 */
import axe, { type AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { useApp } from './support/openApp';
import { byTouch, type Press, takeLesson } from './support/takeLesson';
import { visitPages } from './support/visitPages';

const app = useApp();
const viewport = { width: 360, height: 640 };

/** What keeps someone out of what is on screen. */
async function check(page: Page): Promise<string[]> {
  const { violations } = await page.evaluate<AxeResults>("axe.run({ exclude: '[data-testid^=DevUser]' })");
  // Lesser findings don't fail the tests.
  const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  return serious.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}

test('no page keeps out who cannot see it well', async () => {
  const { page } = await app.open({ viewport, path: '/page/HomePage', devMode: true });
  // Defines the global `axe` that `check` calls; a page that loads anew would lose it.
  await page.evaluate(axe.source);
  const found: Record<string, string[]> = {};
  await visitPages(page, async (name) => {
    const problems = await check(page);
    if (problems.length) found[name] = problems;
  });
  expect(found).toEqual({});
});

test('nor does anything on the way through a lesson', async () => {
  const { page } = await app.open({ viewport });
  await page.evaluate(axe.source);
  // A set, as the same element may be found again after each press.
  const found = new Set<string>();
  // Handed to `takeLesson` in place of `byTouch`, so that each state of the lesson is checked
  // without changing how it is taken.
  const press: Press = async (...which) => {
    await byTouch(...which);
    for (const problem of await check(page)) found.add(problem);
  };
  await press(page, 'button', 'Problem melden');
  await press(page, 'button', 'Abbrechen');
  await takeLesson(page, press);
  await press(page, 'button', 'Weiter');
  await page.getByText('Erreichte Punkte').waitFor();
  expect([...found, ...(await check(page))]).toEqual([]);
});
