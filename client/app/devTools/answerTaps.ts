/*
 * Generators that press the buttons of a task for a simulated learner, rightly or wrongly as
 * asked. They are lazy: nothing is tapped until the caller iterates, and the caller decides how
 * long each pause lasts. Single taps go through tap(), which throws if there is no button, so an
 * unsolvable task fails loudly. Wrong answers are made at random and then checked against the
 * task, because chance may hit the right one.
 */
import { shuffleInPlace } from '@/core/shuffleInPlace';
import { pickRandom } from '@/tasks/pickRandom';
import type { Task } from '@/tasks/Task';
import type { Task_Options } from '@/tasks/Task_Options';
import type { Task_Spell } from '@/tasks/Task_Spell';
import type { TaskOption } from '@/tasks/TaskOption';

/** Taps one after another; at each `yield` a learner takes a moment. */
type Taps = Generator<void, void>;
/** Taps an answer as a learner would, rightly or wrongly on purpose. Sending it off is left to the caller. */
export type GetTaps<T = Task> = (task: T, answerCorrectly: boolean) => Taps;

const MOST_RANDOM_TAPS = 4;
const MOST_MISSPELLINGS = 100;

export function* pickOption(task: Task_Options, answerCorrectly: boolean): Taps {
  const options = task.getOptions();
  if (!answerCorrectly) yield* tap(pickRandom(options.filter((option) => !option.isCorrectAnswer())));
  else yield* tap(options.find((option) => option.isCorrectAnswer()));
}

/**
 * Finds a button for each text, ignoring case. Selected buttons are skipped, so a word that occurs
 * twice takes two buttons, and a text without a button is passed over.
 */
export const pickTexts = (getTexts: (task: Task_Options) => string[]): GetTaps<Task_Options> =>
  function* (task, answerCorrectly) {
    if (!answerCorrectly) yield* tapAtRandom(task);
    else {
      for (const text of getTexts(task)) {
        const isMeant = ({ isSelected, str }: TaskOption) => !isSelected && str?.toUpperCase() === text.toUpperCase();
        const option = task.getOptions().find(isMeant);
        if (option) yield* tap(option);
      }
    }
  };

export function* putSignsInOrder(task: Task_Options, answerCorrectly: boolean): Taps {
  if (!answerCorrectly) yield* tapAtRandom(task);
  else {
    const gloss = task.getMainLu().getGlossButtonTexts()?.join(' ');
    // If no sequence fits, the single undefined makes tap() throw. An empty gloss gives an empty
    // sequence and no taps.
    for (const option of findSequence(gloss, task.getOptions()) ?? [undefined]) yield* tap(option);
  }
}

export function* tap(option: { click: () => void } | undefined): Taps {
  if (!option) throw new Error('781a5493e6');
  option.click();
  yield;
}

function* tapAtRandom(task: Task_Options): Taps {
  const isForAll = task.taskType === 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE';
  // Shuffles a copy, since the task's own list must keep its order. A slice up to undefined takes
  // all of them.
  const options = shuffleInPlace([...task.getOptions()]).slice(0, isForAll ? undefined : MOST_RANDOM_TAPS);
  for (const option of options) yield* tap(option);
  if (!task.answerIsCorrect()) return;
  // Right by accident: a second tap on the first button takes it out again. From A B C this leaves
  // B C, and where all are required the next tap makes it B C A.
  yield* tap(options[0]);
  // Taken up again, it comes last.
  if (isForAll) yield* tap(options[0]);
}

/** The buttons that say a gloss together. One may be the beginning of another, so the first that fits can be wrong. */
function findSequence(gloss: string | undefined, options: TaskOption[]): TaskOption[] | undefined {
  if (gloss === '') return [];
  for (const option of options) {
    const text = option.getText();
    if (!gloss?.startsWith(text)) continue;
    const others = options.filter((other) => other !== option);
    // A dead end below returns undefined, and the loop tries the next button. The used one is left
    // out by identity, so another with the same text stays available.
    const rest = findSequence(gloss.slice(text.length).trimStart(), others);
    if (rest) return [option, ...rest];
  }
  return undefined;
}

export const spellOrMisspell: GetTaps<Task_Spell> = (task, answerCorrectly) =>
  answerCorrectly ? spell(task) : misspell(task);

function* spell(task: Task_Spell): Taps {
  for (const letter of task.correctAnswer) {
    // A key that is already placed doesn't count, so a double letter takes a second key.
    const key = task.keysObjects.find((candidate) => candidate.getStr() === letter && !candidate.getSegmentPlacement());
    if (!key) throw new Error(`6d1de81, ${task.correctAnswer}`);
    yield* tap(key);
  }
  if (!task.answerIsCorrect()) throw new Error(`13a51b3, ${task.correctAnswer}, ${task.getCurrentAnswer()}`);
}

function* misspell(task: Task_Spell): Taps {
  for (let i = 0; i < MOST_MISSPELLINGS; i++) {
    const keys = shuffleInPlace([...task.keysObjects]).slice(0, task.correctAnswer.length);
    for (const key of keys) yield* tap(key);
    if (!task.answerIsCorrect()) return;
    // The word came out right, so the keys are taken back, last one first, before the next try.
    for (const key of keys.reverse()) yield* tap(key);
  }
  throw new Error(`No wrong way to spell ${task.correctAnswer}`);
}
