/*
 * Plays clumsy and fast fingers in a small window. `tapTwice` taps the same point two times on a
 * stopped clock and compares what the learner has decided before and after the second tap; a
 * lesson, the account and the collections are gone through this way. The spelling keyboard shows
 * the opposite, where quick taps have to count. The last test measures on the visited pages
 * whether controls are large enough to hit.
 */
import { isDeepStrictEqual } from 'node:util';
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Task_Spell } from '../client/app/tasks/Task_Spell';
import { readState, useApp } from './support/openApp';
import { signIn } from './support/signIn';
import { type Press, takeLesson } from './support/takeLesson';
import { visitPages } from './support/visitPages';

const app = useApp();
const viewport = { width: 360, height: 640 };

/** Where learners are, what they have chosen there, and what is theirs. */
const readDecisions = async (page: Page) => [
  await readState(page, ({ pageHistory, authToken, myCollections }) => ({ pageHistory, authToken, myCollections })),
  await page.evaluate(() => [...document.querySelectorAll('[aria-checked]')].map((element) => element.ariaChecked)),
  await page.innerText('#root'),
];

/** Some of it is drawn in passing, which takes its time on a busy machine. */
async function getDecisions(page: Page) {
  let before: unknown;
  let now = await readDecisions(page);
  // Reads until two results in a row are the same. The first comparison is with undefined, so
  // there are at least two readings.
  while (!isDeepStrictEqual(before, now)) {
    await page.waitForTimeout(50);
    before = now;
    now = await readDecisions(page);
  }
  return now;
}

/** From then on the taps come as far apart as they say, however busy the machine is. */
async function stopClock(page: Page): Promise<void> {
  await page.clock.install();
  // The clock can be moved forward but not back, hence a moment ahead of now. From here on the
  // page's timers run when `runFor` says so, which is why callers first wait for the page to be
  // there.
  await page.clock.pauseAt(Date.now() + 10_000);
}

async function tapTwice(page: Page, target: Locator, ms: number): Promise<void> {
  await target.waitFor();
  await target.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  // Measured once, before the first tap: the second has to hit the same point, whatever has
  // appeared there by then, and not follow the button.
  const { x, y, width, height } = (await target.boundingBox())!;
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  await tap();
  await page.clock.runFor(ms);
  const decisions = await getDecisions(page);
  await tap();
  expect(await getDecisions(page)).toEqual(decisions);
  // Well over the 750 ms of a double tap, so the next target is not taken for a part of this one.
  await page.clock.runFor(2000);
}

const distances = [100, 700];

test.each(distances)('a lesson can be taken with double taps, %i ms apart', async (ms) => {
  const { page, problems } = await app.open({ viewport });
  await page.getByRole('button', { name: 'Prüfen' }).waitFor();
  await stopClock(page);
  // The page that `takeLesson` hands over is ignored, as it is the one opened above.
  const press: Press = (_, role, name) => tapTwice(page, page.getByRole(role, { name, exact: true }), ms);
  await takeLesson(page, press);
  await press(page, 'button', 'Weiter');
  await press(page, 'button', 'Nächste Lektion');
  expect(problems).toEqual([]);
});

test('double taps neither delete nor make anything', async () => {
  const { page, problems } = await app.open({ viewport, path: '/page/HomePage' });
  await page.getByRole('button', { name: 'Starten' }).waitFor();
  await signIn(page);
  await stopClock(page);
  const tap = (role: 'button' | 'tab', name: string, ms: number) => tapTwice(page, page.getByRole(role, { name }), ms);
  await tap('tab', 'Profil', 400);
  // What can't be undone waits even for slow hands.
  for (const ms of [...distances, 1300]) {
    // After 1300 ms the window of `isSecondTap` is long over, so that alone wouldn't hold the
    // second tap back.
    await tap('button', 'Konto löschen', ms);
    await tap('button', 'Nein', 400);
  }
  await tap('tab', 'Gebärden', 400);
  await tap('tab', 'Meine Sammlungen', 400);
  for (const ms of distances) {
    await tap('button', 'Neue Sammlung', ms);
    await page.keyboard.press('Escape');
  }
  expect(problems).toEqual([]);
});

