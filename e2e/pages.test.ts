/*
 * Drives the app in a real browser and checks both what the learner sees and what the app's own
 * state says. A test gets its page from `app.open`, acts through roles and visible German labels
 * or calls `appRegistry` inside the page, and then waits for texts or polls the state.
 * `app.control` sets up the server's next answers and reads back the requests it got. Tests of bad
 * lines open `/privacy-policy` first, so that their routes are in place before they load
 * `app.url`. Where a test collects `problems`, the list must be empty once its steps are done.
 */
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { readState, useApp } from './support/openApp';
import { readStep } from './support/readStep';
import { signIn } from './support/signIn';
import { takeLesson } from './support/takeLesson';

const app = useApp();
/**
 * Without `exact`, a name also matches as part of a longer one and in any case, so that two
 * buttons could answer to it.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
/**
 * Pages change some time after the press, so the state is polled for up to 15 seconds. It tells
 * which page is active, not that its texts are drawn; tests that need those wait for them as well.
 */
const reach = (page: Page, name: string) =>
  expect.poll(() => readState(page, (state) => state.activePage), { timeout: 15_000 }).toBe(name);
/**
 * The name is pasted between quotes into code that runs in the page, so it must not contain a
 * quote itself.
 */
const goPage = (page: Page, name: string) => page.evaluate(`appRegistry.goPage('${name}')`);

test('tabs, and back by the icon and the browser', async () => {
  const { page, problems } = await app.open({ path: '/page/HomePage' });
  // The order of the rows matters: the way back further down expects the same pages in reverse.
  const seen: [tab: string, page: string, text: string][] = [
    ['Profil', 'ProfilePage', 'Anmelden'],
    ['Gebärden', 'BrowsePage', 'Entdecken'],
    ['Üben', 'YouHaventLearnedEnoughToRepeatPage', 'Weiterlernen'],
    ['Start', 'HomePage', 'Willkommen bei Palvido!'],
  ];
  for (const [tab, name, text] of seen) {
    await openTab(page, tab);
    await page.getByText(text, { exact: true }).waitFor();
    await reach(page, name);
    expect(await page.getByRole('tab', { selected: true }).textContent()).toBe(tab);
  }
  // The login page goes on top of the history and the app's own back button takes it off again, so
  // the loop below starts from the home page as if it had never been there.
  await goPage(page, 'LogInPage');
  await press(page, 'Zurück');
  // The five names are the four tabs' pages from last to first, and then the home page the test
  // began on. The fifth step back has no page of the app left to go to.
  for (const name of ['HomePage', 'YouHaventLearnedEnoughToRepeatPage', 'BrowsePage', 'ProfilePage', 'HomePage']) {
    await reach(page, name);
    await page.goBack();
  }
  // From the first page on, the browser leaves the app.
  await expect.poll(() => page.url()).toBe('about:blank');
  expect(problems).toEqual([]);
});

test("a phone's back key closes a dialog, then goes back, then leaves the app", async () => {
  const { page, problems } = await app.open({ path: '/page/HomePage', os: 'android' });
  await press(page, 'Starten');
  await press(page, 'Später');
  await press(page, 'Problem melden');
  const menu = page.getByText('Etwas anderes stimmt nicht.');
  await menu.waitFor();
  // The dialog uses up this step back: it disappears while the lesson under it stays. Only the
  // next step leaves the lesson.
  await page.goBack();
  await menu.waitFor({ state: 'detached' });
  await reach(page, 'LessonPage');
  await page.goBack();
  await reach(page, 'HomePage');
  await page.goBack();
  await expect.poll(() => page.url()).toBe('about:blank');
  expect(problems).toEqual([]);
});

test('between two visits of the home page with only a finished lesson, "back" isn\'t lost', async () => {
  const { page, problems } = await app.open();
  await reach(page, 'LessonPage');
  await page.evaluate('appRegistry.sendPlaceFinishedLesson()');
  await reach(page, 'StreakWasExtendedPage');
  await goPage(page, 'HomePage');
  await page.getByText('Willkommen bei Palvido!').waitFor();
  // The lesson and the streak page came before the home page, yet a single step back must leave
  // the app without stopping at either of them.
  await page.goBack();
  await expect.poll(() => page.url()).toBe('about:blank');
  expect(problems).toEqual([]);
});

