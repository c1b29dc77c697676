/*
 * Turns one unit into a task by finding wrong choices for it, arranging them and handing them to
 * the class of the task. The tasks with pictures, signs or translations take other units as wrong
 * choices. Those with word buttons share `generateRowTask`, which gets rows of texts and checks
 * that the right answer can be put together from them. Errors of the helpers go on to the caller,
 * except where only the order of four translations is at stake.
 */
import { report } from '@/core/report';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { RowSizes } from './ButtonRows';
import { considerSwitchOrderOfOptions } from './considerSwitchOrderOfOptions';
import { flipCoin } from './flipCoin';
import { generateAlternativeRows, getRightTexts, type RowTaskTypeName } from './generateAlternativeRows';
import { getOneAlternative, getOptionsIncludingCorrect } from './getOptionsIncludingCorrect';
import { Task_Match } from './Task_Match';
import { Task_Options } from './Task_Options';
import { Task_YesOrNo } from './Task_YesOrNo';

// Each makes a new task about a unit, and throws when it can't.

const hasPicture = (unit: LanguageUnit) => !!unit.getConceptId();

export function generateSeeSignPickFrom2ImageOptions(languageUnit: LanguageUnit): Task_Options {
  const taskType = 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS';
  const options = getOptionsIncludingCorrect({ languageUnit, taskType, n: 2 });
  // One option without a picture is enough to ask for text in the whole task, as a text beside a
  // picture would stand out.
  const replaceIllustrationWithText = !options.every(hasPicture);
  return new Task_Options({ taskType, mainLu: languageUnit, options, replaceIllustrationWithText });
}

export function generateSeeImagePickFrom2SignOptions(languageUnit: LanguageUnit): Task_Options {
  const taskType = 'SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS';
  const options = getOptionsIncludingCorrect({ languageUnit, taskType, n: 2 });
  // The options are signs here, so only the unit that is asked about needs a picture.
  const replaceIllustrationWithText = !hasPicture(languageUnit);
  return new Task_Options({ taskType, mainLu: languageUnit, options, replaceIllustrationWithText });
}

export function generateSeeTranslationPickFrom2SignOptions(languageUnit: LanguageUnit): Task_Options {
  const taskType = 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS';
  const options = getOptionsIncludingCorrect({ languageUnit, taskType, n: 2 });
  return new Task_Options({ taskType, mainLu: languageUnit, options });
}

export function generateSeeTranslationPickFrom4SignOptions(languageUnit: LanguageUnit): Task_Options {
  const taskType = 'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS';
  const options = getOptionsIncludingCorrect({ languageUnit, taskType, n: 4 });
  // Nothing is returned to use, so a switch has to happen in the array itself, and before
  // `inTwoRows` copies it into rows.
  considerSwitchOrderOfOptions(options);
  return new Task_Options({ taskType, mainLu: languageUnit, optionRows: inTwoRows(options) });
}

export function generateSeeSignPickFrom4TextTranslations(languageUnit: LanguageUnit): Task_Options {
  const taskType = 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS';
  const options = getOptionsIncludingCorrect({ languageUnit, taskType, n: 4 });
  try {
    considerSwitchOrderOfOptions(options);
  } catch (error) {
    // A failed switch costs no more than the order: the task is still built from the same options.
    // A lack of options is thrown above, outside the `try`, and does end the task.
    report('4_TEXT_TRANSLATIONS, considerSwitchOrderOfOptions(options)', error);
  }
  return new Task_Options({ taskType, mainLu: languageUnit, optionRows: inTwoRows(options) });
}

/**
 * [a, b, c, d] becomes [[a, b], [c, d]].
 */
const inTwoRows = (options: LanguageUnit[]) => [options.slice(0, 2), options.slice(2)];

export function generateMatchSignsWithImages(languageUnit: LanguageUnit): Task_Match {
  const taskType = 'MATCH_SIGNS_WITH_IMAGES';
  const lu2 = getOneAlternative({ languageUnit, taskType });
  // Captions need a picture on both units. If either has none, both are shown as text, so the two
  // flags are always opposite.
  const showOptionCaptions = hasPicture(languageUnit) && hasPicture(lu2);
  const replaceIllustrationWithText = !showOptionCaptions;
  return new Task_Match({ taskType, lu1: languageUnit, lu2, replaceIllustrationWithText, showOptionCaptions });
}

export function generateSeeTranslationAnswerYesOrNo(languageUnit: LanguageUnit): Task_YesOrNo {
  const taskType = 'SEE_TRANSLATION_ANSWER_YES_OR_NO';
  // With the unit's own text the right answer is yes, with another's it is no. The other unit is
  // only looked for in the second case.
  const luOfText = flipCoin() ? languageUnit : getOneAlternative({ languageUnit, taskType });
  return new Task_YesOrNo({ taskType, mainLu: languageUnit, luOfText });
}

// Rows of word buttons

export const generateSeeSignPickFromManyTextTranslations = (languageUnit: LanguageUnit): Task_Options =>
  generateRowTask(languageUnit, 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS', {
    numberOfRows: 3,
    minRowLength: 34,
    maxRowLength: 37,
  });

export const generateSeeSignSentenceSpecifySignSequence = (languageUnit: LanguageUnit): Task_Options =>
  generateRowTask(languageUnit, 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE', {
    numberOfRows: 2,
    minRowLength: 28,
    maxRowLength: 35,
  });

export const generateSeeTextSentenceSpecifySignSequence = (languageUnit: LanguageUnit): Task_Options =>
  generateRowTask(languageUnit, 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE', {
    numberOfRows: 2,
    minRowLength: 31,
    maxRowLength: 35,
  });

export const generateSeeSignSentenceWriteTranslationWithWordButtons = (languageUnit: LanguageUnit): Task_Options =>
  generateRowTask(languageUnit, 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS', {
    numberOfRows: 2,
    minRowLength: 32,
    maxRowLength: 40,
  });

/** Throws where a right text found no room: the task could never be answered right. */
function generateRowTask(languageUnit: LanguageUnit, taskType: RowTaskTypeName, sizes: RowSizes): Task_Options {
  const optionRows = generateAlternativeRows({ languageUnit, taskType, ...sizes });
  // `flat` makes a new array, so texts can be taken out below while the rows stay whole.
  const texts = optionRows.flat();
  for (const text of getRightTexts(languageUnit, taskType)) {
    const place = texts.indexOf(text);
    if (place < 0) throw new Error(`No room for ${text}, ${taskType} ${languageUnit.getId()}`);
    // Each button counts for one right text only. If A, B, A is right and the buttons are A, B, C,
    // the second A finds no place and the task is refused.
    texts.splice(place, 1);
  }
  return new Task_Options({ taskType, mainLu: languageUnit, optionRows });
}
