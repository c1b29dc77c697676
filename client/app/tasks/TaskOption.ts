import type { LanguageUnit } from '@/course/LanguageUnit';
import { toNorwegianNNMaybe } from '@/course/toNorwegianNNMaybe';
import type { TaskMarks } from './BaseTask';
import { getShownWrongText } from './easyWrongTexts';
import type { AnyTaskTypeName } from './taskTypes';
import { withoutNote } from './withoutNote';

export type OptionContent = string | LanguageUnit;

/** What an option needs of its task. */
export interface OptionTask {
  taskType: AnyTaskTypeName;
  extraParams: TaskMarks;
  getOptions(): TaskOption[];
  answerHasBeenSubmitted(): boolean;
  press(changeAnswer: () => void): void;
  clickOption(option: TaskOption): void;
  /** By the same rule as the answer is judged. */
  getIfRightPick(option: TaskOption): boolean;
}

const TYPES_WITHOUT_MARKS = new Set<AnyTaskTypeName>([
  'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS',
  'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE',
  'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE',
  'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE',
]);

/** One thing to tap: a text, or a unit that is shown as its sign, its picture or its translation. */
export class TaskOption {
  readonly objectType = 'TaskOption' as const;
  str?: string;
  lu?: LanguageUnit;
  taskObj: OptionTask;
  isSelected = false;

  constructor(content: OptionContent, task: OptionTask) {
    if (!task) throw new Error('3e92c7f05b');
    if (content && typeof content === 'string') this.str = content;
    else if (typeof content === 'object' && content?.objectType === 'LanguageUnit') this.lu = content;
    else {
      console.log(content);
      throw new Error('f08b5d7e14');
    }
    this.taskObj = task;
  }

  reset(): void {
    this.isSelected = false;
  }

  click(): void {
    this.taskObj.press(() => this.taskObj.clickOption(this));
  }

  getLU() {
    return this.lu;
  }

  /** The text that answers and hashes are made of. */
  getText(): string {
    if (!this.lu) return toNorwegianNNMaybe(this.str!);
    const isGloss = this.taskObj.taskType === 'SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS';
    return (isGloss ? this.lu.getGloss() : this.lu.getCapitalizedTranslation()) ?? '';
  }

  /** The text on the button. */
  getShownText(): string {
    const given = this.getText();
    const text = this.taskObj.extraParams.isInstructionTask ? getShownWrongText(given) : given;
    const word = withoutNote(text);
    // A teacher may ask which ice is meant, though the course has a sign for one only.
    const isTwofold = word !== text && this.taskObj.getOptions().filter((other) => other.isFor(word)).length > 1;
    return isTwofold ? text : word;
  }

  private isFor(word: string): boolean {
    return this.getText().split(' (')[0] === word;
  }

  whetherSelected(): boolean {
    return this.isSelected;
  }

  // How it looks, once the task was submitted: right, wrong or plain

  isTaskTypeWhereButtonsAreShownAsWrongOrRight(): boolean {
    return !TYPES_WITHOUT_MARKS.has(this.taskObj.taskType);
  }

  isCorrectAnswer(): boolean {
    return this.taskObj.taskType !== 'FILL_IN_GLOSS_HOLE' && this.taskObj.getIfRightPick(this);
  }

  isWrongAnswer(): boolean {
    return this.taskObj.taskType !== 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS' && !this.isCorrectAnswer();
  }

  showAsCorrect(): boolean {
    return this.isMarked() && this.taskObj.getIfRightPick(this);
  }

  showAsWrong(): boolean {
    if (!this.isMarked()) return false;
    if (this.taskObj.taskType === 'FILL_IN_GLOSS_HOLE') return !this.taskObj.getIfRightPick(this);
    return this.isSelected && this.isWrongAnswer();
  }

  showAsSelected(): boolean {
    return this.isSelected && !this.isMarked();
  }

  dontShowAsAnything(): boolean {
    if (!this.taskObj.answerHasBeenSubmitted()) return !this.isSelected;
    return !this.isCorrectAnswer() && !(this.isSelected && this.isWrongAnswer());
  }

  private isMarked(): boolean {
    return this.taskObj.answerHasBeenSubmitted() && this.isTaskTypeWhereButtonsAreShownAsWrongOrRight();
  }
}
