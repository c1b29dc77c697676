/*
 * Runs a question in which one sign of a sentence is replaced by a hole and options are offered to
 * fill it. The constructor turns the option texts into TaskOption objects and finds the right one
 * among them. clickOption moves the selection, and answerIsCorrect judges it by text, so it needs
 * a selection first.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import { BaseTask, type BaseTaskParams } from './BaseTask';
import { inSigns } from './inSigns';
import { TaskOption } from './TaskOption';

interface Params extends BaseTaskParams {
  /** The unit that is practised: the sentence, or the sign that is missing in it. One of the two is enough. */
  mainLu?: LanguageUnit;
  /** The sentence. */
  signLu?: LanguageUnit;
  /** "ICH [] HABEN" */
  glossTextWithHole: string;
  correctOption: string;
  optionRows: string[][];
}

/** Which sign of a sentence is missing? */
export class Task_GlossHole extends BaseTask {
  taskType = 'FILL_IN_GLOSS_HOLE' as const;
  id: string;
  mainLu?: LanguageUnit;
  signLu?: LanguageUnit;
  glossTextWithHole: string;
  optionRows: TaskOption[][];
  correctOption: TaskOption;
  selectedOption?: TaskOption;

  constructor(params: Params) {
    super(params);
    const { glossTextWithHole, correctOption, optionRows } = params;
    // Each of the two units stands in for the other when one is missing; with neither, getMainLu
    // throws.
    this.mainLu = params.mainLu ?? params.signLu;
    this.signLu = params.signLu ?? params.mainLu;
    this.glossTextWithHole = glossTextWithHole;
    this.optionRows = optionRows.map((row) => row.map((text) => new TaskOption(text, this)));
    // The right text must be among the rows, or the constructor throws. If it occurs twice, the
    // last option is kept, but getIfRightPick compares texts and accepts both.
    const correct = this.getOptions().findLast((option) => option.str === correctOption);
    if (!correct) throw new Error(`ae37d5f081, ${correctOption}`);
    this.correctOption = correct;
    this.id = `${this.taskType}_${this.signLu?.getId()}_${correctOption}`;
  }

  override getMainLu(): LanguageUnit {
    if (!this.mainLu) throw new Error('93be05d7c1');
    return this.mainLu;
  }

  getSignLu() {
    return this.signLu;
  }

  getGlossTextWithHole(): string {
    return this.glossTextWithHole;
  }

  getOptionRows(): TaskOption[][] {
    return this.optionRows;
  }

  getOptions(): TaskOption[] {
    return this.optionRows.flat();
  }

  getCorrectOption(): TaskOption {
    return this.correctOption;
  }

  getSelectedOption() {
    return this.selectedOption;
  }

  getTextOfSelectedOption() {
    return this.selectedOption?.getText();
  }

  protected override getHashInput(): string {
    return `${this.taskType}${this.signLu?.getId()}${this.glossTextWithHole}`;
  }

  override reset(): void {
    super.reset();
    this.selectedOption = undefined;
    for (const option of this.getOptions()) option.reset();
  }

  clickOption(option: TaskOption): void {
    // Worked out before the old selection is replaced: a tap on the selected option releases it, a
    // tap on another moves the selection there.
    const isReleased = option === this.selectedOption;
    this.selectedOption?.reset();
    this.selectedOption = isReleased ? undefined : option;
    if (this.selectedOption) this.selectedOption.isSelected = true;
    this.publishAnswerState();
  }

  override answerCanBeSubmitted(): boolean {
    return !!this.selectedOption;
  }

  override answerIsCorrect(): boolean {
    if (!this.selectedOption) throw new Error('c2a8e71f64');
    return this.getIfRightPick(this.selectedOption);
  }

  /** The missing word may stand there twice. */
  getIfRightPick(option: TaskOption): boolean {
    return inSigns(option.getText()) === inSigns(this.correctOption.getText());
  }

  /**
   * Needs at least one wrong option: with HABEN and HABEN as the only texts, no pick could be
   * wrong.
   */
  override canBeAnswered(): boolean {
    return !this.getOptions().every((option) => this.getIfRightPick(option));
  }

  override getLusOfSignsToPreload(): LanguageUnit[] {
    return this.signLu ? [this.signLu] : [];
  }
}
