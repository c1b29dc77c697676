import type { Page } from 'playwright-core';
import { readState } from './openApp';

/** How a learner presses something. */
export type Press = (page: Page, role: 'button' | 'checkbox', name: string | RegExp) => Promise<void>;

export const byTouch: Press = (page, role, name) => page.getByRole(role, { name, exact: true }).click();
export const byKeyboard: Press = async (page, role, name) => {
  await page.getByRole(role, { name, exact: true }).focus();
  await page.keyboard.press(role === 'button' ? 'Enter' : 'Space');
};

/** The lesson's task as far as the tests need it. */
interface Task {
  answerHasBeenSubmitted(): boolean;
  getTaskType(): string;
  getMainLu(): { getGlossButtonTexts(): string[] };
  getOptions(): { getText(): string; isCorrectAnswer(): boolean }[];
  getLeftSideOptions?(): { getLU(): unknown }[];
  getRightSideOptions(): { getLU(): { getIllustrationReplacementText(): string } }[];
  getLuOfText?(): unknown;
}

interface Step {
  isInLesson: boolean;
  isToBeAnswered?: boolean;
  /** What to press for a right and for a wrong answer, in order. */
  right?: string[];
  wrong?: string[];
}

const getStep = (page: Page): Promise<Step> =>
  readState(page, (state): Step => {
    const task = state.activeTask as unknown as Task | null;
    if ((state.activePage as unknown) !== 'LessonPage') return { isInLesson: false };
    if (!task || task.answerHasBeenSubmitted()) return { isInLesson: true };
    const type = task.getTaskType();
    const name = (isRight: boolean): string[] => {
      if (task.getLeftSideOptions) {
        const unit = task.getLeftSideOptions()[0]!.getLU();
        const picture = task.getRightSideOptions().find((option) => (option.getLU() === unit) === isRight)!;
        return ['Gebärde 1', picture.getLU().getIllustrationReplacementText()];
      }
      if (task.getLuOfText) return [(task.getLuOfText() === task.getMainLu()) === isRight ? 'Ja' : 'Nein'];
      if (type.endsWith('SPECIFY_SIGN_SEQUENCE')) {
        const words = task.getMainLu().getGlossButtonTexts();
        return isRight ? words : words.slice(1);
      }
      const options = task.getOptions();
      const index = options.findIndex((option) => option.isCorrectAnswer() === isRight);
      return [type.endsWith('SIGN_OPTIONS') ? `Gebärde ${index + 1}` : options[index]!.getText()];
    };
    return { isInLesson: true, isToBeAnswered: true, right: name(true), wrong: name(false) };
  });

/** Takes the lesson on screen to its end, with only the first answer wrong. Gives the right answers in order. */
export async function takeLesson(page: Page, press = byTouch): Promise<string[]> {
  const answers: string[] = [];
  for (let step = await getStep(page); step.isInLesson; step = await getStep(page)) {
    if (step.isToBeAnswered) {
      for (const name of answers.length ? step.right! : step.wrong!) await press(page, 'checkbox', name);
      answers.push(step.right!.join(' '));
      await press(page, 'button', 'Prüfen');
    } else await press(page, 'button', /(Nächstes|Weiter)$/);
  }
  return answers;
}
