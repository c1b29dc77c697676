/*
 * Ties task type names to the functions that build such a task from a single unit. Its keys are
 * limited to known type names but are all optional, so a lookup may give undefined and the caller
 * has to deal with a type that has no maker.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { generateFillInGlossHole } from './generateFillInGlossHole';
import { generateSeeSignSentencePickFromGlossOptions } from './generateSeeSignSentencePickFromGlossOptions';
import {
  generateMatchSignsWithImages,
  generateSeeImagePickFrom2SignOptions,
  generateSeeSignPickFrom2ImageOptions,
  generateSeeSignPickFrom4TextTranslations,
  generateSeeSignPickFromManyTextTranslations,
  generateSeeSignSentenceSpecifySignSequence,
  generateSeeSignSentenceWriteTranslationWithWordButtons,
  generateSeeTranslationAnswerYesOrNo,
  generateSeeTranslationPickFrom2SignOptions,
  generateSeeTranslationPickFrom4SignOptions,
} from './optionGenerators';
import type { Task } from './Task';

/**
 * A maker receives the unit and nothing else, so whatever more it needs has to come from shared
 * state or caches. The return type leaves no room for an empty result: a maker that can't build
 * its task throws, as generateFillInGlossHole does without a gloss, and generateTask can then fall
 * back to two signs.
 */
export type TaskGenerator = (languageUnit: LanguageUnit) => Task;

/** Tasks of the other types are written by hand. */
export const generatorsByTaskType: { [T in TaskTypeName]?: TaskGenerator } = {
  MATCH_SIGNS_WITH_IMAGES: generateMatchSignsWithImages,
  FILL_IN_GLOSS_HOLE: generateFillInGlossHole,
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: generateSeeImagePickFrom2SignOptions,
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: generateSeeSignPickFrom2ImageOptions,
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: generateSeeSignPickFrom4TextTranslations,
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: generateSeeSignPickFromManyTextTranslations,
  SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS: generateSeeSignSentencePickFromGlossOptions,
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: generateSeeSignSentenceSpecifySignSequence,
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: generateSeeSignSentenceWriteTranslationWithWordButtons,
  SEE_TRANSLATION_ANSWER_YES_OR_NO: generateSeeTranslationAnswerYesOrNo,
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: generateSeeTranslationPickFrom2SignOptions,
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: generateSeeTranslationPickFrom4SignOptions,
};
