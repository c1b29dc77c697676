/*
 * Maps each task type to a generator that taps an answer to it, and lets fromAnswerTaps build
 * other tables from that map. The generators act on the task's own options or keys and yield after
 * each tap, so a caller can drain them at once or pause in between. Nothing happens before the
 * first step is asked for. Where a wrong answer is put together at random, the task itself is
 * asked whether it really is wrong.
 */
import { notify } from '@/core/notify';
import { shuffleInPlace } from '@/core/shuffleInPlace';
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

/** Taps one after another; at each `yield` a learner takes a moment. */
type Taps = Generator<void, void>;
/** Taps an answer as a learner would, rightly or wrongly on purpose. Sending it off is left to the caller. */
type GetTaps<T = Task> = (task: T, answerCorrectly: boolean) => Taps;

const MOST_RANDOM_TAPS = 4;
/**
 * Bounds the search for a wrong spelling, which would never end for a word whose keys allow only
 * the right one.
 */
const MOST_MISSPELLINGS = 100;

/**
 * Can be called here although taps stands further down, because function declarations are hoisted.
 * As a const arrow it would fail while the module loads.
 */
const pickOption = taps(function* (task: Task_Options, answerCorrectly) {
  const options = task.getOptions();
  if (!answerCorrectly) yield* tap(pickRandom(options.filter((option) => !option.isCorrectAnswer())));
  else yield* tap(options.find((option) => option.isCorrectAnswer()));
});

const pickTexts = (getTexts: (task: Task_Options) => string[]) =>
  taps(function* (task: Task_Options, answerCorrectly) {
    if (!answerCorrectly) yield* tapAtRandom(task);
    else {
      for (const text of getTexts(task)) {
        // Both conditions matter: comparing in upper case bridges the capital at the start of a
        // sentence, and skipping selected options lets "the" be tapped twice if there are two such
        // buttons.
        const isMeant = ({ isSelected, str }: TaskOption) => !isSelected && str?.toUpperCase() === text.toUpperCase();
        // The options are asked for anew for each text, after the taps before it have taken
        // effect.
        const option = task.getOptions().find(isMeant);
        if (option) yield* tap(option);
      }
    }
  });

const putSignsInOrder = taps(function* (task: Task_Options, answerCorrectly) {
  if (!answerCorrectly) yield* tapAtRandom(task);
  else {
    const gloss = task.getMainLu().getGlossButtonTexts()?.join(' ');
    // No fitting sequence becomes one undefined entry, on which tap() throws, so the failure isn't
    // taken for an answer without taps.
    for (const option of findSequence(gloss, task.getOptions()) ?? [undefined]) yield* tap(option);
  }
});

/**
 * The Record type demands an entry for each task type, so a new type doesn't compile until it is
 * answered here. For word buttons, full stops and question marks are cut from the end only: "How
 * are you?" becomes How, are, you, each then put into its button form. A custom answer may be one
 * text or a list; wrapping and flattening makes a list of either.
 */
const answerTapsByTaskType: Record<AnyTaskTypeName, GetTaps> = {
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
  FILL_IN_GLOSS_HOLE: taps(function* (task: Task_GlossHole, answerCorrectly) {
    // Gathered before the tap, while the hole is still empty.
    const others = task.getOptions().filter((option) => !task.getIfRightPick(option));
    yield* tap(answerCorrectly ? task.getCorrectOption() : pickRandom(others));
  }),
  MATCH_SIGNS_WITH_IMAGES: taps(function* (task: Task_Match, answerCorrectly) {
    const sign = pickRandom(task.getLeftSideOptions());
    yield* tap(sign);
    const pictures = task.getRightSideOptions();
    // One comparison serves both cases. For a sign of unit A with pictures of A and B, a right
    // answer looks for the picture where "same unit" is true and finds A; a wrong one looks for
    // false and finds B.
    yield* tap(pictures.find((picture) => (picture.getLU() === sign.getLU()) === answerCorrectly));
  }),
  SEE_TRANSLATION_ANSWER_YES_OR_NO: taps(function* (task: Task_YesOrNo, answerCorrectly) {
    // No is clicked if it is right and a right answer is wanted, or if it is wrong and a wrong one
    // is wanted. In the two mixed cases it is Yes.
    if (task.getIfAnswerIsNo() === answerCorrectly) task.clickNo();
    else task.clickYes();
    // The click goes to the task and not through tap(), so the change is announced here and the
    // pause follows by hand.
    notify('Task answer-state was changed');
    yield;
  }),
  SPELL_FROM_VIDEO: taps(function* (task: Task_Spell, answerCorrectly) {
    yield* answerCorrectly ? spell(task) : misspell(task);
  }),
};

