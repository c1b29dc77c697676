/*
 * Asks whether a shown sign has a given meaning and judges the yes or no. The right answer isn't
 * stored but follows from whether both units are the same object. The two answer flags exclude
 * each other, and clickYes(), clickNo() and reset() keep them so.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import { type AnswerFields, BaseTask, type BaseTaskParams } from './BaseTask';

interface Params extends BaseTaskParams {
  taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO';
  /** The unit whose sign is shown. */
  mainLu: LanguageUnit;
  /** The unit whose translation the question names. */
  luOfText: LanguageUnit;
}

/** Does this sign mean that? */
export class Task_YesOrNo extends BaseTask {
  taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO';
  id: string;
  mainLu: LanguageUnit;
  luOfText: LanguageUnit;
  hasAnsweredYes = false;
  hasAnsweredNo = false;

  constructor(params: Params) {
    super(params);
    const { taskType, mainLu, luOfText } = params;
    if (!mainLu || !luOfText) throw new Error('f16d83b05e');
    this.taskType = taskType;
    this.mainLu = mainLu;
    this.luOfText = luOfText;
    this.id = `${taskType}_${mainLu.getId()}_${luOfText.getId()}`;
  }

  override getMainLu(): LanguageUnit {
    return this.mainLu;
  }

  override getSecondaryLu(): LanguageUnit | undefined {
    return this.getIfAnswerIsNo() ? this.luOfText : undefined;
  }

  getLuOfText(): LanguageUnit {
    return this.luOfText;
  }

  /**
   * Compares the objects, not their ids: two objects for one unit would make "no" the right
   * answer.
   */
  getIfAnswerIsNo(): boolean {
    return this.luOfText !== this.mainLu;
  }

  protected override getHashInput(): string {
    return this.taskType + this.mainLu.getId() + this.luOfText.getId();
  }

  override reset(): void {
    super.reset();
    this.hasAnsweredYes = false;
    this.hasAnsweredNo = false;
  }

  /**
   * A second tap on the same button takes the answer back; then both flags are false and nothing
   * can be submitted.
   */
  clickYes(): void {
    this.press(() => {
      this.hasAnsweredYes = !this.hasAnsweredYes;
      this.hasAnsweredNo = false;
      this.publishAnswerState();
    });
  }

  clickNo(): void {
    this.press(() => {
      this.hasAnsweredNo = !this.hasAnsweredNo;
      this.hasAnsweredYes = false;
      this.publishAnswerState();
    });
  }

  userHasAnsweredYes(): boolean {
    return this.hasAnsweredYes;
  }

  userHasAnsweredNo(): boolean {
    return this.hasAnsweredNo;
  }

  override answerCanBeSubmitted(): boolean {
    return this.hasAnsweredYes || this.hasAnsweredNo;
  }

  override answerIsCorrect(): boolean {
    return this.getIfAnswerIsNo() ? this.hasAnsweredNo : this.hasAnsweredYes;
  }

  /**
   * Only a wrong "yes" counts, as it shows that the learner took the sign for that of luOfText.
   * After a right "yes" getSecondaryLu() gives undefined.
   */
  override getNonMainLuWhereLackOfRecallWasDemonstrated(): LanguageUnit | undefined {
    return this.hasAnsweredYes ? this.getSecondaryLu() : undefined;
  }

  override getTaskTypeSpecificTaskResponseFields(): AnswerFields {
    return { answerWasYes: this.hasAnsweredYes, answerWasNo: this.hasAnsweredNo };
  }

  /**
   * The set leaves a single unit where the right answer is yes.
   */
  override getLusOfSignsToPreload(): LanguageUnit[] {
    return [...new Set([this.mainLu, this.luOfText])];
  }
}
