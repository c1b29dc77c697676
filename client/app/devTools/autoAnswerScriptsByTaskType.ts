import { notify } from '@/core/notify';
import { shuffleInPlace } from '@/core/shuffleInPlace';
import { respondToTask } from '@/engine/respondToTask';
import { lowerCaseWordForButton } from '@/tasks/lowerCaseWordForButton';
import { pickRandom } from '@/tasks/pickRandom';
import type { Task } from '@/tasks/Task';
import type { Task_GlossHole } from '@/tasks/Task_GlossHole';
import type { Task_Match } from '@/tasks/Task_Match';
import type { Task_Options } from '@/tasks/Task_Options';
import type { Task_Spell } from '@/tasks/Task_Spell';
import type { Task_YesOrNo } from '@/tasks/Task_YesOrNo';
import type { TaskOption } from '@/tasks/TaskOption';
import type { AnyTaskTypeName } from '@/tasks/taskTypes';

/** Taps as a learner would, rightly or wrongly on purpose, and records the answer. */
type AnswerScript = (task: Task, answerCorrectly: boolean) => void;

const MOST_RANDOM_TAPS = 4;
const MOST_MISSPELLINGS = 100;

const pickOption = answer((task: Task_Options, answerCorrectly) => {
  const options = task.getOptions();
  if (!answerCorrectly) pickRandom(options.filter((option) => !option.isCorrectAnswer())).click();
  else tap(options.find((option) => option.isCorrectAnswer()));
});

const pickTexts = (getTexts: (task: Task_Options) => string[]) =>
  answer((task: Task_Options, answerCorrectly) => {
    if (!answerCorrectly) tapAtRandom(task);
    else {
      for (const text of getTexts(task)) {
        const isMeant = ({ isSelected, str }: TaskOption) => !isSelected && str?.toUpperCase() === text.toUpperCase();
        tap(task.getOptions().find(isMeant));
      }
    }
  });

const putSignsInOrder = answer((task: Task_Options, answerCorrectly) => {
  if (!answerCorrectly) tapAtRandom(task);
  else {
    const gloss = task.getMainLu().getGlossButtonTexts()?.join(' ');
    for (const option of findSequence(gloss, task.getOptions()) ?? [undefined]) tap(option);
  }
});

export const autoAnswerScriptsByTaskType: Record<AnyTaskTypeName, AnswerScript> = {
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: pickOption,
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: pickOption,
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: pickOption,
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: pickOption,
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: pickOption,
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: pickOption,
  SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS: pickOption,
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: pickOption,
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: pickTexts((task) => [task.getCustomQuestionAnswer()!].flat()),
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: pickTexts((task) =>
    task
      .getMainLu()
      .getTranslation()!
      .replace(/[.?]+$/, '')
      .split(' ')
      .map(lowerCaseWordForButton),
  ),
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: putSignsInOrder,
  SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE: putSignsInOrder,
  SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE: putSignsInOrder,
  FILL_IN_GLOSS_HOLE: answer((task: Task_GlossHole, answerCorrectly) => {
    const right = task.getCorrectOption();
    const others = task.getOptions().filter((option) => !task.getIfRightPick(option));
    tap(answerCorrectly ? right : pickRandom(others));
  }),
  MATCH_SIGNS_WITH_IMAGES: answer((task: Task_Match, answerCorrectly) => {
    const sign = pickRandom(task.getLeftSideOptions());
    sign.click();
    task
      .getRightSideOptions()
      .find((picture) => (picture.getLU() === sign.getLU()) === answerCorrectly)!
      .click();
  }),
  SEE_TRANSLATION_ANSWER_YES_OR_NO: answer((task: Task_YesOrNo, answerCorrectly) => {
    if (task.getIfAnswerIsNo() === answerCorrectly) task.clickNo();
    else task.clickYes();
    notify('Task answer-state was changed');
  }),
  SPELL_FROM_VIDEO: answer((task: Task_Spell, answerCorrectly) => {
    if (answerCorrectly) spell(task);
    else misspell(task);
  }),
};

function answer<T extends Task>(tapAnswer: (task: T, answerCorrectly: boolean) => void): AnswerScript {
  return (task, answerCorrectly) => {
    tapAnswer(task as T, answerCorrectly);
    respondToTask();
  };
}

function tap(option: TaskOption | undefined): void {
  if (!option) throw new Error('781a5493e6');
  option.click();
}

function tapAtRandom(task: Task_Options): void {
  const isForAll = task.taskType === 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE';
  const options = shuffleInPlace([...task.getOptions()]).slice(0, isForAll ? undefined : MOST_RANDOM_TAPS);
  for (const option of options) option.click();
  if (!task.answerIsCorrect()) return;
  tap(options[0]);
  // Taken up again, it comes last.
  if (isForAll) tap(options[0]);
}

/** The buttons that say a gloss together. One may be the beginning of another, so the first that fits can be wrong. */
function findSequence(gloss: string | undefined, options: TaskOption[]): TaskOption[] | undefined {
  if (gloss === '') return [];
  for (const option of options) {
    const text = option.getText();
    if (!gloss?.startsWith(text)) continue;
    const others = options.filter((other) => other !== option);
    const rest = findSequence(gloss.slice(text.length).trimStart(), others);
    if (rest) return [option, ...rest];
  }
  return undefined;
}

function spell(task: Task_Spell): void {
  for (const letter of task.correctAnswer) {
    const key = task.keysObjects.find((candidate) => candidate.getStr() === letter && !candidate.getSegmentPlacement());
    if (!key) throw new Error(`6d1de81, ${task.correctAnswer}`);
    key.click();
  }
  if (!task.answerIsCorrect()) throw new Error(`13a51b3, ${task.correctAnswer}, ${task.getCurrentAnswer()}`);
}

function misspell(task: Task_Spell): void {
  for (let i = 0; i < MOST_MISSPELLINGS; i++) {
    const keys = shuffleInPlace([...task.keysObjects]).slice(0, task.correctAnswer.length);
    for (const key of keys) key.click();
    if (!task.answerIsCorrect()) return;
    for (const key of keys.reverse()) key.click();
  }
  throw new Error(`No wrong way to spell ${task.correctAnswer}`);
}
