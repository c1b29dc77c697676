/*
 * Gives each task type its default header, either as a fixed string or as a function of the task's
 * main unit. The functions call trans only when a header is asked for, so nothing is translated at
 * load. The yes-or-no header also depends on the active task in gState.
 */
import { gState } from '@/core/gState';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import type { TextValue } from '@/texts/TextValue';
import { trans } from '@/texts/trans';

type Header = string | ((mainLu: LanguageUnit) => TextValue);

const SIGN_SEQUENCE = () => trans('Pick out signs in the correct order');
const SIGN_OF = (unit: LanguageUnit) => trans('Pick out [luText]', unit.getCapitalizedTranslation());
const WORD = () => trans('Pick the correct word');
/**
 * A plain string that does not go through trans, shared by both custom-question types, whose tasks
 * have to bring their own header.
 */
const MISSING = '[customHeader must be added]';

/** What stands above a task that brings no header of its own. */
export const taskHeaders: Record<TaskTypeName, Header> = {
  SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE: SIGN_SEQUENCE,
  SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS: SIGN_SEQUENCE,
  FILL_IN_GLOSS_HOLE: () => trans('Fill in the missing sign'),
  MATCH_SIGNS_WITH_IMAGES: () => trans('Tap the matching pair'),
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: () => trans('Pick the correct option'),
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: () => trans('Pick the correct sign'),
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: MISSING,
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: MISSING,
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: WORD,
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: WORD,
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: SIGN_SEQUENCE,
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: () => trans('Translate to English'),
  // The signed unit decides the pronoun and the unit of the text decides the word, and the two may
  // differ: a woman signing Cat under the text Dog gives "Is she signing Dog?". Without an active
  // yes-or-no task the text falls back to the signed unit.
  SEE_TRANSLATION_ANSWER_YES_OR_NO: (unit) => {
    const task = gState.activeTask;
    const luOfText = task?.taskType === 'SEE_TRANSLATION_ANSWER_YES_OR_NO' ? task.luOfText : unit;
    const question = unit.whetherSignedByWomen() ? 'Is she signing [luText]?' : 'Is he signing [luText]?';
    return trans(question, luOfText.getCapitalizedTranslation());
  },
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: SIGN_OF,
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: SIGN_OF,
  SPELL_FROM_VIDEO: () => trans('Spell what is being signed'),
};