test('a link to a lesson opens that lesson, once', async () => {
  const { page, problems } = await app.open({ path: '/lesson/NORMAL_Letters_A_to_G' });
  const enterLesson = (id: string) => page.evaluate(`appRegistry.enterLesson(appRegistry.getLesson('${id}'))`);
  await page.getByRole('button', { name: 'Nächstes' }).waitFor();
  expect(await readState(page, (state) => (state.activeLesson as unknown as { id: string }).id)).toMatch(/A_to_G$/);
  await goPage(page, 'HomePage');
  // The link named the first lesson only. Another lesson entered later asks for a login, and after
  // that the home page follows, not the linked lesson again.
  await enterLesson('CONVO_In_the_kitchen');
  await reach(page, 'LetsAuthenticatePageNoLaterOption');
  await signIn(page);
  await reach(page, 'HomePage');
  expect(problems).toEqual([]);
});

test('the address names what a link opened only there, and while one logs in to get there', async () => {
  const { page, problems } = await app.open({ path: '/collection/Alphabet?settings.lessonLengthTarget=5' });
  // The query has to survive each change of the path, so it is part of what is compared.
  const expectPath = (path: string) =>
    expect.poll(() => page.url()).toBe(`${app.url}${path}?settings.lessonLengthTarget=5`);
  await reach(page, 'CollectionPage');
  // Logging in keeps the collection's address, whereas the profile page below falls back to the
  // plain one.
  await goPage(page, 'LogInPage');
  await page.getByRole('textbox', { name: 'E-Mail' }).waitFor();
  await expectPath('/collection/Alphabet');
  await goPage(page, 'ProfilePage');
  await expectPath('/');
  // Two steps, since the profile page and the login page both lie above the collection.
  await page.goBack();
  await page.goBack();
  await reach(page, 'CollectionPage');
  await expectPath('/collection/Alphabet');
  expect(problems).toEqual([]);
});

test('a complaint reaches the server with what was on screen', async () => {
  const { page, problems } = await app.open();
  await reach(page, 'LessonPage');
  const complaint = page.getByText('Die Gebärde ist falsch.');
  // The click at 5, 5 lands in the corner of the window, beside the dialog.
  const waysToClose = [
    () => press(page, 'Abbrechen'),
    () => page.mouse.click(5, 5),
    () => page.keyboard.press('Escape'),
  ];
  for (const close of waysToClose) {
    await press(page, 'Problem melden');
    await complaint.waitFor();
    await close();
    // Only when the old dialog is gone does the next round's wait for the same text prove that a
    // new one opened.
    await complaint.waitFor({ state: 'detached' });
  }
  await press(page, 'Problem melden');
  await complaint.click();
  await page.getByText('Danke für deine Meldung!').waitFor();
  const sent = await app.control<{ path: string; body: { stringifiedParams: string } }[]>('requests');
  // The parameters are a JSON text within the body, so they are parsed once more below. Other logs
  // and further fields may be there too; one matching entry is enough.
  const logs = sent.filter(({ path }) => path.endsWith('/addLogObj')).map(({ body }) => body.stringifiedParams);
  expect(logs.map((log) => JSON.parse(log))).toContainEqual(
    expect.objectContaining({
      type: 'Automated complaint',
      id: 'Wrong sign',
      diagnosticParams: expect.objectContaining({ fromWhere: 'Lesson', activePage: 'LessonPage' }),
    }),
  );
  expect(problems).toEqual([]);
});

test('a dialog that needs an answer waits for it', async () => {
  const { page, problems } = await app.open({ os: 'android' });
  await page.getByRole('checkbox').press('Space');
  // It only opens the terms.
  await page.getByRole('link').first().click();
  await press(page, 'Los geht’s');
  const question = page.getByText('Einverstanden mit Nutzungsbedingungen und Datenschutz?');
  await question.waitFor();
  // Neither a click beside the question nor the back key may close it. If one did, the button
  // pressed next would be missing.
  await page.mouse.click(5, 5);
  await page.goBack();
  await press(page, 'Abbrechen');
  await question.waitFor({ state: 'detached' });
  await press(page, 'Los geht’s');
  await press(page, 'OK');
  await reach(page, 'OnbSlideShowPage');
  expect(problems).toEqual([]);
});

