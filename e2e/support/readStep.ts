/** The lesson's task as far as the tests need it. */
interface Task {
  answerHasBeenSubmitted(): boolean;
  getTaskType(): string;
  getMainLu(): { getGlossButtonTexts(): string[] };
  getOptions(): { getShownText(): string; isCorrectAnswer(): boolean }[];
  getLeftSideOptions?(): { getLU(): unknown }[];
  getRightSideOptions(): { getLU(): { getIllustrationReplacementText(): string } }[];
  getLuOfText?(): unknown;
}

export interface Step {
  isInLesson: boolean;
  isToBeAnswered?: boolean;
  /** What to press for a right and for a wrong answer, in order. */
  right?: string[];
  wrong?: string[];
}

/** Where the lesson or quiz stands. It runs in the page, so it holds all that it needs. */
export function readStep(state: Record<string, never>): Step {
  const task = state.activeTask as unknown as Task | null;
  const page = state.activePage as unknown;
  if (page !== 'LessonPage' && page !== 'RepetitionWithTasksPage') return { isInLesson: false };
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
    return [type.endsWith('SIGN_OPTIONS') ? `Gebärde ${index + 1}` : options[index]!.getShownText()];
  };
  return { isInLesson: true, isToBeAnswered: true, right: name(true), wrong: name(false) };
}
