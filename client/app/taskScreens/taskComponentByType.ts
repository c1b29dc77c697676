import type { ComponentType } from 'react';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { taskTypeDescriptors } from '@/tasks/taskTypeDescriptors';
import { getTaskTypeNames } from '@/tasks/taskTypes';
import './calculateSizeParams';
import { FillInGlossHole } from './FillInGlossHole';
import { MatchSignsWithImages } from './MatchSignsWithImages';
import { SeeCustomQuestionPick1TextOption } from './SeeCustomQuestionPick1TextOption';
import { SeeCustomQuestionPickTextOptions } from './SeeCustomQuestionPickTextOptions';
import { SeeImagePickFrom2SignOptions } from './SeeImagePickFrom2SignOptions';
import { SeeSignPickFromManyTextOptions } from './SeeSignPickFromManyTextOptions';
import { SeeSignSentencePickGlossAlternative } from './SeeSignSentencePickGlossAlternative';
import { SeeSignSentenceSpecifySignSequence } from './SeeSignSentenceSpecifySignSequence';
import { SeeTextSentenceSpecifySignSequence } from './SeeTextSentenceSpecifySignSequence';
import { SeeTranslationAnswerYesOrNo } from './SeeTranslationAnswerYesOrNo';
import { ShownSignPicksFrom2ImageOptions } from './ShownSignPicksFrom2ImageOptions';
import { ShownSignPicksFrom4TextOptions } from './ShownSignPicksFrom4TextOptions';
import { ShownSignPicksFromManyTextOptions } from './ShownSignPicksFromManyTextOptions';
import { ShownTranslationPicksFrom2SignOptions } from './ShownTranslationPicksFrom2SignOptions';
import { ShownTranslationPicksFrom4SignOptions } from './ShownTranslationPicksFrom4SignOptions';
import { SpellFromVideo } from './SpellFromVideo';

/** The screen of each type of task. Whoever loads this file has all of them, and their sizes. */
export const taskComponentByType: Record<TaskTypeName, ComponentType> = {
  SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE: SeeTextSentenceSpecifySignSequence,
  SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS: SeeSignSentencePickGlossAlternative,
  FILL_IN_GLOSS_HOLE: FillInGlossHole,
  MATCH_SIGNS_WITH_IMAGES: MatchSignsWithImages,
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: ShownSignPicksFrom2ImageOptions,
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: SeeImagePickFrom2SignOptions,
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: SeeCustomQuestionPick1TextOption,
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: SeeCustomQuestionPickTextOptions,
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: ShownSignPicksFrom4TextOptions,
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: ShownSignPicksFromManyTextOptions,
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: SeeSignSentenceSpecifySignSequence,
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: SeeSignPickFromManyTextOptions,
  SEE_TRANSLATION_ANSWER_YES_OR_NO: SeeTranslationAnswerYesOrNo,
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: ShownTranslationPicksFrom2SignOptions,
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: ShownTranslationPicksFrom4SignOptions,
  SPELL_FROM_VIDEO: SpellFromVideo,
};
for (const name of getTaskTypeNames()) taskTypeDescriptors[name].componentClass = taskComponentByType[name];
