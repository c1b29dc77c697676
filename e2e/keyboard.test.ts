/*
 * Goes through the app by keyboard alone. The first tests watch where the focus goes, after an
 * answer and around a dialog; the others take lessons, practise and search from start to end.
 * `press` is the keyboard variant from `takeLesson`, and `getFocus` tells what has the focus by
 * its label or, without one, its text.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { readState, useApp } from './support/openApp';
import { byKeyboard as press, takeLesson } from './support/takeLesson';

const app = useApp();

const getPage = (page: Page) => readState(page, (state) => state.activePage as unknown as string);
const reach = (page: Page, name: string) => expect.poll(() => getPage(page)).toBe(name);
const heading = (page: Page, name: string) => page.getByRole('heading', { name }).waitFor();
/** What a screen reader names. */
const getFocus = (page: Page) =>
  page.evaluate(() => document.activeElement!.ariaLabel ?? document.activeElement!.textContent);

test('the focus goes to the verdict, and on to the next task', async () => {
  const { page } = await app.open();
  await press(page, 'checkbox', 'Ball');
  await press(page, 'button', 'Prüfen');
  // The verdict has no label, so its whole text is read, where the answer "Haus" and the button
  // "Weiter" run together.
  await expect.poll(() => getFocus(page)).toMatch(/^Leider falsch.*Richtige Antwort: HausWeiter$/);
  await page.keyboard.press('Enter');
  await expect.poll(() => getFocus(page)).toBe('Und was ist das?');
});

test('what opens over the page holds the focus, and gives it back', async () => {
  const { page } = await app.open();
  await press(page, 'button', 'Problem melden');
  await press(page, 'button', 'Abbrechen');
  await expect.poll(() => getFocus(page)).toBe('Problem melden');
  // Enter goes to whatever has the focus, so the dialog opens again because the focus was given
  // back.
  await page.keyboard.press('Enter');
  // Pressed several times to try to leave the dialog: the focus must at no step land in the page's
  // `main`.
  for (let tabs = 0; tabs < 8; tabs++) {
    await page.keyboard.press('Tab');
    expect(await page.evaluate(() => !!document.activeElement!.closest('main'))).toBe(false);
  }
  await page.keyboard.press('Escape');
  await expect.poll(() => getFocus(page)).toBe('Problem melden');
});

test.each(['Was ist Gebärdensprache?', 'Das erste Treffen'])('"%s" needs no mouse', async (title) => {
  const { page, problems } = await app.open();
  await press(page, 'button', 'Zurück');
  await press(page, 'button', 'Begrüßung');
  // A pattern, since the button's name may hold more than the title. The question mark at the end
  // of the first title makes the "e" before it optional, which still matches.
  await press(page, 'button', new RegExp(title));
  await reach(page, 'LessonPage');
  const answers = page.getByTestId(/^Flow option/);
  // The number of steps isn't fixed here: the first option is taken wherever there are any,
  // otherwise "Nächstes" is pressed, until the lesson page is left.
  while ((await getPage(page)) === 'LessonPage') {
    const answer = (await answers.count()) ? await answers.first().textContent() : null;
    await press(page, 'button', answer ?? 'Nächstes');
  }
  await heading(page, '1 Tage-Erfolgssträhne');
  expect(problems).toEqual([]);
});

async function takeCards(page: Page): Promise<void> {
  // Each round deals with one card. The page is asked again before the next, because the last card
  // leads away from it.
  while ((await getPage(page)) === 'RepetitionWithCardsPage') {
    await press(page, 'button', 'Weiter');
    await press(page, 'radio', 'Gut');
    await press(page, 'button', 'Antwort');
  }
}

// Both kinds start and end alike; what differs is the page they lead to and the function that
// works through it.
test.each<[string, string, (page: Page) => Promise<unknown>]>([
  ['Quiz', 'RepetitionWithTasksPage', (page) => takeLesson(page, press)],
  ['Karteikarten', 'RepetitionWithCardsPage', takeCards],
])('practice with "%s" needs no mouse', async (kind, name, practise) => {
  const { page, problems } = await app.open({ path: '/page/HomePage' });
  await press(page, 'tab', 'Gebärden');
  await press(page, 'button', 'Familie');
  await press(page, 'button', kind);
  await reach(page, name);
  await practise(page);
  await page.getByRole('button', { name: 'Noch eine Runde' }).waitFor();
  expect(problems).toEqual([]);
});

test('the sign search needs no mouse', async () => {
  const { page, problems } = await app.open({ path: '/page/HomePage' });
  await press(page, 'tab', 'Gebärden');
  await page.getByRole('textbox').waitFor();
  // Tabs on until the search field has the focus. If it couldn't be reached, this would go on
  // until the test times out.
  while ((await page.evaluate(() => document.activeElement!.tagName)) !== 'INPUT') await page.keyboard.press('Tab');
  await page.keyboard.type('wass');
  await press(page, 'button', 'Wasser');
  await expect.poll(() => getFocus(page)).toBe('Wasser');
  await press(page, 'button', 'Gebärde');
  await press(page, 'button', 'Zurück');
  await page.getByText('Entdecken').waitFor();
  expect(problems).toEqual([]);
});
