/*
 * Goes through the profile as one learner in one long test: log in by a mailed code, open the
 * legal pages, send feedback, shy away from deleting the account, log out. Each part starts from
 * the page where the last one ended, so their order matters. Errors thrown in the page are
 * gathered along the way and must be none at the end.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { readState, useApp } from './support/openApp';

const app = useApp();
const email = 'cem@example.org';
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const openProfile = (page: Page) => page.getByRole('tab', { name: 'Profil' }).click();
const reach = (page: Page, name: string) => expect.poll(() => readState(page, (state) => state.activePage)).toBe(name);

test('every row of the profile does what it says', async () => {
  const { page, problems, context } = await app.open();
  await press(page, 'Zurück');
  await openProfile(page);
  await press(page, 'Anmelden');
  await page.getByRole('textbox').fill(email);
  await press(page, 'Weiter');
  await page.getByRole('textbox', { name: 'Name' }).fill('Cem');
  await press(page, 'Weiter');
  const code = page.getByRole('textbox', { name: 'Code' });
  await code.waitFor();
  const getCode = async () => (await app.control<{ code: string }>(`code?email=${email}`)).code;
  // The server may not have made the code yet when the field appears.
  await expect.poll(getCode).toBeTruthy();
  await code.fill(await getCode());
  await page.getByRole('tab', { name: 'Profil' }).waitFor();
  await openProfile(page);
  await page.getByText(email).waitFor();

  for (const [row, path] of [
    ['Nutzungsbedingungen', '/terms-of-service'],
    ['Datenschutzrichtlinie', '/privacy-policy'],
  ] as const) {
    // Listening starts before the press, else the new page could open unnoticed.
    const opened = context.waitForEvent('page');
    await press(page, row);
    expect(new URL((await opened).url()).pathname).toBe(path);
  }

  await press(page, 'Feedback geben');
  await page.getByRole('textbox').fill('Mehr Tiere, bitte!');
  // Just one request fails, so the first "Senden" shows the error and the second, with the text
  // still there, gets through.
  await app.control('next', { path: '/api/auth/addLogObj', times: 1, status: 500 });
  await press(page, 'Senden');
  await page.getByText('Dein Feedback kam nicht an').waitFor();
  await press(page, 'Senden');
  await page.getByText('Danke für dein Feedback!').waitFor();
  await reach(page, 'ProfilePage');

  await press(page, 'Konto löschen');
  await press(page, 'Nein');
  await reach(page, 'ProfilePage');
  await press(page, 'Abmelden');
  await page.getByRole('heading', { name: 'Willkommen bei Palvido!' }).waitFor();
  await openProfile(page);
  await page.getByRole('button', { name: 'Anmelden' }).waitFor();
  expect(problems).toEqual([]);
});
