/*
 * Plays a learner in tests by clicking the options of a task, either rightly or wrongly. Both
 * functions branch on the task type; the option types share getRightTexts, which lists what has to
 * be clicked, and says, which matches an option to an entry of that list. Where no fitting option
 * is found, the click throws, so a badly built task does not go unnoticed.
 */
import type { Task } from '../Task';
import type { Task_Options } from '../Task_Options';
import type { TaskOption } from '../TaskOption';

/** Taps the right answer as a learner would who knows everything. */
export function answerRight(task: Task): void {
  switch (task.taskType) {
    case 'MATCH_SIGNS_WITH_IMAGES':
      // Relies on the first option on the left belonging to lu1; its partner on the right then
      // completes the pair, while answerWrong picks lu2 instead.
      task.leftSideOptions[0]!.click();
      task.rightSideOptions.find((option) => option.lu === task.lu1)!.click();
      break;
    case 'FILL_IN_GLOSS_HOLE':
      task.correctOption.click();
      break;
    case 'SEE_TRANSLATION_ANSWER_YES_OR_NO':
      if (task.luOfText === task.mainLu) task.clickYes();
      else task.clickNo();
      break;
    case 'SPELL_FROM_VIDEO':
      for (const letter of task.correctAnswer) {
        // Passing over keys that have a segmentPlacement lets a doubled letter take a second key
        // once the first has been placed.
        task.keysObjects.find((key) => key.str === letter && !key.segmentPlacement)!.click();
      }
      break;
    default:
      for (const text of getRightTexts(task)) {
        // Clicks follow the order of the list, which matters for sequences. Skipping selected
        // options lets a word that occurs twice use two options.
        task.options.find((option) => !option.isSelected && says(option, text))!.click();
      }
  }
}

/** Taps something else. */
export function answerWrong(task: Task): void {
  switch (task.taskType) {
    case 'MATCH_SIGNS_WITH_IMAGES':
      task.leftSideOptions[0]!.click();
      task.rightSideOptions.find((option) => option.lu === task.lu2)!.click();
      break;
    case 'FILL_IN_GLOSS_HOLE':
      clickOther(task.getOptions(), [task.correctOption.str]);
      break;
    case 'SEE_TRANSLATION_ANSWER_YES_OR_NO':
      if (task.luOfText === task.mainLu) task.clickNo();
      else task.clickYes();
      break;
    case 'SPELL_FROM_VIDEO':
      // Leaves out every key with the first letter of the answer, so for CAT the first key clicked
      // is not C and the spelling is wrong from its start.
      for (const key of task.keysObjects.filter(({ str }) => str !== task.correctAnswer[0])) key.click();
      break;
    default:
      clickOther(task.options, getRightTexts(task));
  }
}

/**
 * Clicks one option only, even where the right answer takes several.
 */
const clickOther = (options: TaskOption[], right: unknown[]) =>
  options.find((option) => !right.some((thing) => says(option, thing)))!.click();

/** A text may stand for a unit. */
const says = (option: TaskOption, thing: unknown) => option.lu === thing || option.getText() === thing;

function getRightTexts(task: Task_Options) {
  const main = task.getMainLu();
  switch (task.taskType) {
    case 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION':
    case 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS':
      // The answer may be one text or a list; flat turns both into a plain list.
      return [task.customQuestionAnswer!].flat();
    case 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS':
      return [main.getTranslation()];
    case 'SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS':
      return [main.getGloss()];
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
      // Yields the words as the buttons must show them, since says compares exactly: "How are
      // you?" becomes how, are, you. Only full stops and question marks at the end are removed.
      return main
        .getTranslation()!
        .toLowerCase()
        .replace(/[.?]+$/, '')
        .split(' ');
    default:
      // Sequence tasks are matched by the texts of their gloss buttons, the rest by the unit
      // itself through option.lu.
      return task.isSequenceTask() ? main.getGlossButtonTexts()! : [main];
  }
}
