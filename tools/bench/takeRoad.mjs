import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';
import { getLongestTask, timePress } from './timePress.mjs';

/** @type {{ module: typeof import('../../e2e/support/takeLesson') }} */
const { module: lessons } = await runnerImport(
  fileURLToPath(new URL('../../e2e/support/takeLesson.ts', import.meta.url)),
  { logLevel: 'error' },
);

/** Learners look before they press, and a lesson takes a second tap at once for a slip. */
const LOOK_MS = 800;
/** A finger rests on the screen before it leaves; only then does a press count. */
const FINGER_MS = 80;

/**
 * From the lesson on screen to its end, home, into the next lesson, back, and through the tabs.
 * @param {import('playwright-core').Page} page
 * @param {(what: string, ms: number) => void} note
 */
export async function takeRoad(page, note) {
  let longestTask = 0;
  /** @param {string} what @param {'button' | 'tab'} role @param {string | RegExp} name */
  const press = async (what, role, name) => {
    const target = page.getByRole(role, { name, exact: true });
    note(what, await timePress(page, () => target.click({ delay: FINGER_MS })));
    await page.waitForTimeout(LOOK_MS);
    longestTask = Math.max(longestTask, await getLongestTask(page));
  };

  await lessons.takeLesson(page, async (_, role, name) => {
    if (role === 'checkbox') await lessons.byTouch(page, role, name);
    else await press(name === 'Prüfen' ? 'Check to verdict' : 'Continue to next step', role, name);
  });
  await press('Leaving the streak', 'button', 'Weiter');
  await press('Finish to home', 'button', 'Beenden');
  await press('Entering a lesson', 'button', 'Starten');
  await press('Leaving a lesson', 'button', 'Zurück');
  await press('First look at a page', 'tab', 'Profil');
  for (const tab of ['Start', 'Profil', 'Start']) await press('Between loaded pages', 'tab', tab);
  note('Longest task on the way', longestTask);
}
