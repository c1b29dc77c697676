/*
 * Checks that answers survive reloads, failing requests, log-outs and a second device. The tests
 * drive the app partly by its buttons and partly through `appRegistry`, and compare what
 * `whatIsKnown` reads from its state. `logIn` gets a token straight from the server, and
 * `comeBack` makes a page fetch and then waits until nothing is left to send.
 */
import { isDeepStrictEqual } from 'node:util';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Stats } from '@/records/Stats';
import { readState, useApp } from './support/openApp';
import { byTouch, takeLesson } from './support/takeLesson';

const app = useApp();
const email = 'ada@example.org';

interface History {
  languageUnitId: string;
  taskResponsesAndFlashCardResponses: { when: Date }[];
  getRecallScore(): number;
}

/** Every sign with its recall score and the times of its answers. */
const whatIsKnown = (page: Page) =>
  readState(page, (state) =>
    (state.languageUnitHistoryObjects as unknown as History[])
      .map((history) => [
        history.languageUnitId,
        history.getRecallScore(),
        history.taskResponsesAndFlashCardResponses.map(({ when }) => when.getTime()),
      ])
      .sort(),
  );
/**
 * Adds up the answers of all signs: one sign with two times and another with one make 3.
 */
const countAnswers = async (page: Page) => (await whatIsKnown(page)).flatMap(([, , times]) => times).length;
const reach = (page: Page, name: string) =>
  expect.poll(() => readState(page, (state) => state.activePage), { timeout: 15_000 }).toBe(name);

/**
 * Skips the log-in pages: asks for a code, reads it through the test controls, trades it for
 * tokens and hands the last of them to the app. The page must have loaded the app by then.
 */
async function logIn(page: Page): Promise<void> {
  const post = async (path: string, body: object) =>
    (await fetch(`${app.url}/api/${path}`, { method: 'POST', body: JSON.stringify({ email, ...body }) })).text();
  await post('sendAuthCode', {});
  const { code } = await app.control<{ code: string }>(`code?email=${email}`);
  const { tokens } = JSON.parse(await post('logInWithAuthCode', { authCode: code }));
  await page.evaluate(`appRegistry.initAuthenticatedUser('${tokens.at(-1).token}')`);
}

/** The learner turns to the app again. */
async function comeBack(page: Page): Promise<void> {
  await page.evaluate('appRegistry.refetchMaybe()');
  // What the server lacks is sent after that.
  await expect
    .poll(() => readState(page, (state) => Object.keys(state.objectsToBePushedToServer!)), { timeout: 15_000 })
    .toEqual([]);
}

test('an answer outlives a reload that follows at once', async () => {
  const { page } = await app.open();
  await reach(page, 'LessonPage');
  await page.getByRole('checkbox').first().click();
  await byTouch(page, 'button', 'Prüfen');
  await expect.poll(() => countAnswers(page)).toBe(1);
  // Taken before the reload, with scores and times, so that an answer stored only in part would
  // show.
  const known = await whatIsKnown(page);
  await page.reload();
  await expect.poll(() => whatIsKnown(page)).toEqual(known);
});

test('a task on screen stays as it is while records come or fail to', async () => {
  const { page } = await app.open();
  await reach(page, 'LessonPage');
  await logIn(page);
  await page.evaluate('appRegistry.enterLesson(appRegistry.getCourse().getLessons()[0])');
  // A handle stays with this one element, whereas a locator would find its replacement and hide
  // that the task was drawn anew.
  const option = await page.getByRole('checkbox').first().elementHandle();
  await page.route('**/api/**', (route) => route.abort());
  await page.evaluate('appRegistry.refetchMaybe()');
  expect(await option!.evaluate((element) => element.isConnected)).toBe(true);
});

test('after a log-out in another tab no tap goes wrong until the page loads anew', async () => {
  const { page, problems, context } = await app.open();
  await reach(page, 'LessonPage');
  await logIn(page);
  await page.evaluate('appRegistry.enterLesson(appRegistry.getCourse().getLessons()[0])');
  // Measured while the task is still there. The later click goes to the bare spot, as a locator
  // would wait for an option that may be gone.
  const { x, y } = (await page.getByRole('checkbox').first().boundingBox())!;
  const other = await app.open({ context });
  await reach(other.page, 'HomePage');
  // Slow replies stretch the time between the log-out and the new page, which is when the tap has
  // to land.
  await app.control('next', { path: '/api/mobile/getUserObjects', times: 9, delayMs: 2000 });
  // `void` drops the promise, so that the test goes on while the log-out is still running.
  await other.page.evaluate('void appRegistry.logOut()');
  await expect.poll(() => readState(page, (state) => state.authToken)).toBeNull();
  await page.mouse.click(x + 20, y + 20);
  await page.waitForTimeout(500);
  expect(await page.getByText('Ups!').count()).toBe(0);
  await reach(page, 'HomePage');
  expect(problems).toEqual([]);
});

test('two devices, one without network for a while, end with what was learned on both', async () => {
  // Without a shared context each page gets its own storage, like a separate device.
  const pages = [(await app.open()).page, (await app.open()).page] as const;
  const [phone, tablet] = pages;
  for (const page of pages) {
    await reach(page, 'LessonPage');
    await logIn(page);
  }
  await tablet.route('**/api/**', (route) => route.abort());
  for (const page of pages) {
    await page.evaluate('appRegistry.enterLesson(appRegistry.getCourse().getLessons()[0])');
    await reach(page, 'LessonPage');
    await takeLesson(page);
  }
  // With 8 answers on one and 7 on the other, both must end with 15: fewer means that one
  // overwrote the other, more that some were counted twice.
  const count = (await countAnswers(phone)) + (await countAnswers(tablet));
  await phone.evaluate("appRegistry.goPage('HomePage')");
  await tablet.unroute('**/api/**');
  // What was learned last may still be on its way when the other device looks.
  const knowTheSame = async () => {
    // The tablet sends what it learned offline, the phone fetches that and sends its own, and the
    // tablet looks once more for the phone's.
    for (const page of [tablet, phone, tablet]) await comeBack(page);
    return isDeepStrictEqual(await whatIsKnown(phone), await whatIsKnown(tablet));
  };
  await expect.poll(knowTheSame, { timeout: 30_000 }).toBe(true);
  // Being equal is not enough, as both could have lost the same answers.
  expect(await countAnswers(phone)).toBe(count);
  // The page on screen tells it, too.
  const points = await readState(phone, ({ statsObject }) => (statsObject as unknown as Stats).getNumberOfPoints());
  await phone.getByText(`${points}`, { exact: true }).waitFor();

  await phone.evaluate('appRegistry.logOut()');
  expect(await countAnswers(phone)).toBe(0);
  await phone.reload();
  // Waits for the records to be loaded, since a count of 0 before that would prove nothing.
  await expect.poll(() => readState(phone, (state) => !!state.statsObject)).toBe(true);
  expect([await countAnswers(phone), await readState(phone, (state) => state.authToken)]).toEqual([0, null]);
});