// `constructor` is in the list because plain objects inherit a property of that name, so a
// careless lookup would take it for a page.
test.each([
  ...['/page/NoSuchPage', '/page/constructor', '/classroom', '/no/such/path', '/lesson/NoSuchLesson'],
  ...['/page/ModulePage', '/page/collectioneditpage', '/onboarding', '/swoop'],
])('%s begins the first lesson, as no link does', async (path) => {
  const { page, problems } = await app.open({ path });
  await page.getByRole('button', { name: 'Prüfen' }).waitFor();
  // The whole history is compared, so no failed page may lie under the lesson for "back" to find.
  expect(await readState(page, (state) => state.pageHistory)).toEqual(['LessonPage']);
  expect(problems).toEqual([]);
});

test('who types "I\'m dev" gets the developers\' tools, who follows a link that says so gets a search', async () => {
  const { page, problems } = await app.open({ path: "/browse/I'm_dev" });
  const search = page.getByRole('textbox', { name: 'Suche' });
  // An underscore in the address stands for a space in the search.
  await expect.poll(() => search.inputValue()).toBe("I'm dev");
  const tools = page.getByText('DEV', { exact: true });
  // That something does not appear can't be polled, since a count of 0 would be right at once. The
  // fixed wait gives the tools time to show up wrongly.
  await page.waitForTimeout(1500);
  expect(await tools.count()).toBe(0);
  // The field already holds this very text from the link. Emptying it first makes the next line a
  // real change.
  await search.fill('');
  await search.fill("I'm dev");
  await tools.click();
  await press(page, 'LogPage');
  await reach(page, 'LogPage');
  expect(problems).toEqual([]);
});

test("what a tour of the pages makes up stays out of the developer's records", async () => {
  const { page } = await app.open({ path: '/browse' });
  const search = page.getByRole('textbox', { name: 'Suche' });
  await search.fill("I'm dev");
  await search.fill('special carousel');
  await reach(page, 'FinishedLessonPage');
  const getPoints = () => page.evaluate('appRegistry.gState.statsObject?.numberOfPoints');
  // The points must have been there before the reload, or the 0 afterwards would prove nothing.
  // Until the statistics exist, `?.` gives undefined and the poll tries again.
  await expect.poll(getPoints).toBeGreaterThan(0);
  await page.getByText('DEV', { exact: true }).click();
  await page.getByRole('button', { name: 'LogPage', exact: true }).waitFor();
  await page.reload();
  await expect.poll(getPoints).toBe(0);
  expect(await page.evaluate('appRegistry.secondaryStorage.getArr("DONE_LESSONS")')).toEqual([]);
});

test('the text of a link stands in the search field only the first time', async () => {
  const { page } = await app.open({ path: '/browse/guten_tag' });
  const field = page.getByRole('textbox');
  await expect.poll(() => field.inputValue()).toBe('guten tag');
  await openTab(page, 'Profil');
  // Waiting for the profile page makes sure that the browse page was really left before it is
  // opened a second time.
  await page.getByText('Anmelden', { exact: true }).waitFor();
  await openTab(page, 'Gebärden');
  expect(await field.inputValue()).toBe('');
});

test('a sign stays whole when the phone is turned', async () => {
  const { page } = await app.open({ path: '/browse/hallo' });
  const sign = page.getByRole('button', { name: 'Gebärde', exact: true });
  await sign.waitFor();
  await page.setViewportSize({ width: 844, height: 390 });
  // Turned sideways, the window is only 390 high, and a sign sized by the width of 844 alone could
  // stick out. Upright again, it has to fill the new width of 320 exactly.
  await expect.poll(async () => (await sign.boundingBox())!.height).toBeLessThan(390);
  await page.setViewportSize({ width: 320, height: 568 });
  await expect.poll(async () => (await sign.boundingBox())!.width).toBe(320);
});

test("a phone's pages are as wide as its screen when it is folded", async () => {
  const { page } = await app.open({ path: '/page/HomePage', os: 'android', viewport: { width: 824, height: 915 } });
  const lastTab = page.getByRole('tab', { name: 'Profil' });
  await lastTab.waitFor();
  await page.setViewportSize({ width: 412, height: 915 });
  // The window shrinks from 824 to 412. A tab bar that kept its old width would leave its last tab
  // beyond the right edge.
  await expect.poll(async () => (await lastTab.boundingBox())!.x).toBeLessThan(412);
});

test('a link to a collection that is gone ends among the others', async () => {
  const { page, problems } = await app.open({ path: '/collection/gone' });
  await page.getByText('Diese Sammlung gibt es nicht mehr').waitFor();
  await page.getByText('Begrüßung').waitFor();
  expect(problems).toEqual([]);
});

