/*
 * Leads one learner through the app on a single phone, against the test server: first lesson,
 * reminders, account, further lessons, practice, search, log-out and log-in. The steps build on
 * what the earlier ones left on the phone and the server, so their order matters. Each `reopenApp`
 * loads the app's modules anew, and `app` must then be replaced, as the old handle reads a screen
 * that is gone.
 */
import { expect, test } from '@jest/globals';
import { isIos, phone } from './native/phone';
import { leaveApp, pressBack, returnToApp } from './native/system';
import { type App, openApp, reopenApp } from './openApp';

const email = `ada@${isIos ? 'ios' : 'android'}.example.org`;

/** The code that the server mailed. */
async function getCode(): Promise<string> {
  const reply = await fetch(`${process.env.EXPO_PUBLIC_SERVER_ROOT}/__dev/code?email=${email}`);
  return (await reply.json()).code;
}

/** What the app tells its makers though all is well. */
const notes = new Set<unknown>([
  'LuIllustrationLayer missing preloaded fun',
  'LuIllustrationLayer missing loaded asset',
  'Temporary homepage-hack',
]);

/** Nothing warned, and no failure was reported. */
function expectPeace({ problems, gState }: App): void {
  // Labels must match a note exactly to be left out. Both lists are compared at once, so that a
  // failure shows warnings and reports together.
  const reports = (gState.reportLog ?? []).filter(([label]) => !notes.has(label));
  expect([problems, reports]).toEqual([[], []]);
}

/** Behind the page lies nothing to go back to. */
async function expectFirstPage(app: App): Promise<void> {
  if (isIos) return;
  // With no page left, the key reaches the system's own handler, which calls `leaveApp` and so
  // clears `isInFront`.
  await app.feel(pressBack);
  expect(phone.isInFront).toBe(false);
  await app.feel(returnToApp);
}

test('a newcomer learns, gets an account, talks, practises, and finds everything again', async () => {
  let app = openApp();
  await app.press('Los geht’s');
  await app.reach('OnbSlideShowPage');
  for (let slides = 0; slides < 4; slides++) await app.press('Weiter');
  await app.reach('LetsTryYourFirstLessonPage');
  await app.press('Weiter');
  await app.reach('LessonPage');
  await app.takeLesson();
  // The streak, the result, and questions.
  while (app.gState.activePage !== 'AskNotificationsPage') await app.press('Weiter');

  await app.press('Ja, erinnere mich');
  await app.pass(500);
  expect(phone.timesAsked).toBe(1);
  expect(phone.reminders).not.toEqual([]);

  await app.reach('WelcomeEmailPage');
  await app.type(email);
  await app.press('Weiter');
  await app.reach('WelcomeNamePage');
  await app.type('ada');
  await app.press('Weiter');
  await app.reach('HomePage');
  await expectFirstPage(app);

  // A finished lesson ends on the home page, so the module is opened anew for each title.
  for (const title of ['Hallo und Tschüss', 'Was ist Gebärdensprache?', 'Das erste Treffen']) {
    await app.press('Begrüßung');
    await app.reach('ModulePage');
    await app.press(title);
    await app.reach('LessonPage');
    await app.takeLesson();
    await app.reach('FinishedLessonPage');
    await app.press('Beenden');
    await app.reach('HomePage');
  }
  await app.press('Üben', 'tab');
  await app.press('Karteikarten starten');
  await app.reach('RepetitionWithCardsPage');
  await app.press('Beenden');
  await app.press('Quiz starten');
  await app.reach('RepetitionWithTasksPage');
  await app.takeLesson();
  await app.reach('FinishedRepetitionPage');
  await app.press('Beenden');

  await app.press('Gebärden', 'tab');
  await app.reach('BrowsePage');
  await app.type('Ball');
  // The typed "Ball" can't satisfy this: `getTexts` reads drawn texts, not fields, and the sign is
  // written in capitals.
  await app.until(() => app.getTexts().includes('BALL'), 'The sign');
  await app.press('Profil', 'tab');
  await app.reach('ProfilePage');
  await app.feel(leaveApp);
  await app.pass(60_000);
  await app.feel(returnToApp);
  expect(app.getTexts()).toContain(email);
  expectPeace(app);

  // The phone stays the same, so landing on the home page shows that the account was stored.
  app = reopenApp();
  await app.reach('HomePage');
  await app.press('Profil', 'tab');
  // The address may still be mistyped.
  await app.press('Abmelden');
  // This first try leads to a check of the address by code, and back to the profile; the second
  // press of "Abmelden" then logs out.
  await app.press('Weiter');
  await app.reach('LogInPage');
  await app.press('Weiter');
  await app.reach('AuthCodePage');
  await app.type(await getCode());
  await app.reach('ProfilePage');
  await app.press('Abmelden');
  await app.reach('WelcomePage');
  await expectFirstPage(app);
  expectPeace(app);

  app = reopenApp();
  await app.press('Ich habe schon ein Konto');
  await app.type(email);
  await app.press('Weiter');
  await app.reach('AuthCodePage');
  await app.type(await getCode());
  await app.reach('HomePage');
  // Still the one question from the beginning: neither restarts nor log-ins ask again.
  expect(phone.timesAsked).toBe(1);
  expectPeace(app);
});
