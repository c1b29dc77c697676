import type { LanguageUnit } from '@/course/LanguageUnit';

/** What an option needs of its task. */
interface MatchTask {
  answerHasBeenSubmitted(): boolean;
  press(changeAnswer: () => void): void;
  answerIsCorrect(): boolean;
  clickOption(option: MatchOption): void;
}

const WRONG = '#A1A3A4';
const PAIR_OF_FIRST_PICK = '#7CE0E7';
const OTHER_PAIR = '#FFAE73';

/** A sign or a picture to be paired with one on the other side. */
export class MatchOption {
  readonly objectType = 'MatchOption' as const;
  lu: LanguageUnit;
  task: MatchTask;
  isOnLeftSide: boolean;
  isOnRightSide: boolean;
  isTopLeftOption: boolean;
  isSelected = false;
  matchedWith?: MatchOption;
  /** The first pick of this attempt. */
  isOriginalBlue = false;

  constructor(lu: LanguageUnit, task: MatchTask, side: 'LEFT' | 'RIGHT', isTopLeftOption = false) {
    this.lu = lu;
    this.task = task;
    this.isOnLeftSide = side === 'LEFT';
    this.isOnRightSide = side === 'RIGHT';
    this.isTopLeftOption = isTopLeftOption;
  }

  /** Of the pair with the first pick. */
  get isBlue(): boolean {
    return this.isOriginalBlue || !!this.matchedWith?.isOriginalBlue;
  }

  reset(): void {
    this.isSelected = false;
    this.isOriginalBlue = false;
    this.matchedWith = undefined;
  }

  click(): void {
    this.task.press(() => this.task.clickOption(this));
  }

  pickFirst(): void {
    this.isSelected = true;
    this.isOriginalBlue = true;
  }

  match(partner: MatchOption): void {
    this.matchedWith = partner;
    partner.matchedWith = this;
    this.isSelected = true;
    partner.isSelected = true;
  }

  getLU(): LanguageUnit {
    return this.lu;
  }

  getIfSelected(): boolean {
    return this.isSelected;
  }

  isMatchedWith() {
    return this.matchedWith;
  }

  /** The colour of the border, if it has one of its own. */
  colorToShowAs(): string | undefined {
    if (this.task.answerHasBeenSubmitted() && !this.task.answerIsCorrect()) return WRONG;
    if (!this.isSelected) return undefined;
    return this.isBlue ? PAIR_OF_FIRST_PICK : OTHER_PAIR;
  }

  showAsStriped(): boolean {
    return !this.isBlue;
  }
}
