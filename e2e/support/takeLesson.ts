import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { readState } from './openApp';
import { readStep } from './readStep';

/** How a learner presses something. */
export type Press = (page: Page, role: 'button' | 'checkbox' | 'radio' | 'tab', name: string | RegExp) => Promise<void>;

export const byTouch: Press = (page, role, name) => page.getByRole(role, { name, exact: true }).click();

const MOST_TABS = 60;

/** By Tab to where it stands, then by Enter or the space bar. */
export const byKeyboard: Press = async (page, role, name) => {
  const target = page.getByRole(role, { name, exact: true });
  await target.waitFor();
  for (let tabs = 0; !(await target.evaluate((element) => element === document.activeElement)); tabs++) {
    expect(tabs, `Tabs to ${name}`).toBeLessThan(MOST_TABS);
    await page.keyboard.press('Tab');
  }
  await page.keyboard.press(role === 'button' || role === 'tab' ? 'Enter' : 'Space');
};

/** Takes the lesson on screen to its end, with only the first answer wrong. Gives the right answers in order. */
export async function takeLesson(page: Page, press = byTouch): Promise<string[]> {
  const answers: string[] = [];
  for (let step = await readState(page, readStep); step.isInLesson; step = await readState(page, readStep)) {
    if (step.isToBeAnswered) {
      for (const name of answers.length ? step.right! : step.wrong!) await press(page, 'checkbox', name);
      answers.push(step.right!.join(' '));
      await press(page, 'button', 'Prüfen');
    } else await press(page, 'button', /(Nächstes|Weiter)$/);
  }
  return answers;
}
