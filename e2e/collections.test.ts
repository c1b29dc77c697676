/*
 * Follows a sign collection from the first search to a friend's screen. A visitor looks signs up,
 * signs in, makes a collection and fills it, partly offline; after a reload it has to be complete.
 * Then it is shared, and a second session opens it by its id and finds it by its title.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { readState, useApp } from './support/openApp';
import { signIn } from './support/signIn';

const app = useApp();
/** Too long for one row. */
const TITLE = 'Schwimmbadbademeisterinnenausbildung';
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const openSigns = (page: Page) => page.getByRole('tab', { name: 'Gebärden', exact: true }).click();
/**
 * Types key by key instead of setting the text at once, so the search hears every letter as it
 * would from a keyboard.
 */
const type = (page: Page, text: string) => page.getByRole('textbox').pressSequentially(text);

test('a learner looks a sign up, collects some, and passes them on', async () => {
  const { page, problems, context } = await app.open();
  await page.getByRole('button', { name: 'Zurück' }).click();
  await openSigns(page);
  await type(page, 'käse');
  await page.getByText('KÄSE', { exact: true }).waitFor();
  await press(page, 'Zurück');
  await press(page, 'Familie');
  await press(page, 'Nächste Gebärde');
  await page.getByText('Mutter').first().waitFor();
  // One step leads out of the sign, the other out of the collection.
  await press(page, 'Zurück');
  await press(page, 'Zurück');

  await signIn(page);
  await openSigns(page);
  await page.getByRole('tab', { name: 'Meine Sammlungen' }).click();
  await press(page, 'Neue Sammlung');
  await page.getByRole('textbox', { name: 'Titel der Sammlung' }).fill(TITLE);
  await page.keyboard.press('Enter');
  // Once the dialog is closed, the focus has to be back on the button that opened it.
  await expect.poll(() => page.evaluate(() => document.activeElement!.ariaLabel)).toBe('Neue Sammlung');
  await press(page, TITLE);
  await press(page, 'Gebärden hinzufügen');
  // The long title must not push the pencil beside it out of the screen: its right edge has to
  // stay within the viewport.
  const pencil = await page.getByRole('button', { name: TITLE }).locator('img').boundingBox();
  expect(pencil!.x + pencil!.width).toBeLessThan(page.viewportSize()!.width);
  for (const word of ['Wasser', 'Kalt', 'Warm', 'Schwimmen', 'Sommer']) {
    // The last ones are added without network.
    await context.setOffline(word === 'Schwimmen' || word === 'Sommer');
    await press(page, 'Gebärde hinzufügen');
    await type(page, word);
    await press(page, `Hinzufügen: ${word}`);
  }

  await context.setOffline(false);
  // Loading the page anew drops what was merely in memory, so the words added offline, "Schwimmen"
  // and "Sommer", have to come from somewhere lasting.
  await page.reload();
  await openSigns(page);
  await page.getByRole('tab', { name: 'Meine Sammlungen' }).click();
  await press(page, TITLE);
  await page.getByText('Wasser').first().waitFor();
  await press(page, 'Zurück');
  await page.getByText('Sommer').waitFor();
  await press(page, 'Teilen');
  await page.getByRole('switch').click();
  expect(problems).toEqual([]);

  // The learner has made a single collection, so the first key is its id.
  const id = await readState(page, (state) => Object.keys(state.myCollections!)[0]);
  const friend = await app.open({ path: `/collection/${id}` });
  await press(friend.page, 'Zurück');
  await friend.page.getByText('Sommer').waitFor();
  await press(friend.page, 'Zurück');
  await openSigns(friend.page);
  // The beginning of the title, in small letters, has to be enough to find the shared collection.
  await type(friend.page, 'schwimm');
  await press(friend.page, TITLE);
  await friend.page.getByRole('heading', { name: TITLE }).waitFor();
  expect(friend.problems).toEqual([]);
});
