import type { AnyTaskTypeName } from './taskTypes';

export type OptionTaskTypeName = Exclude<
  AnyTaskTypeName,
  'MATCH_SIGNS_WITH_IMAGES' | 'FILL_IN_GLOSS_HOLE' | 'SEE_TRANSLATION_ANSWER_YES_OR_NO' | 'SPELL_FROM_VIDEO'
>;

interface OptionTaskTraits {
  /** One pick (a unit, a word, a text that a teacher wrote, a gloss), several, or buttons in their order. */
  answer: 'UNIT' | 'WORD' | 'CUSTOM_TEXT' | 'GLOSS' | 'CUSTOM_TEXTS' | 'SIGN_SEQUENCE' | 'SENTENCE';
  /** The units whose signs are shown; `ASKED` are up to three units of a question that a teacher wrote. */
  signs: 'MAIN' | 'OPTIONS' | 'ASKED';
  // Captions where the task says nothing: null leaves them open; absent means that no screen of the type asks.
  mainCaptionsOnSubmit?: true | null;
  mainCaptionsInGloss?: boolean | null;
  optionCaptionsInGloss?: boolean | null;
}

export const optionTaskTraits: Record<OptionTaskTypeName, OptionTaskTraits> = {
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: {
    answer: 'UNIT',
    signs: 'MAIN',
    mainCaptionsOnSubmit: true,
    mainCaptionsInGloss: null,
    optionCaptionsInGloss: false,
  },
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: {
    answer: 'UNIT',
    signs: 'OPTIONS',
    mainCaptionsOnSubmit: true,
    mainCaptionsInGloss: null,
    optionCaptionsInGloss: true,
  },
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: {
    answer: 'UNIT',
    signs: 'OPTIONS',
    mainCaptionsOnSubmit: true,
    mainCaptionsInGloss: null,
    optionCaptionsInGloss: true,
  },
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: {
    answer: 'UNIT',
    signs: 'OPTIONS',
    mainCaptionsOnSubmit: true,
    optionCaptionsInGloss: true,
  },
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: {
    answer: 'UNIT',
    signs: 'MAIN',
    mainCaptionsOnSubmit: true,
    mainCaptionsInGloss: null,
  },
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: {
    answer: 'WORD',
    signs: 'MAIN',
    mainCaptionsOnSubmit: true,
    mainCaptionsInGloss: null,
  },
  SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS: {
    answer: 'GLOSS',
    signs: 'MAIN',
    mainCaptionsOnSubmit: true,
    mainCaptionsInGloss: false,
  },
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: {
    answer: 'CUSTOM_TEXT',
    signs: 'ASKED',
    mainCaptionsOnSubmit: null,
    mainCaptionsInGloss: null,
    optionCaptionsInGloss: null,
  },
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: {
    answer: 'CUSTOM_TEXTS',
    signs: 'ASKED',
    mainCaptionsOnSubmit: null,
    mainCaptionsInGloss: null,
    optionCaptionsInGloss: null,
  },
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    answer: 'SIGN_SEQUENCE',
    signs: 'MAIN',
    mainCaptionsOnSubmit: true,
    mainCaptionsInGloss: false,
  },
  SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    answer: 'SIGN_SEQUENCE',
    signs: 'MAIN',
    mainCaptionsOnSubmit: true,
    mainCaptionsInGloss: false,
  },
  SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE: { answer: 'SIGN_SEQUENCE', signs: 'MAIN' },
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: {
    answer: 'SENTENCE',
    signs: 'MAIN',
    mainCaptionsOnSubmit: true,
    mainCaptionsInGloss: true,
  },
};