/** A table of what is made from the taps of each type. */
export const fromAnswerTaps = <T>(make: (getTaps: GetTaps) => T) =>
  Object.fromEntries(
    Object.entries(answerTapsByTaskType).map(([taskType, getTaps]) => [taskType, make(getTaps)]),
  ) as Record<AnyTaskTypeName, T>;

function taps<T extends Task>(getTaps: GetTaps<T>): GetTaps {
  // The cast is not checked at run time. It holds as long as the table files each generator under
  // a type whose tasks are of the class it expects.
  return (task, answerCorrectly) => getTaps(task as T, answerCorrectly);
}

function* tap(option: { click: () => void } | undefined): Taps {
  if (!option) throw new Error('781a5493e6');
  option.click();
  yield;
}

function* tapAtRandom(task: Task_Options): Taps {
  const isForAll = task.taskType === 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE';
  // At most four of the shuffled options are tapped, except where the whole set has to be
  // arranged.
  const options = shuffleInPlace([...task.getOptions()]).slice(0, isForAll ? undefined : MOST_RANDOM_TAPS);
  for (const option of options) yield* tap(option);
  // Usually the random taps are wrong already and stay as they are. Only an accidental hit is
  // spoilt below.
  if (!task.answerIsCorrect()) return;
  yield* tap(options[0]);
  // Taken up again, it comes last.
  if (isForAll) yield* tap(options[0]);
}

/** The buttons that say a gloss together. One may be the beginning of another, so the first that fits can be wrong. */
function findSequence(gloss: string | undefined, options: TaskOption[]): TaskOption[] | undefined {
  // Nothing left to say means that the buttons chosen so far are the answer; buttons left over
  // don't matter.
  if (gloss === '') return [];
  for (const option of options) {
    const text = option.getText();
    if (!gloss?.startsWith(text)) continue;
    const others = options.filter((other) => other !== option);
    // For "GO HOME NOW" with the buttons GO, GO HOME and NOW, taking GO leaves "HOME NOW", which
    // no button begins, so that branch gives undefined. GO HOME leaves "NOW", and the result is GO
    // HOME, NOW. The space between them is trimmed, or the next comparison would fail.
    const rest = findSequence(gloss.slice(text.length).trimStart(), others);
    if (rest) return [option, ...rest];
  }
  return undefined;
}

function* spell(task: Task_Spell): Taps {
  for (const letter of task.correctAnswer) {
    const key = task.keysObjects.find((candidate) => candidate.getStr() === letter && !candidate.getSegmentPlacement());
    if (!key) throw new Error(`6d1de81, ${task.correctAnswer}`);
    yield* tap(key);
  }
  // Having found a key for each letter doesn't prove the result, so the task is asked as well.
  if (!task.answerIsCorrect()) throw new Error(`13a51b3, ${task.correctAnswer}, ${task.getCurrentAnswer()}`);
}

function* misspell(task: Task_Spell): Taps {
  for (let i = 0; i < MOST_MISSPELLINGS; i++) {
    // As many keys as the answer has letters, drawn from a shuffled copy, so the keyboard of the
    // task keeps its order.
    const keys = shuffleInPlace([...task.keysObjects]).slice(0, task.correctAnswer.length);
    for (const key of keys) yield* tap(key);
    if (!task.answerIsCorrect()) return;
    for (const key of keys.reverse()) yield* tap(key);
  }
  throw new Error(`No wrong way to spell ${task.correctAnswer}`);
}
