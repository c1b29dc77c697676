import { getLU } from '@/course/getLU';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { generateTask } from '@/tasks/generateTask';
import type { Task } from '@/tasks/Task';
import { Task_GlossHole } from '@/tasks/Task_GlossHole';
import { Task_Options } from '@/tasks/Task_Options';
import { Task_Spell } from '@/tasks/Task_Spell';
import { Task_YesOrNo } from '@/tasks/Task_YesOrNo';
import { getTaskTypeNames } from '@/tasks/taskTypes';

const unit = (id: string): LanguageUnit => getLU(id)!;
const generate = (taskType: TaskTypeName, id: string) => generateTask({ taskType, languageUnit: unit(id) }) as Task;

const makers: Record<TaskTypeName, () => Task> = {
  SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE: () =>
    new Task_Options({
      taskType: 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE',
      mainLu: unit('The interpreter is coming tomorrow.'),
      optionRows: [
        ['KOMMEN', 'GESTERN', 'MORGEN'],
        ['LEHRERIN', 'DOLMETSCHERIN'],
      ],
    }),
  SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS: () =>
    new Task_Options({
      taskType: 'SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS',
      mainLu: unit('I need an interpreter.'),
      options: [
        'ICH DOLMETSCHERIN BRAUCHEN',
        'ICH DOLMETSCHERIN SEHEN',
        'DU DOLMETSCHERIN BRAUCHEN',
        'ICH SCHLÜSSEL BRAUCHEN',
      ],
    }),
  FILL_IN_GLOSS_HOLE: () =>
    new Task_GlossHole({
      mainLu: unit('The interpreter is coming tomorrow.'),
      glossTextWithHole: 'MORGEN [] KOMMEN',
      correctOption: 'DOLMETSCHERIN',
      optionRows: [['LEHRERIN', 'DOLMETSCHERIN', 'ÄRZTIN']],
    }),
  MATCH_SIGNS_WITH_IMAGES: () => generate('MATCH_SIGNS_WITH_IMAGES', 'Dog'),
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: () => generate('SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS', 'Cat'),
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: () => generate('SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS', 'Tea'),
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: () =>
    new Task_Options({
      taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
      customHeader: 'Wann gebärdest du das?',
      mainLu: unit('Enjoy your meal'),
      optionRows: [['Vor dem Essen'], ['Vor dem Schlafen']],
      customQuestionAnswer: 'Vor dem Essen',
    }),
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: () =>
    new Task_Options({
      taskType: 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS',
      customHeader: 'Was haben diese beiden Tiere gemeinsam?',
      lu1: unit('Dog'),
      lu2: unit('Cat'),
      optionRows: [
        ['Vier Beine', 'Flügel'],
        ['Ein Fell', 'Sie bellen'],
      ],
      customQuestionAnswer: ['Vier Beine', 'Ein Fell'],
    }),
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: () => generate('SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS', 'Interpreter'),
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: () => generate('SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS', 'Milk'),
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: () =>
    generate('SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE', 'I need an interpreter.'),
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: () =>
    new Task_Options({
      taskType: 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS',
      mainLu: unit('I am going to sleep now.'),
      optionRows: [
        ['schlafen', 'essen', 'ich'],
        ['gehe', 'du', 'jetzt'],
      ],
    }),
  SEE_TRANSLATION_ANSWER_YES_OR_NO: () =>
    new Task_YesOrNo({
      taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO',
      mainLu: unit('Horse'),
      luOfText: unit('Cow'),
    }),
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: () => generate('SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS', 'Rabbit'),
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: () => generate('SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS', 'Sheep'),
  SPELL_FROM_VIDEO: () =>
    new Task_Spell({
      mainLu: unit('Tom (fingerspelled)'),
      holesString: '*-*-*',
      correctAnswer: 'TOM',
      keyStrings: 'ABCDEFGHIJKLMNOPQRSTUVWXYZ',
    }),
};

/** A task of each kind. */
export const makeTaskExamples = (): Task[] => getTaskTypeNames().map((name) => makers[name]());
