/*
 * Pairs each task type with its screen component and a function that splits the height `all` into
 * sizes for signs, options and margins. The sizes are partial, so a function returns just the ones
 * it sets. Several functions read whether the task was answered and how, so their result holds
 * only for that moment and has to be taken again after the answer.
 */
import type { ComponentType } from 'react';
import { cw, getStandardWidth } from '@/core/cw';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import type { Task, TaskOf } from '@/tasks/Task';
import { FillInGlossHole } from './FillInGlossHole';
import { getIfToShowBothSigns } from './getIfToShowBothSigns';
import { getOptionRowsHeight } from './getOptionRowsHeight';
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
import type { SizeParams } from './SizeParams';
import { SpellFromVideo } from './SpellFromVideo';

/**
 * `T` ties `getSizes` to the class of its task type, so an entry can call methods that only this
 * class has.
 */
interface TaskTypeScreen<T extends TaskTypeName> {
  component: ComponentType;
  /** How a task shares out the height it gets. Some screens size their boxes by themselves. */
  getSizes(task: TaskOf<T>, all: number): Partial<SizeParams>;
  /** The sign and its word buttons fill the screen, before and after the answer. */
  hasOptionRowsOnly?: true;
}

const getNoSizes = () => ({});

/**
 * `as const` keeps `hasOptionRowsOnly` as the literal `true` that `TaskTypeScreen` asks for, not a
 * `boolean`.
 */
const OPTION_ROWS_ONLY = {
  getSizes(_: Task, all: number) {
    const marginTopOptionRows = 0.05 * all;
    // With 600 in all and option rows of 100, the margin is 30 and the sign gets 0.92 of the
    // remaining 470, about 432.
    return { heightMainSign: (all - getOptionRowsHeight() - marginTopOptionRows) * 0.92, marginTopOptionRows };
  },
  hasOptionRowsOnly: true,
} as const;

/** The screen of each type of task. */
export const taskTypeScreens: { [T in TaskTypeName]: TaskTypeScreen<T> } = {
  SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    component: SeeTextSentenceSpecifySignSequence,
    getSizes: (task, all) => ({
      heightMainSign: 0.48 * all,
      ...getSequenceMargins(task, all),
      ...(!isWrong(task) && { marginTopOptionRows: 0.025 * all }),
    }),
  },
  SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS: {
    component: SeeSignSentencePickGlossAlternative,
    getSizes(task, all) {
      // The sign gets what this leaves, but never more than the standard width.
      const room = all - cw(task.getOptions().length === 4 ? 199.5 : 150);
      return { heightMainSign: Math.min(room, getStandardWidth()), marginTopOptionRows: 0.025 * all };
    },
  },
  FILL_IN_GLOSS_HOLE: {
    component: FillInGlossHole,
    // A wrong answer takes 0.06 of the height from the sign and spends 0.045 of it on two more
    // margins, so the total doesn't grow.
    getSizes: (task, all) => ({
      heightMainSign: (isWrong(task) ? 0.6 : 0.66) * all,
      marginTopOptionRows: 0.11 * all,
      ...(isWrong(task) && { marginTopUserAnswer: 0.025 * all, marginTopUserAnswerHeader2: 0.02 * all }),
    }),
  },
  MATCH_SIGNS_WITH_IMAGES: { component: MatchSignsWithImages, getSizes: getNoSizes },
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: {
    component: ShownSignPicksFrom2ImageOptions,
    getSizes: (_, all) => getSizesOverTwoBoxes(all, 0.65),
  },
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: {
    component: SeeImagePickFrom2SignOptions,
    getSizes: (_, all) => getSizesOverTwoBoxes(all, 0.5),
  },
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: { component: SeeCustomQuestionPick1TextOption, ...OPTION_ROWS_ONLY },
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: {
    component: SeeCustomQuestionPickTextOptions,
    getSizes: (task, all) => ({
      ...(task.getSecondaryLu()
        ? { heightMainSign: 0.43 * all, heightNonSignSection: 0.44 * all }
        : { heightMainSign: 0.5 * all, marginTopOptionRows: 0.05 * all }),
      marginTopUserAnswer: 0.02 * all,
    }),
  },
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: { component: ShownSignPicksFrom4TextOptions, ...OPTION_ROWS_ONLY },
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: { component: ShownSignPicksFromManyTextOptions, ...OPTION_ROWS_ONLY },
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    component: SeeSignSentenceSpecifySignSequence,
    getSizes(task, all) {
      const hasOneRow = task.getOptionRows()?.length === 1;
      // Checked first below, so a long sentence answered wrongly gets 0.35 even with one row. Of
      // 600, that is 210 rather than 360.
      const isLong = isWrong(task) && task.getMainLu().getGlossButtonTextsLength() > 40;
      return {
        heightMainSign: (isLong ? 0.35 : hasOneRow ? 0.6 : 0.44) * all,
        ...getSequenceMargins(task, all),
        ...(!isWrong(task) && { marginTopOptionRows: (hasOneRow ? 0.072 : 0.045) * all }),
      };
    },
  },
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: {
    component: SeeSignPickFromManyTextOptions,
    getSizes: getSizesOverWrittenAnswer,
  },
  SEE_TRANSLATION_ANSWER_YES_OR_NO: {
    component: SeeTranslationAnswerYesOrNo,
    getSizes: (task, all) => ({ heightMainSign: getIfToShowBothSigns(task) ? 0.49 * all - cw(16) : 0.66 * all }),
  },
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: { component: ShownTranslationPicksFrom2SignOptions, getSizes: getNoSizes },
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: { component: ShownTranslationPicksFrom4SignOptions, getSizes: getNoSizes },
  SPELL_FROM_VIDEO: { component: SpellFromVideo, getSizes: getSizesOverWrittenAnswer },
};

/**
 * False until the answer is submitted, whatever is picked. As a `const` it may stand below the
 * table, because the entries call it only when sizes are asked for.
 */
const isWrong = (task: Task) => task.answerHasBeenSubmitted() && !task.answerIsCorrect();

function getSizesOverTwoBoxes(all: number, most: number) {
  // With 600 in all and a standard width of 375, the boxes get 150 and leave 405 for the sign; a
  // `most` of 0.65 lowers that to 390. With 400 in all the boxes still take 150, and the sign is
  // held to 225.
  const heightOptionRows = Math.min(0.43 * all, 0.4 * getStandardWidth());
  return { heightOptionRows, heightMainSign: Math.min(most * all, (all - heightOptionRows) * 0.9) };
}

/**
 * The table refers to this by name while the module loads, so it must remain a hoisted function
 * declaration; an arrow in a `const` here would throw. The two heights add up to `all`, so one can
 * grow only if the other shrinks.
 */
function getSizesOverWrittenAnswer(task: Task, all: number) {
  return {
    heightMainSign: 0.55 * all,
    heightNonSignSection: 0.45 * all,
    marginTopUserAnswer: 0.035 * all,
    marginTopOptionRows: 0.09 * all,
    ...(isWrong(task) && { marginTopUserAnswerHeader2: 0.04 * all }),
  };
}

/**
 * Of 600, the answer's margin is 21, or 6 once it proved wrong. The second header gets its 9 after
 * any submission, right or wrong.
 */
const getSequenceMargins = (task: Task, all: number) => ({
  marginTopUserAnswer: (isWrong(task) ? 0.01 : 0.035) * all,
  ...(task.answerHasBeenSubmitted() && { marginTopUserAnswerHeader2: 0.015 * all }),
});