test('fast fingers lose no letter, and take back as many as they tap', async () => {
  const { page, problems } = await app.open({ viewport, path: '/page/TaskTypesPage', devMode: true });
  // The keyboard is in the last one.
  await page.getByRole('button', { name: 'Previous' }).click();
  const keyOf = (letter: string) => page.getByRole('button', { name: letter, exact: true }).last();
  await keyOf('A').waitFor();
  await stopClock(page);
  /** From the left edge of the key. */
  const tap = async (letter: string, part: number) => {
    const { x, y, width, height } = (await keyOf(letter).boundingBox())!;
    await page.mouse.click(x + width * part, y + height / 2);
    // Far less than 750 ms, so these taps would pass for double taps if the keys weren't
    // repeatable.
    await page.clock.runFor(150);
    return readState(page, ({ activeTask }) => (activeTask as unknown as Task_Spell).currentAnswer);
  };
  // Nine tenths across A and one tenth across B bring the two taps close together where the keys
  // stand side by side, and still both letters have to count.
  expect(await tap('A', 0.9)).toBe('A-*-*');
  expect(await tap('B', 0.1)).toBe('A-B-*');
  expect(await tap('C', 0.5)).toBe('A-B-C');
  // Three taps on one key take back three letters, from the last to the first. The fourth finds
  // nothing left to take back and must not type an A again.
  expect(await tap('A', 0.5)).toBe('A-B-*');
  expect(await tap('A', 0.5)).toBe('A-*-*');
  expect(await tap('A', 0.5)).toBe('*-*-*');
  // A double tap doesn't bring it back.
  expect(await tap('A', 0.5)).toBe('*-*-*');
  expect(problems).toEqual([]);
});

/** Runs in the browser: names what a finger would miss beside its middle or near its edges. */
function findMissed(): string[] {
  // What lies over the page for a moment, or for developers.
  for (const over of document.querySelectorAll<HTMLElement>('[data-testid=FlashMessage], [data-testid^=DevUser]'))
    over.style.display = 'none';
  const controls = [...document.querySelectorAll('button, [role=checkbox], [role=radio], [role=switch], [role=tab]')];
  return controls.flatMap((control) => {
    // `elementFromPoint` finds nothing outside the viewport, so each control is first brought to
    // its middle.
    control.scrollIntoView({ block: 'center' });
    const { x, y, width, height } = control.getBoundingClientRect();
    // At least 20 px from the middle, or up to 3 px from the edge of larger controls: 44 px wide
    // gives 20, 100 px gives 47. For one of 30 px the point lies 5 px outside its box, so
    // something inside it has to reach out that far.
    const [toSide, toTop] = [width, height].map((size) => Math.max(20, size / 2 - 3)) as [number, number];
    const isHit = (dx: number, dy: number) =>
      control.contains(document.elementFromPoint(x + width / 2 + dx, y + height / 2 + dy));
    // A control without width, or with its middle covered, can't be tapped at the moment and isn't
    // counted as missed.
    const isShown = width && isHit(0, 0);
    const isReached = [toSide, -toSide].every((dx) => isHit(dx, 0)) && [toTop, -toTop].every((dy) => isHit(0, dy));
    const name = control.ariaLabel ?? control.textContent;
    return isShown && !isReached && name ? [name] : [];
  });
}

test('what can be tapped reaches 44 pixels, and no neighbour lies over it', async () => {
  const { page } = await app.open({ viewport, path: '/page/HomePage', devMode: true });
  const missed: Record<string, string[]> = {};
  const look = async (name: string) => {
    // The function is sent to the browser as text, so it can't use anything from this module.
    const found = await page.evaluate(findMissed);
    if (found.length) missed[name] = found;
  };
  await visitPages(page, look);
  // Comparing the whole record makes a failure list every page with the names of its controls.
  expect(missed).toEqual({});
});
