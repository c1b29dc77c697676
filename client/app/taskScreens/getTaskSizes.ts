/*
 * Splits the height in `all` into the sign's height and the margins around the words, mostly as
 * fixed shares for each task type. Once an answer is submitted or wrong, some shares change, to
 * fit the right answer in. A field that a type doesn't set is absent from the result, not zero.
 */
import { cw, getStandardWidth } from '@/core/cw';
import type { Task } from '@/tasks/Task';
import { getIfToShowBothSigns } from './getIfToShowBothSigns';
import { getOptionRowsHeight } from './getOptionRowsHeight';
import type { SizeParams } from './SizeParams';

/** How a task shares out the height it gets. The types left out size their boxes by themselves. */
export function getTaskSizes(task: Task, all: number): Partial<SizeParams> {
  const isSubmitted = task.answerHasBeenSubmitted();
  const isWrong = isSubmitted && !task.answerIsCorrect();
  switch (task.taskType) {
    case 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION':
    case 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS':
    case 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS': {
      const marginTopOptionRows = 0.05 * all;
      // The row height is that of the active task, so `task` has to be the active one. With 500 in
      // all and rows of 200, the margin is 25 and the sign gets 275 × 0.92 = 253.
      return { heightMainSign: (all - getOptionRowsHeight() - marginTopOptionRows) * 0.92, marginTopOptionRows };
    }

    case 'FILL_IN_GLOSS_HOLE': {
      // Of 500 the sign gets 330, or 300 after a wrong answer, when margins for the two answers
      // are added.
      const heightMainSign = (isWrong ? 0.6 : 0.66) * all;
      return {
        heightMainSign,
        marginTopOptionRows: 0.11 * all,
        ...(isWrong && { marginTopUserAnswer: 0.025 * all, marginTopUserAnswerHeader2: 0.02 * all }),
      };
    }

    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
    case 'SPELL_FROM_VIDEO':
      return {
        heightMainSign: 0.55 * all,
        heightNonSignSection: 0.45 * all,
        marginTopUserAnswer: 0.035 * all,
        marginTopOptionRows: 0.09 * all,
        ...(isWrong && { marginTopUserAnswerHeader2: 0.04 * all }),
      };

    case 'SEE_TRANSLATION_ANSWER_YES_OR_NO':
      // Two signs share the height, so each gets less than half.
      return { heightMainSign: getIfToShowBothSigns(task) ? 0.49 * all - cw(16) : 0.66 * all };

    case 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE': {
      const hasOneRow = task.getOptionRows()?.length === 1;
      // Only a wrong answer shows two sequences. If the right one is long, the sign drops to 0.35,
      // even with a single option row.
      const isLong = isWrong && task.getMainLu().getGlossButtonTextsLength() > 40;
      return {
        heightMainSign: (isLong ? 0.35 : hasOneRow ? 0.6 : 0.44) * all,
        ...getSequenceMargins(all, isSubmitted, isWrong),
        ...(!isWrong && { marginTopOptionRows: (hasOneRow ? 0.072 : 0.045) * all }),
      };
    }
    case 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE':
      return {
        heightMainSign: 0.48 * all,
        ...getSequenceMargins(all, isSubmitted, isWrong),
        ...(!isWrong && { marginTopOptionRows: 0.025 * all }),
      };

    case 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS':
    case 'SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS': {
      const heightOptionRows = Math.min(0.43 * all, 0.4 * getStandardWidth());
      const most = task.taskType === 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS' ? 0.65 : 0.5;
      // With 600 in all and a width of 360, the options get 144. The rest allows 410.4, so the
      // share decides: 390 above images, 300 above signs.
      return { heightOptionRows, heightMainSign: Math.min(most * all, (all - heightOptionRows) * 0.9) };
    }

    case 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS': {
      const marginTopUserAnswer = 0.02 * all;
      return task.getSecondaryLu()
        ? { heightMainSign: 0.43 * all, heightNonSignSection: 0.44 * all, marginTopUserAnswer }
        : { heightMainSign: 0.5 * all, marginTopOptionRows: 0.05 * all, marginTopUserAnswer };
    }

    case 'SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS': {
      const room = all - cw(task.getOptions().length === 4 ? 199.5 : 150);
      // Never higher than the content is wide, however much room there is.
      return { heightMainSign: Math.min(room, getStandardWidth()), marginTopOptionRows: 0.025 * all };
    }

    default:
      return {};
  }
}

/**
 * A wrong answer brings a second one with it, so the margin on top shrinks from 0.035 to 0.01: of
 * 600, from 21 to 6.
 */
const getSequenceMargins = (all: number, isSubmitted: boolean, isWrong: boolean) => ({
  marginTopUserAnswer: (isWrong ? 0.01 : 0.035) * all,
  ...(isSubmitted && { marginTopUserAnswerHeader2: 0.015 * all }),
});
