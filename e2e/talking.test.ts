/*
 * Plays dialogue lessons in the running app by touch, and checks how they end and how one looks on
 * a second visit. The tests wait for the LessonPage that the app opens with, leave it, and pick a
 * lesson by its title. The active page is read from the app's state, and the list of problems must
 * be empty at the end.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { readState, useApp } from './support/openApp';
import { byTouch } from './support/takeLesson';

const app = useApp();

const getPage = (page: Page) => readState(page, (state) => state.activePage as unknown as string);

/** Goes on as soon as the lesson lets one, and answers what one is asked. */
async function talk(page: Page): Promise<void> {
  const answer = page.getByTestId(/^Flow option/).first();
  while ((await getPage(page)) === 'LessonPage') {
    // An open question comes first: 'Nächstes' is pressed only while no option is visible.
    if (await answer.isVisible()) await answer.click();
    else await byTouch(page, 'button', 'Nächstes');
  }
}

test.each([
  ['a chat', 'Was ist Gebärdensprache?', 'Erreichte Punkte'],
  ['a conversation', 'Das erste Treffen', 'Gezeigte Gebärden'],
])('%s leads to its end, and on to the next lesson', async (_, title, result) => {
  const { page, problems } = await app.open();
  await expect.poll(() => getPage(page), { timeout: 15_000 }).toBe('LessonPage');
  await byTouch(page, 'button', 'Zurück');
  await byTouch(page, 'button', 'Begrüßung');
  await page.getByText(title).click();
  await talk(page);
  await page.getByRole('heading', { name: '1 Tage-Erfolgssträhne' }).waitFor();
  await byTouch(page, 'button', 'Weiter');
  await page.getByText(result).waitFor();
  await byTouch(page, 'button', 'Nächste Lektion');
  await expect.poll(() => getPage(page)).not.toBe('FinishedLessonPage');
  expect(problems).toEqual([]);
});

test('who comes back to a conversation sees one line signed, not all at the same time', async () => {
  const { page, problems } = await app.open();
  await expect.poll(() => getPage(page), { timeout: 15_000 }).toBe('LessonPage');
  await byTouch(page, 'button', 'Zurück');
  await byTouch(page, 'button', 'Begrüßung');
  const lesson = page.getByText('Das erste Treffen');
  await lesson.click();
  const signs = page.getByRole('button', { name: 'Gebärde', exact: true });
  // It takes two earlier lines and a latest one, or the return would have nothing to tell apart.
  while ((await signs.count()) < 3) await byTouch(page, 'button', 'Nächstes');
  await byTouch(page, 'button', 'Zurück');
  await lesson.click();
  await signs.nth(2).waitFor();
  // A missing third film and a currentTime of 0 are both falsy, so this waits until the third one
  // plays.
  await page.waitForFunction(() => document.querySelectorAll('video')[2]?.currentTime);
  const times = await page
    .locator('video')
    .evaluateAll((videos) => videos.map((video) => (video as HTMLVideoElement).currentTime));
  // The wait above has shown the third to be past 0; the two zeros prove that the earlier films
  // stand still.
  expect(times).toEqual([0, 0, expect.any(Number)]);
  await signs.first().click();
  await page.waitForFunction(() => document.querySelector('video')!.currentTime);
  expect(problems).toEqual([]);
});
