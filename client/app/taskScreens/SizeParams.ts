/** The lengths of the learn screen for the step it shows, in pixels. What a step has no use for stays unset. */
export class SizeParams {
  heightMainSign?: number;
  /** What stands under the main sign. */
  heightNonSignSection?: number;
  /** The row of two pictures or signs to choose from. */
  heightOptionRows?: number;
  marginTopOptionRows?: number;
  marginTopUserAnswer?: number;
  /** Above "Your answer:" where it follows the right one. */
  marginTopUserAnswerHeader2?: number;
  /** Its paddings included. */
  learnContentHeader?: number;
  learnContentHeaderPaddingTop?: number;
  learnContentHeaderPaddingBottom?: number;

  getHeightMainSign() {
    return this.heightMainSign;
  }

  getHeightNonMainLuSection() {
    return this.heightNonSignSection;
  }

  getHeightOptionRows() {
    return this.heightOptionRows;
  }

  getMarginTopOptionRows() {
    return this.marginTopOptionRows;
  }

  getMarginTopUserAnswer() {
    return this.marginTopUserAnswer;
  }

  getMarginTopUserAnswerHeader2() {
    return this.marginTopUserAnswerHeader2;
  }

  getLearnContentHeader() {
    return this.learnContentHeader;
  }

  getLearnContentHeaderPaddingTop() {
    return this.learnContentHeaderPaddingTop;
  }

  getLearnContentHeaderPaddingBottom() {
    return this.learnContentHeaderPaddingBottom;
  }

  incrementLearnContentHeaderPaddingTop(by: number): void {
    this.learnContentHeaderPaddingTop = (this.learnContentHeaderPaddingTop ?? 0) + by;
    this.learnContentHeader = (this.learnContentHeader ?? 0) + by;
  }

  incrementLearnContentHeaderPaddingBottom(by: number): void {
    this.learnContentHeaderPaddingBottom = (this.learnContentHeaderPaddingBottom ?? 0) + by;
    this.learnContentHeader = (this.learnContentHeader ?? 0) + by;
  }
}
