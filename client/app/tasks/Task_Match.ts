/*
 * Runs a pairing exercise with two units, each standing once on the left and once on the right.
 * The constructor builds the four options, clickOption links them in pairs, and
 * answerCanBeSubmitted and answerIsCorrect read those links. The left side keeps its order, lu1
 * before lu2, while the right side may be swapped; the check of the answer rests on that.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import { BaseTask, type BaseTaskParams } from './BaseTask';
import { flipCoin } from './flipCoin';
import { MatchOption } from './MatchOption';

interface Params extends BaseTaskParams {
  taskType: 'MATCH_SIGNS_WITH_IMAGES';
  /** The unit that is practised. */
  lu1: LanguageUnit;
  lu2: LanguageUnit;
  replaceIllustrationWithText?: boolean;
  showOptionCaptions?: boolean;
}

/** Two signs on the left, their pictures on the right: which belong together? */
export class Task_Match extends BaseTask {
  taskType: 'MATCH_SIGNS_WITH_IMAGES';
  id: string;
  lu1: LanguageUnit;
  lu2: LanguageUnit;
  replaceIllustrationWithText?: boolean;
  showOptionCaptions?: boolean;
  leftSideOptions: MatchOption[];
  rightSideOptions: MatchOption[];

  constructor(params: Params) {
    super(params);
    const { taskType, lu1, lu2, replaceIllustrationWithText, showOptionCaptions } = params;
    if (!lu1 || !lu2) throw new Error('b4e19f6c07');
    if (!taskType) throw new Error('5c7d02ae93');
    this.taskType = taskType;
    this.lu1 = lu1;
    this.lu2 = lu2;
    this.id = `${taskType}_${lu1.getId()}_${lu2.getId()}`;
    // A false is not stored, so getIfToReplaceIllustrationWithText then goes by the concept ids,
    // as if nothing had been said.
    if (replaceIllustrationWithText) this.replaceIllustrationWithText = true;
    if (showOptionCaptions !== undefined) this.showOptionCaptions = showOptionCaptions;
    this.leftSideOptions = [new MatchOption(lu1, this, 'LEFT', true), new MatchOption(lu2, this, 'LEFT')];
    this.rightSideOptions = [new MatchOption(lu1, this, 'RIGHT'), new MatchOption(lu2, this, 'RIGHT')];
    if (flipCoin()) this.rightSideOptions.reverse();
  }

  override getMainLu(): LanguageUnit {
    return this.lu1;
  }

  override getSecondaryLu(): LanguageUnit {
    return this.lu2;
  }

  getLeftSideOptions(): MatchOption[] {
    return this.leftSideOptions;
  }

  getRightSideOptions(): MatchOption[] {
    return this.rightSideOptions;
  }

  getAllOptions(): MatchOption[] {
    return [...this.leftSideOptions, ...this.rightSideOptions];
  }

  protected override getHashInput(): string {
    // Sorted, so the same two units give the same input whichever of them is practised.
    return this.taskType + [this.lu1.getId(), this.lu2.getId()].sort().join('');
  }

  override reset(): void {
    super.reset();
    for (const option of this.getAllOptions()) option.reset();
  }

  /**
   * A first tap picks an option, a second one on the other side pairs the two, and with them the remaining two. Then a
   * tap on that other side changes the pairs, one on the side of the first pick starts again.
   */
  clickOption(option: MatchOption): void {
    const options = this.getAllOptions();
    const first = options.find((candidate) => candidate.isOriginalBlue);
    const isOnOtherSide = !!first && first.isOnLeftSide !== option.isOnLeftSide;
    if (first && isOnOtherSide) {
      const isPaired = !!first.matchedWith;
      // Say A and B stand on the left, B and A on the right. Tapping A on the left, then B on the
      // right, pairs A with B and B with A. A further tap on either right option takes the one
      // that isn't A's partner, and the pairs become A with A and B with B.
      this.pair(first, isPaired ? this.getOther(first.matchedWith!) : option);
    } else {
      // Read before the loop resets the options. A second tap on a lone first pick withdraws it
      // and leaves nothing picked.
      const isWithdrawn = option === first && !first.matchedWith;
      for (const candidate of options) candidate.reset();
      if (!isWithdrawn) option.pickFirst();
    }
    this.publishAnswerState();
  }

  private pair(first: MatchOption, partner: MatchOption): void {
    first.match(partner);
    this.getOther(first).match(this.getOther(partner));
  }

  /** The other option of the same side. */
  private getOther(option: MatchOption): MatchOption {
    const side = option.isOnLeftSide ? this.leftSideOptions : this.rightSideOptions;
    return side.find((candidate) => candidate !== option)!;
  }

  override answerCanBeSubmitted(): boolean {
    return this.leftSideOptions.every((option) => option.matchedWith);
  }

  override answerIsCorrect(): boolean {
    const [topLeft] = this.leftSideOptions;
    // One look is enough: with two on each side, lu1 paired rightly leaves lu2 for lu2. Before any
    // pairing this is false.
    return topLeft?.matchedWith?.lu === this.lu1;
  }

  override canBeAnswered(): boolean {
    return this.lu1 !== this.lu2;
  }

  override getNonMainLuWhereLackOfRecallWasDemonstrated(): LanguageUnit | undefined {
    return this.answerIsCorrect() ? undefined : this.lu2;
  }

  override getLusOfSignsToPreload(): LanguageUnit[] {
    return [this.lu1, this.lu2];
  }

  override getIfTaskWithLuIllustrations(): boolean {
    return true;
  }

  override getLusOfLuIllustrationsToPreload(): LanguageUnit[] {
    return this.replaceIllustrationWithText ? [] : [this.lu1, this.lu2].filter((unit) => unit.getConceptId());
  }

  getIfToReplaceIllustrationWithText(): boolean {
    // One unit without a concept id is enough to turn both pictures into text.
    return this.replaceIllustrationWithText ?? !(this.lu1.getConceptId() && this.lu2.getConceptId());
  }

  override getIfToShowOptionCaptions(): boolean {
    return this.showOptionCaptions ?? true;
  }
}
