/*
 * Reckons the height of the texts and buttons under the main sign from the task type, the margins
 * and row counts, without measuring a view. `calculateSizeParams` takes it off the available
 * height to limit the sign, and `UnderMainSign` uses it as a minimum. The numbers must therefore
 * follow what `UserAnswerSection` draws.
 */
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import type { Task } from '@/tasks/Task';
import { getOptionRowsHeight } from './getOptionRowsHeight';
import { getKeyboardRows, keySize } from './keyboardRows';
import { countAnswerRows, layOutSentences } from './layOutOptionRows';
import { optionRowGap, optionRowHeight } from './optionRowHeight';
import type { SizeParams } from './SizeParams';

/**
 * No texts still count as one row, as in `WordButtons`.
 */
const buttons = (texts: string[] = []) => Math.max(1, countAnswerRows(texts)) * (optionRowHeight() + optionRowGap());

/**
 * What the answer and the word buttons need under the main sign. A right answer counts as if the buttons were still there,
 * so that the sign stays as it was.
 */
export function getHeightOfWords(task: Task, sizes: SizeParams): number {
  const { marginTopOptionRows = 0, marginTopUserAnswer = 0, marginTopUserAnswerHeader2 = 0 } = sizes;
  const isWrong = task.answerHasBeenSubmitted() && !task.answerIsCorrect();
  // A function, because `getOptionRowsHeight` throws for a task without option rows and some types
  // below never call it.
  const options = () => marginTopOptionRows + getOptionRowsHeight();
  const underHeader = (answer: number) => fs(24) + answer;
  // Two headers with an answer under each. Unless `own` is given, both answers count as equally
  // high.
  const withRightAnswer = (right: number, own = right) =>
    marginTopUserAnswer + underHeader(right) + marginTopUserAnswerHeader2 + underHeader(own);

  switch (task.taskType) {
    case 'FILL_IN_GLOSS_HOLE':
      // The sign may give way to the right answer, but it never grows.
      return Math.max(cw(66) + options(), isWrong ? withRightAnswer(cw(46)) : 0);
    case 'SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS':
      return (
        marginTopOptionRows + layOutSentences(task.getOptions()).rows.length * (optionRowHeight() + optionRowGap())
      );
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
      return isWrong ? withRightAnswer(fs(22)) : marginTopUserAnswer + underHeader(fs(22)) + options();
    case 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE':
    case 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE': {
      const right = buttons(task.getMainLu().getGlossButtonTexts());
      return isWrong
        ? withRightAnswer(right, buttons(task.getTextArrFromSelectedOptions()))
        : marginTopUserAnswer + underHeader(right) + options();
    }
    case 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS': {
      const own = buttons(task.getTextArrFromSelectedOptions());
      const right = buttons([task.getCustomQuestionAnswer() ?? []].flat());
      // Before submission this type draws no answer section, so the two heights aren't added.
      return isWrong ? withRightAnswer(right, own) : Math.max(options(), marginTopUserAnswer + underHeader(right));
    }
    case 'SPELL_FROM_VIDEO':
      return (
        marginTopUserAnswer + underHeader(cw(26) + 10) + marginTopOptionRows + getKeyboardRows(task).length * keySize()
      );
    default:
      // With 0 the words set no limit to the sign.
      return 0;
  }
}