test('a linked collection waits for a server that fails and is slow, and asks it no more than it must', async () => {
  const path = '/api/fetchCollection';
  // The answers are used in order: the first request fails, which brings up the notice, and the
  // second gets the collection after a second.
  await app.control('next', { path, status: 500 });
  await app.control('next', {
    path,
    delayMs: 1000,
    body: { collection: { id: 'pool', title: 'Im Bad', idArr: ['Water'] } },
  });
  const { page, problems } = await app.open({ path: '/collection/pool' });
  await page.getByText('Die Seite lädt gerade nicht').waitFor();
  await page.getByText('Wasser').first().waitFor();
  const requests = await app.control<{ body?: { slug?: string } }[]>('requests');
  // One request that failed and one that succeeded; a third would mean that the app asked again
  // while it was still waiting or already had its answer.
  expect(requests.filter(({ body }) => body?.slug === 'pool')).toHaveLength(2);
  expect(problems).toEqual([]);

  await app.control('next', { path, delayMs: 15_000 });
  const waiting = await app.open({ path: '/collection/other' });
  // The click must succeed within 12 seconds while the answer takes 15, so the way back has to
  // work before the server has said anything. No page came before this one, hence the home page.
  await waiting.page.getByRole('button', { name: 'Zurück' }).click({ timeout: 12_000 });
  await waiting.page.getByText('Willkommen bei Palvido!').waitFor();
});

test('the app starts though the first requests for each part of its code are lost', async () => {
  const { page, context } = await app.open({ path: '/privacy-policy' });
  const lost: string[] = [];
  const arrived = new Set<string>();
  await context.route(/(\/index|initNonAuthenticatedUser|contentData|workInBackground)-/, (route) => {
    // Without the query, a repeated request counts for the same file even if the app adds
    // something to its address.
    const url = route.request().url().split('?')[0]!;
    // The page's own hint asks for them, too.
    if (lost.filter((one) => one === url).length === 2) {
      arrived.add(url);
      return route.continue();
    }
    lost.push(url);
    return route.abort();
  });
  await page.goto(app.url);
  await page.getByRole('button', { name: 'Prüfen' }).waitFor();
  // One file for each of the four names in the pattern. As a set, `arrived` counts a file once
  // however often it is asked for.
  await expect.poll(() => arrived.size).toBe(4);
});

test('whoever had the app open before a release gets the new one where the old one ends', async () => {
  const { page } = await app.open({ path: '/page/HomePage' });
  await page.getByText('Willkommen bei Palvido!').waitFor();
  // Two requests for the page's code find nothing, as when a release has replaced the files. The
  // start address then names another script a single time; after that the real page is served
  // again.
  await page.route(/\/BrowsePage-/, (route) => route.fulfill({ status: 404 }), { times: 2 });
  await page.route(`${app.url}/`, (route) => route.fulfill({ body: '<script src="/newer.js" defer></script>' }), {
    times: 1,
  });
  // The listener has to exist before the tab is pressed, or the load event could pass unnoticed.
  const newStart = page.waitForEvent('load');
  await openTab(page, 'Gebärden');
  await newStart;
  // The new start must end on the page that was asked for, not at the beginning.
  await page.getByText('Entdecken').waitFor();
});

test('what a lesson earned is shown though the line was lost as it began', async () => {
  const { page, context } = await app.open({ path: '/privacy-policy' });
  const later = /\/(FinishedLessonPage|StreakWasExtendedPage|HomePage)-/;
  await context.route(later, (route) => route.abort());
  await page.goto(app.url);
  await page.getByRole('button', { name: 'Prüfen' }).waitFor();
  await takeLesson(page);
  // The notice has to appear while the code is still held back. After that the test touches
  // nothing, so the app itself must try again and show the streak.
  await page.getByText('Die Seite lädt gerade nicht').waitFor();
  await context.unroute(later);
  await page.getByRole('heading', { name: '1 Tage-Erfolgssträhne' }).waitFor();
});

test('whoever opens a link right after the first answer keeps it on a slow line', async () => {
  const { page, context } = await app.open({ path: '/privacy-policy' });
  // A handler that neither continues nor aborts leaves the request open for good. That holds for
  // the second load below, too.
  await context.route(/workInBackground-/, () => {});
  await page.goto(app.url);
  await page.getByRole('button', { name: 'Prüfen' }).waitFor();
  const { right } = await readState(page, readStep);
  for (const name of right!) await page.getByRole('checkbox', { name, exact: true }).click();
  await press(page, 'Prüfen');
  await page.getByRole('button', { name: /(Nächstes|Weiter)$/ }).waitFor();
  // This loads the app anew, so only what was already stored after the answer is left. One answer
  // was given, and one entry must be found.
  await page.goto(`${app.url}/page/ProfilePage`);
  await page.getByText('Anmelden', { exact: true }).waitFor();
  expect(await readState(page, (state) => state.languageUnitHistoryObjects)).toHaveLength(1);
});

