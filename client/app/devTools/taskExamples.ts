/*
 * Keeps an example for each task type together with the taps that answer it, rightly or wrongly.
 * The example maker turns these into tasks: a unit's id is generated from, an object is built as a
 * static task in the first lesson of the course, so the content must be loaded beforehand. The
 * taps are generators, which leaves the pace to whoever runs them. The table made from them has
 * one more type, which has no example and shares the taps that put signs in order.
 */
import { notify } from '@/core/notify';
import { generateStaticTask } from '@/course/generateStaticTask';
import { getCourseLessons } from '@/course/getCourseLessons';
import { getLU } from '@/course/getLU';
import type { LuId, StaticTaskParams, TaskTypeName } from '@/curriculum/contentTypes';
import { generateTask } from '@/tasks/generateTask';
import { lowerCaseWordForButton } from '@/tasks/lowerCaseWordForButton';
import { pickRandom } from '@/tasks/pickRandom';
import type { Task, TaskOf } from '@/tasks/Task';
import { byTaskType, getTaskTypeNames } from '@/tasks/taskTypeDescriptors';
import type { AnyTaskTypeName } from '@/tasks/taskTypes';
import { type GetTaps, pickOption, pickTexts, putSignsInOrder, spellOrMisspell, tap } from './answerTaps';

/**
 * The type parameter ties the taps to the task class of their type, so that each entry may call
 * the methods of its own kind of task.
 */
interface TaskExample<T extends TaskTypeName> {
  /** The unit that one is generated for, or one as a teacher writes it. */
  example: LuId | Omit<StaticTaskParams, 'taskType'>;
  /** How any task of the type is answered. */
  getTaps: GetTaps<TaskOf<T>>;
}

/**
 * The mapped type asks for an entry per task type: a new type without one does not compile.
 */
const taskExamples: { [T in TaskTypeName]: TaskExample<T> } = {
  SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    example: {
      mainLu: 'The interpreter is coming tomorrow.',
      textOptionRows: [
        ['KOMMEN', 'GESTERN', 'MORGEN'],
        ['LEHRERIN', 'DOLMETSCHERIN'],
      ],
    },
    getTaps: putSignsInOrder,
  },
  SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS: {
    example: {
      mainLu: 'I need an interpreter.',
      textOptions: [
        'ICH DOLMETSCHERIN BRAUCHEN',
        'ICH DOLMETSCHERIN SEHEN',
        'DU DOLMETSCHERIN BRAUCHEN',
        'ICH SCHLÜSSEL BRAUCHEN',
      ],
    },
    getTaps: pickOption,
  },
  FILL_IN_GLOSS_HOLE: {
    example: {
      mainLu: 'The interpreter is coming tomorrow.',
      glossTextWithHole: 'MORGEN [] KOMMEN',
      correctOption: 'DOLMETSCHERIN',
      textOptionRows: [['LEHRERIN', 'DOLMETSCHERIN', 'ÄRZTIN']],
    },
    *getTaps(task, answerCorrectly) {
      // In the example DOLMETSCHERIN is right, so LEHRERIN and ÄRZTIN remain for a wrong answer.
      // There must be at least one other option to draw from.
      const others = task.getOptions().filter((option) => !task.getIfRightPick(option));
      yield* tap(answerCorrectly ? task.getCorrectOption() : pickRandom(others));
    },
  },
  MATCH_SIGNS_WITH_IMAGES: {
    example: 'Dog',
    // One run makes one pair: a sign drawn at random from the left, then a picture from the right.
    *getTaps(task, answerCorrectly) {
      const sign = pickRandom(task.getLeftSideOptions());
      yield* tap(sign);
      const pictures = task.getRightSideOptions();
      // For a right answer the comparison has to be true, for a wrong one false. With the sign for
      // "Dog", right finds the picture of "Dog" and wrong the first picture of another unit.
      yield* tap(pictures.find((picture) => (picture.getLU() === sign.getLU()) === answerCorrectly));
    },
  },
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: { example: 'Cat', getTaps: pickOption },
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: { example: 'Tea', getTaps: pickOption },
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: {
    example: {
      customHeader: 'Wann gebärdest du das?',
      mainLu: 'Enjoy your meal',
      textOptionRows: [['Vor dem Essen'], ['Vor dem Schlafen']],
      customQuestionAnswer: 'Vor dem Essen',
    },
    getTaps: pickOption,
  },
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: {
    example: {
      customHeader: 'Was haben diese beiden Tiere gemeinsam?',
      lu1: 'Dog',
      lu2: 'Cat',
      textOptionRows: [
        ['Vier Beine', 'Flügel'],
        ['Ein Fell', 'Sie bellen'],
      ],
      customQuestionAnswer: ['Vier Beine', 'Ein Fell'],
    },
    getTaps: pickTexts((task) => [task.getCustomQuestionAnswer()!].flat()),
  },
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: { example: 'Interpreter', getTaps: pickOption },
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: { example: 'Milk', getTaps: pickOption },
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: { example: 'I need an interpreter.', getTaps: putSignsInOrder },
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: {
    example: {
      mainLu: 'I am going to sleep now.',
      textOptionRows: [
        ['schlafen', 'essen', 'ich'],
        ['gehe', 'du', 'jetzt'],
      ],
    },
    getTaps: pickTexts((task) => {
      // "Ich gehe jetzt schlafen." loses its full stop and falls into four words, which must then
      // equal the texts on the buttons, such as "ich". Full stops and question marks go at the end
      // only; a comma within the sentence would stay on its word.
      const translation = task.getMainLu().getTranslation()!;
      return translation
        .replace(/[.?]+$/, '')
        .split(' ')
        .map(lowerCaseWordForButton);
    }),
  },
  SEE_TRANSLATION_ANSWER_YES_OR_NO: {
    example: { mainLu: 'Horse', luOfText: 'Cow' },
    *getTaps(task, answerCorrectly) {
      // No is clicked if it is right and a right answer is wanted, or if it is wrong and a wrong
      // one is wanted. For "Horse" with the text of "Cow" the answer is no, so right clicks No and
      // wrong clicks Yes.
      if (task.getIfAnswerIsNo() === answerCorrectly) task.clickNo();
      else task.clickYes();
      notify('Task answer-state was changed');
      // The whole answer is a single step. The caller gets control back after the click, with the
      // answer already picked.
      yield;
    },
  },
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: { example: 'Rabbit', getTaps: pickOption },
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: { example: 'Sheep', getTaps: pickOption },
  SPELL_FROM_VIDEO: {
    example: {
      mainLu: 'Tom (fingerspelled)',
      holesString: '*-*-*',
      correctAnswer: 'TOM',
      keyStrings: 'ABCDEFGHIJKLMNOPQRSTUVWXYZ',
    },
    getTaps: spellOrMisspell,
  },
};

/** A task of each kind. */
export const makeTaskExamples = (): Task[] =>
  getTaskTypeNames().map((taskType) => {
    // The type is left out of the written examples and added from the key here, so the two cannot
    // disagree.
    const { example } = taskExamples[taskType];
    return typeof example === 'string'
      ? (generateTask({ taskType, languageUnit: getLU(example)! }) as Task)
      : generateStaticTask({ ...example, taskType }, getCourseLessons()[0]!);
  });

/** A table of what is made from the taps of each type. */
export const fromAnswerTaps = <T>(make: (getTaps: GetTaps) => T): Record<AnyTaskTypeName, T> => ({
  ...byTaskType((name) => make(taskExamples[name].getTaps as GetTaps)),
  SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE: make(putSignsInOrder as GetTaps),
});
