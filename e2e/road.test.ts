/*
 * Follows newcomers through their first lessons: on the web by touch and by keyboard with a return
 * the next day, through a lesson that repeats a missed task, and through the welcome pages of a
 * phone. `takeLesson` does the answering and gets the way of pressing handed in, so the same road
 * can be tested for both. Headings and page names mark the stops between.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { readState, useApp } from './support/openApp';
import { byKeyboard, byTouch, type Press, takeLesson } from './support/takeLesson';

const app = useApp();
const DAY_MS = 86_400_000;

const reach = (page: Page, name: string) => expect.poll(() => readState(page, (state) => state.activePage)).toBe(name);
const heading = (page: Page, name: string) => page.getByRole('heading', { name }).waitFor();

test.each<[string, Press]>([
  ['by touch', byTouch],
  ['by keyboard', byKeyboard],
])('a newcomer learns at once and finds everything again tomorrow, %s', async (_, press) => {
  const { page, problems, context } = await app.open();
  await reach(page, 'LessonPage');
  await takeLesson(page, press);
  await heading(page, '1 Tage-Erfolgssträhne');
  await press(page, 'button', 'Weiter');
  await page.getByText('Erreichte Punkte').waitFor();
  await press(page, 'button', 'Nächste Lektion');
  await reach(page, 'LessonPage');
  await press(page, 'button', 'Zurück');
  await heading(page, 'Willkommen bei Palvido!');
  // Kept to compare with tomorrow, when the same lesson must be offered.
  const lesson = await page.getByTestId('NextLessonSection').textContent();
  // On a busy machine the browser may end the page before it has stored the last second.
  await page.waitForTimeout(1000);
  await page.close();

  // A new page in the same context finds what the first one stored.
  const tomorrow = await context.newPage();
  // Has to come before `goto`, so that the app starts with tomorrow's date and the streak can grow
  // from 1 to 2.
  await tomorrow.clock.install({ time: Date.now() + DAY_MS });
  await tomorrow.goto(app.url);
  await heading(tomorrow, 'Willkommen bei Palvido!');
  expect(await tomorrow.getByTestId('NextLessonSection').textContent()).toBe(lesson);
  await press(tomorrow, 'button', /^(Starten|Weiter)$/);
  await reach(tomorrow, 'LessonPage');
  await takeLesson(tomorrow, press);
  await heading(tomorrow, '2 Tage-Erfolgssträhne');
  expect(problems).toEqual([]);
});

test('what was missed comes back at the end of the lesson', async () => {
  const { page, problems } = await app.open();
  await reach(page, 'LessonPage');
  await byTouch(page, 'button', 'Zurück');
  await byTouch(page, 'button', 'Nützliches');
  await page.getByText('Noch einmal, bitte').click();
  await reach(page, 'LessonPage');
  const answers = await takeLesson(page);
  // `takeLesson` gets only the first task wrong, so its right answer must turn up again: in Ball,
  // Hund, Ball it is there twice.
  expect(answers.filter((answer) => answer === answers[0]).length).toBeGreaterThan(1);
  await heading(page, '1 Tage-Erfolgssträhne');
  expect(problems).toEqual([]);
});

test('a phone leads from the welcome through the first lesson to the questions', async () => {
  // The web build acts as Android here, which brings the welcome pages before the first lesson.
  const { page, problems } = await app.open({ os: 'android' });
  await byTouch(page, 'button', 'Los geht’s');
  for (let pages = 0; pages < 5; pages++) await byTouch(page, 'button', 'Weiter');
  await reach(page, 'LessonPage');
  await takeLesson(page);
  await heading(page, '1 Tage-Erfolgssträhne');
  await byTouch(page, 'button', 'Weiter');
  await page.getByText('Erreichte Punkte').waitFor();
  await byTouch(page, 'button', 'Weiter');
  await heading(page, 'Warum möchtest du');
  expect(problems).toEqual([]);
});