test('pictures and fonts that a bad line held back come once it is better', async () => {
  const { page, context } = await app.open({ path: '/privacy-policy' });
  await context.route(/\.(png|jpg|webp|svg|woff2)/, (route) => route.abort());
  await page.goto(app.url);
  await page.getByRole('button', { name: 'Prüfen' }).waitFor();
  // An image that failed or hasn't arrived has a natural width of 0.
  const countMissing = () =>
    page.locator('img').evaluateAll((all) => (all as HTMLImageElement[]).filter((one) => !one.naturalWidth).length);
  const countLoadedFonts = () =>
    page.evaluate(() => [...document.fonts].filter(({ status }) => status === 'loaded').length);
  await expect.poll(countMissing).toBeGreaterThan(2);
  expect(await countLoadedFonts()).toBe(0);
  // Nothing is reloaded here. The app has to notice by itself that the line is better and fetch
  // what is missing.
  await context.unrouteAll();
  await expect.poll(countMissing).toBe(0);
  await expect.poll(countLoadedFonts).toBeGreaterThan(1);
});

test("on a slow line the lesson's signs come before the pictures for later, which don't hold up the next sign", async () => {
  const { page, context } = await app.open({ path: '/privacy-policy' });
  const asked: string[] = [];
  // The requests made by script that are under way now; `mostAhead` keeps the highest number there
  // ever was at once. Those of image and video elements have another resource type and don't
  // count.
  const ahead = new Set<unknown>();
  let mostAhead = 0;
  await context.route(/\.(mp4|jpg|png)/, async (route) => {
    asked.push(route.request().url());
    if (route.request().resourceType() === 'fetch') ahead.add(route);
    mostAhead = Math.max(mostAhead, ahead.size);
    // The delay makes requests overlap. If they were answered at once, the highest number would
    // say little.
    await page.waitForTimeout(300);
    ahead.delete(route);
    await route.continue();
  });
  await page.goto(app.url, { waitUntil: 'commit' });
  const findStreak = () => asked.findIndex((url) => url.includes('Streak'));
  // The index is -1 until the streak picture is asked for, and 0 would mean that it came before
  // everything else.
  await expect.poll(findStreak).toBeGreaterThan(0);
  // Handlers may still be in their 300 milliseconds, so their end is awaited before the lists are
  // read.
  await context.unrouteAll({ behavior: 'wait' });
  // A film may be asked for several times, so the set keeps each address once.
  const films = new Set(asked.slice(0, findStreak()).filter((url) => url.endsWith('.mp4')));
  const lesson = await readState(page, (state) => [
    ...(state.activeLesson as unknown as { getVideoIdsForSignsInLesson(): Set<string> }).getVideoIdsForSignsInLesson(),
  ]);
  expect(films.size).toBeGreaterThanOrEqual(lesson.length);
  // A sign's medium and a picture. A browser opens six connections.
  expect(mostAhead).toBeLessThanOrEqual(2);
});

test('what the line holds back without an error is asked for again', async () => {
  const { page, context } = await app.open({ path: '/privacy-policy' });
  // The pattern ends with the file's ending and stays in force, so the same address would hang
  // again. Only a request with something behind it, such as a query, gets through.
  await context.route(/(\.(mp4|png)|\/BrowsePage-\w+\.js)$/, () => {});
  // The films and pictures hold up the page's own load event.
  await page.goto(app.url, { waitUntil: 'commit' });
  await page.getByRole('button', { name: 'Prüfen' }).waitFor();
  // For a film it isn't enough to be loaded: its time must have moved on. Both checks hold for
  // empty lists, so the `false` below also shows that there is something to wait for.
  const isAllThere = () =>
    page.evaluate(
      () =>
        [...document.images].every(({ naturalWidth }) => naturalWidth) &&
        [...document.querySelectorAll('video')].every(({ currentTime }) => currentTime),
    );
  expect(await isAllThere()).toBe(false);
  // No error tells the app that a request is stuck. It has to give up waiting by itself first,
  // hence the long timeout.
  await expect.poll(isAllThere, { timeout: 40_000 }).toBe(true);
  await goPage(page, 'BrowsePage');
  await page.getByText('Entdecken').waitFor();
});

