/*
 * Puts the right answer into one string: by task type where that needs its own wording, then by
 * sign sequence, and otherwise from the option marked correct.
 */
import type { Task } from '@/tasks/Task';
import { transText } from '@/texts/transText';

/** What would have been right, in the words that name the options. */
export function getRightAnswerText(task: Task): string {
  switch (task.taskType) {
    case 'MATCH_SIGNS_WITH_IMAGES':
      return task
        .getLeftSideOptions()
        .map((option, i) => `${transText('Sign [n]', i + 1)}: ${option.getLU().getIllustrationReplacementText()}`)
        .join(', ');
    case 'SEE_TRANSLATION_ANSWER_YES_OR_NO':
      return transText(task.getIfAnswerIsNo() ? 'No' : 'Yes');
    case 'FILL_IN_GLOSS_HOLE':
      return task.getCorrectOption().getText();
    case 'SPELL_FROM_VIDEO':
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
      return task.getMainLu().getTranslation() ?? '';
    case 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS':
      return [task.getCustomQuestionAnswer() ?? []].flat().join(', ');
  }
  if (task.answerFormatIsSignSequence()) return task.getMainLu().getGlossButtonTexts()?.join(' ') ?? '';
  const options = task.getOptions();
  const index = options.findIndex((option) => option.isCorrectAnswer());
  const areSigns = task.getTaskType().endsWith('SIGN_OPTIONS');
  // Sign options have no words, so they go by position: index 1 becomes number 2. If no text
  // option is correct, the index is -1 and the result is empty.
  return areSigns ? transText('Sign [n]', index + 1) : (options[index]?.getShownText() ?? '');
}
