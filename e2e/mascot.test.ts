/*
 * Leads newcomers through the mascot's onboarding with touches. `setFlow` replaces the list of
 * pages in the running app, so a test first waits for the welcome page and sets the flow before
 * moving on. The first test goes all the way to an account and compares the stored answers; the
 * second looks at the pictured question about notifications and counts how often it was answered
 * with yes.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { onboardingFlows } from '../client/app/core/onboardingFlows';
import { readState, useApp } from './support/openApp';
import { byTouch, takeLesson } from './support/takeLesson';

const app = useApp();

/**
 * Some pages go on by themselves after a while, so this waits up to 15 seconds.
 */
const reach = (page: Page, name: string) =>
  expect.poll(() => readState(page, (state) => state.activePage), { timeout: 15_000 }).toBe(name);
const press = (page: Page, name: string) => byTouch(page, 'button', name);
const says = (page: Page, text: string) => page.getByText(text).waitFor();
/**
 * The script is sent as text, and JSON turns the list into a literal that can stand in it.
 */
const setFlow = (page: Page, pages: string[]) =>
  page.evaluate(`appRegistry.abParams.onboarding.flow = ${JSON.stringify(pages)}`);

test('the mascot leads a newcomer from hello to an account', async () => {
  const { page, problems } = await app.open({ os: 'android' });
  await reach(page, 'WelcomePage');
  // Leaves out the page with the notification question, which the second test covers.
  await setFlow(
    page,
    onboardingFlows.US.filter((name) => name !== 'JoyNotificationsPage'),
  );
  await press(page, 'Los geht’s');
  await says(page, 'Ich bin Joy!');
  await press(page, 'Weiter');
  await says(page, '2 schnelle Fragen');
  await press(page, 'Weiter');

  await says(page, 'Warum lernst du DGS?');
  await press(page, 'Weiter');
  await page.getByRole('checkbox', { name: 'Einfach aus Spaß!' }).click();
  // The mascot replies to the choice before "Weiter" is pressed, so each answer is followed by its
  // own remark.
  await says(page, 'hier genau richtig!');
  await press(page, 'Weiter');
  await page.getByRole('radio', { name: '10 Minuten am Tag' }).click();
  await says(page, '50 Gebärden');
  await press(page, 'Weiter');

  await reach(page, 'LessonPage');
  await takeLesson(page);
  await page.getByRole('heading', { name: '1 Tage-Erfolgssträhne' }).waitFor();
  await press(page, 'Weiter');
  await says(page, 'Erreichte Punkte');
  await press(page, 'Weiter');

  await page.getByRole('radio', { name: '7 Tage in Folge' }).click();
  await says(page, 'Das schaffst du!');
  await press(page, 'Ich bin dabei');
  await page.getByRole('textbox', { name: 'Name' }).fill('Anna');
  await press(page, 'Weiter');
  await page.getByRole('textbox', { name: 'E-Mail' }).fill('anna@example.org');
  await press(page, 'Weiter');
  // Nothing is pressed between these two pages: the loading page has to give way on its own.
  await reach(page, 'JoyLoadingAllDeafSignersPage');
  await reach(page, 'JoyWhatYouAchievePage');
  await press(page, 'Weiter');
  await page.getByRole('heading', { name: 'Hallo Anna!' }).waitFor();

  const known = await page.evaluate(`appRegistry.gState.statsObject.answerObj`);
  // The questions were shown in German, but the answers are stored in English under fixed keys.
  expect(known).toEqual({
    'why-here': ['For fun!'],
    'learning-goal': '10 minutes / day',
    'streak-goal': '7 day streak',
  });
  expect(await readState(page, ({ nameOfUser, userEmail }) => [nameOfUser, userEmail])).toEqual([
    'Anna',
    'anna@example.org',
  ]);
  expect(problems).toEqual([]);
});

test("the pictured question is answered like the phone's own", async () => {
  const { page, problems } = await app.open({ os: 'ios' });
  await reach(page, 'WelcomePage');
  await setFlow(page, ['JoyAskLearningGoalPage', 'JoyNotificationsPage', 'JoyWhatYouAchievePage']);
  // Jumps straight to the question before the pictured one, so that it can be reached a second
  // time within one test.
  const choose = async () => {
    await page.evaluate(`appRegistry.goPage('JoyAskLearningGoalPage')`);
    await page.getByRole('radio', { name: '20 Minuten am Tag' }).click();
  };
  const { width, height } = page.viewportSize()!;
  // The answers are hit by their position, 60 px left or right of the middle and 65 px below it.
  // In a window of 400 by 800 the left one would be at (140, 465).
  const pressPicture = (side: -1 | 1) => page.mouse.click(width / 2 + side * 60, height / 2 + 65);
  // The list may not exist before the first yes, which counts as 0.
  const countYes = () => page.evaluate('appRegistry.gState.appInstance.timesUserSaidYesToNotifications?.length ?? 0');

  await choose();
  await press(page, 'Weiter');
  await says(page, 'So bleibst du dran!');
  await pressPicture(-1);
  await says(page, 'in drei Monaten!');
  // The left answer is a no: it leads on as well, but must not be counted.
  expect(await countYes()).toBe(0);

  await choose();
  // The second tap falls on what has just become a yes.
  await page.getByRole('button', { name: 'Weiter' }).dblclick();
  await says(page, 'So bleibst du dran!');
  expect(await countYes()).toBe(0);
  await pressPicture(1);
  await says(page, 'in drei Monaten!');
  // Exactly one, from the press on the right: the double click before it has added nothing.
  expect(await countYes()).toBe(1);
  expect(problems).toEqual([]);
});
