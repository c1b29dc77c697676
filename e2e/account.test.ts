/*
 * Takes one account through its whole life on two phones. An Android newcomer goes through the
 * introduction and registers, then an iOS phone signs in to the same account with a code, finds
 * the answers given before, and deletes it. Each step builds on the one before, so the order
 * matters.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { readState, useApp } from './support/openApp';

const app = useApp();
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const getCode = async (email: string) => (await app.control<{ code: string }>(`code?email=${email}`)).code;

/**
 * Waits for the next heading, because every page has the same button and a quick second press
 * could hit the old page.
 */
async function goOn(page: Page, heading: string): Promise<void> {
  await press(page, 'Weiter');
  await page.getByRole('heading', { name: heading }).waitFor();
}

test('a newcomer gets an account, finds it on another phone and deletes it', async () => {
  const { page, problems } = await app.open({ os: 'android' });
  await press(page, 'Los geht’s');
  for (const slide of ['Sammlungen & Wörterbuch', 'Du bestimmst das Tempo', 'Übung macht den Meister!'])
    await goOn(page, slide);
  await goOn(page, 'Probier eine kurze Lektion aus 🌟');
  await press(page, 'Jetzt nicht');
  await page.getByRole('checkbox', { name: 'Einfach aus Spaß!' }).press('Space');
  await goOn(page, 'Wie gut kannst du schon Gebärdensprache?');
  await goOn(page, 'Hast du schon Erfahrung mit der Gehörlosenkultur?');
  await goOn(page, 'Ist das Erlernen von DGS ein Schritt zu mehr Inklusion?');
  await goOn(page, 'Wie viel Zeit hast du am Tag zum Lernen?');
  await page.getByRole('radio', { name: '5 Minuten am Tag', exact: true }).click();
  await goOn(page, 'Mit 5 Minuten pro Tag kannst du mehr als 100 Gebärden pro Monat lernen');
  await press(page, 'Weiter');
  const later = page.getByRole('button', { name: 'Vielleicht später' });
  const email = page.getByRole('textbox', { name: 'E-Mail' });
  // Either of the two may come next, and `isVisible` doesn't wait, so one of them has to be there
  // before it is asked.
  await later.or(email).waitFor();
  if (await later.isVisible()) await later.click();
  await email.fill('Ada@example.org');
  await email.press('Enter');
  await page.getByRole('textbox', { name: 'Name' }).fill('ada');
  await page.getByRole('textbox', { name: 'Name' }).press('Enter');
  await expect
    .poll(() => readState(page, (state) => [state.activePage, state.nameOfUser]))
    .toEqual(['HomePage', 'Ada']);

  const other = (await app.open({ os: 'ios' })).page;
  await press(other, 'Ich habe schon ein Konto');
  await other.getByRole('textbox').fill('ada@example.org');
  await press(other, 'Weiter');
  const codeField = other.getByRole('textbox', { name: 'Code' });
  await codeField.waitFor();
  await expect.poll(() => getCode('ada@example.org')).toBeTruthy();
  const code = await getCode('ada@example.org');
  // Makes sure that the wrong code is wrong: if the real one happens to be 1111, 2222 is tried
  // instead.
  const wrong = code === '1111' ? '2222' : '1111';
  await codeField.fill(wrong);
  await other.getByText(`${wrong} ist nicht der richtige Code`).waitFor();
  // The spaces around the code must not matter.
  await codeField.fill(` ${code} `);
  await expect.poll(() => readState(other, (state) => state.activePage)).toBe('HomePage');
  const answers = await readState(other, (state) => (state.statsObject as unknown as { answerObj: object }).answerObj);
  // The questions passed over with a mere "Weiter" leave no entry, and the answers are kept in
  // English although the app was shown in German.
  expect(answers).toEqual({ 'why-here': ['For fun!'], 'minutes-per-day': '5 minutes per day' });

  await other.goto(`${app.url}/delete-user`);
  // The listener has to be there before "Ja" is pressed, as Playwright dismisses a dialog that
  // nobody listens for.
  other.once('dialog', (dialog) => dialog.accept());
  await press(other, 'Ja');
  await press(other, 'Ich habe schon ein Konto');
  await other.getByRole('textbox').fill('ada@example.org');
  await press(other, 'Weiter');
  // Being asked for a first name shows that the address, which led to a code before, is now
  // treated as a new one.
  await other.getByText('Wie ist dein Vorname?').first().waitFor();
  expect(problems).toEqual([]);
});