test('a sign that may not start by itself says so, and starts at the next touch', async () => {
  const { page, context } = await app.open({ path: '/privacy-policy' });
  // The script runs before the page's own, so the app never meets the browser's real `play`
  // directly.
  await context.addInitScript(() => {
    let isTouched = false;
    // Listening in the capture phase sets the flag before the app's own click handlers run, so a
    // `play` called by one of them is already allowed.
    addEventListener('click', () => (isTouched = true), true);
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      return isTouched ? play.call(this) : Promise.reject(new DOMException('Not by itself', 'NotAllowedError'));
    };
  });
  await page.goto(app.url);
  await page.getByText('▶').waitFor();
  await page.getByRole('button', { name: 'Gebärde', exact: true }).click();
  await page.getByText('▶').waitFor({ state: 'detached' });
  const getTime = () => page.locator('video').evaluate((film) => (film as HTMLVideoElement).currentTime);
  // The mark going away isn't proof enough; the film must really be running.
  await expect.poll(getTime).toBeGreaterThan(0.5);
});

test('a page whose code is late comes late; one that never comes gives way to the home page', async () => {
  const { page } = await app.open({ path: '/page/HomePage' });
  let tries = 0;
  // Only the first request for the profile page is cut off, while those for the browse page below
  // all are.
  await page.route(/\/ProfilePage-/, (route) => (++tries === 1 ? route.abort() : route.continue()));
  await page.route(/\/BrowsePage-/, (route) => route.abort());
  await openTab(page, 'Profil');
  await page.getByText('Anmelden', { exact: true }).waitFor();
  await openTab(page, 'Gebärden');
  await page.getByText('Willkommen bei Palvido!').waitFor();
  // The browse page leaves no entry of its own. The home page stands in its place, so "back" leads
  // to the profile.
  expect(await readState(page, (state) => state.pageHistory)).toEqual(['HomePage', 'ProfilePage', 'HomePage']);
});

test('the late code of a page that was left begins no task again', async () => {
  const { page } = await app.open();
  const option = page.getByRole('checkbox').first();
  await option.waitFor();
  // The request is held until the test continues it, which lets the learner leave the page in
  // between.
  const asked = new Promise<Route>((resolve) => page.route(/\/ProfilePage-/, resolve));
  await goPage(page, 'ProfilePage');
  const code = await asked;
  await goPage(page, 'LessonPage');
  // This is the very element on screen. If the task were begun again, a new one would replace it
  // and this one would no longer be connected.
  const drawn = await option.elementHandle();
  await code.continue();
  // Waits until the code is there and one more frame has begun, so that a wrong redraw would have
  // happened by now.
  await page.evaluate("appRegistry.PageLoader.loadPage('ProfilePage').then(() => new Promise(requestAnimationFrame))");
  expect(await drawn!.evaluate((element) => element.isConnected)).toBe(true);
});

test('who wants to see a popup whose code is lost can go on, and sees it the next time', async () => {
  const { page, context } = await app.open({ path: '/privacy-policy' });
  let lost = 0;
  await context.route(/\/PopupBox-/, (route) => {
    lost += 1;
    return route.abort();
  });
  await page.goto(app.url);
  // The app asks for the popup's code before anyone needs it. Counting from here separates those
  // requests from the one that the press causes.
  await expect.poll(() => lost).toBeGreaterThan(0);
  const before = lost;
  await press(page, 'Problem melden');
  await expect.poll(() => lost).toBeGreaterThan(before);
  const option = page.getByRole('checkbox').first();
  // The click gets through only if nothing lies over the lesson after the popup failed.
  await option.click();
  const drawn = await option.elementHandle();
  await context.unroute(/\/PopupBox-/);
  await press(page, 'Problem melden');
  await press(page, 'Abbrechen');
  // The task under it was not begun again.
  expect(await drawn!.evaluate((element) => element.isConnected)).toBe(true);
});

test.each([
  ['Registrieren', 'Schön, dass du da bist!'],
  ['Anmelden', 'Schön, dich wiederzusehen!'],
])('who presses "%s" reads "%s"', async (button, greeting) => {
  const { page } = await app.open({ path: '/page/ProfilePage' });
  await page.getByRole('button', { name: button }).click();
  await page.getByRole('heading', { name: greeting }).waitFor();
});
