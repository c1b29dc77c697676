import type { Page } from 'playwright-core';
import { readState } from './openApp';
import { readStep } from './readStep';

/** How a learner presses something. */
export type Press = (page: Page, role: 'button' | 'checkbox', name: string | RegExp) => Promise<void>;

export const byTouch: Press = (page, role, name) => page.getByRole(role, { name, exact: true }).click();
export const byKeyboard: Press = async (page, role, name) => {
  await page.getByRole(role, { name, exact: true }).focus();
  await page.keyboard.press(role === 'button' ? 'Enter' : 'Space');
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
