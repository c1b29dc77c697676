import { notify } from '@/core/notify';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';

export interface OptionFields {
  id?: string;
  textId: TextId;
  defaultSelected?: boolean;
  /** What the mascot says to this answer. */
  responseId?: TextId;
  /** A small label at the card's right end. */
  greyTextId?: TextId;
  iconId?: string;
}

/** One answer to choose. Unless it has an id, its English text stands for it in what is stored and sent. */
export class QuestionaireStepOption {
  readonly id?: string;
  readonly textId: TextId;
  readonly responseId?: TextId;
  readonly greyTextId?: TextId;
  readonly iconId?: string;
  isSelected: boolean;

  constructor({ id, textId, defaultSelected = false, responseId, greyTextId, iconId }: OptionFields) {
    this.id = id;
    this.textId = textId;
    this.responseId = responseId;
    this.greyTextId = greyTextId;
    this.iconId = iconId;
    this.isSelected = defaultSelected;
  }

  getId = () => this.id ?? this.textId;
  getText = () => transText(this.textId);
  getGreyText = () => (this.greyTextId ? transText(this.greyTextId) : undefined);
  getResponseId = () => this.responseId;
  getResponse = () => (this.responseId ? transText(this.responseId) : undefined);
  getIfSelected = () => this.isSelected;
}

export interface QuestionFields {
  id: string;
  headerId: TextId;
  subHeaderId?: TextId;
  multipleChoice?: boolean;
  /** Cards in rows of two. */
  twoByTwo?: boolean;
  extraOptionsMarginCW?: number;
  options: OptionFields[];
}

/** A question to a newcomer, with what was answered. */
export class QuestionaireStep {
  readonly id: string;
  readonly headerId: TextId;
  readonly subHeaderId?: TextId;
  readonly multipleChoice: boolean;
  readonly twoByTwo: boolean;
  readonly extraOptionsMarginCW?: number;
  readonly options: QuestionaireStepOption[];
  /** In the order of choosing. */
  selectedOptions: QuestionaireStepOption[] = [];

  constructor({ options, multipleChoice = false, twoByTwo = false, ...question }: QuestionFields) {
    this.id = question.id;
    this.headerId = question.headerId;
    this.subHeaderId = question.subHeaderId;
    this.extraOptionsMarginCW = question.extraOptionsMarginCW;
    this.multipleChoice = multipleChoice;
    this.twoByTwo = twoByTwo;
    this.options = options.map((option) => new QuestionaireStepOption(option));
  }

  getId = () => this.id;
  getHeaderId = () => this.headerId;
  getSubHeaderId = () => this.subHeaderId;
  getIfMultipleChoice = () => this.multipleChoice;
  getIfTwoByTwo = () => this.twoByTwo;
  getExtraOptionsMarginCW = () => this.extraOptionsMarginCW;
  getOptions = () => this.options;
  getSelectedOptions = () => this.options.filter((option) => option.isSelected);
  getSelectedOption = () => this.getSelectedOptions()[0];
  getIfAnswered = () => this.getSelectedOptions().length > 0;
  getAnswerIds = () => this.getSelectedOptions().map((option) => option.getId());
  getAnswerTexts = () => this.getSelectedOptions().map((option) => option.getText());
  getAnswerIdOrIds = () => (this.multipleChoice ? this.getAnswerIds() : this.getSelectedOption()?.getId());

  /** The reply to the latest choice that has one, else the question. */
  getSpeechBubbleTextId(): TextId {
    return this.selectedOptions.findLast((option) => option.responseId)?.responseId ?? this.headerId;
  }

  /** Another press takes a choice back. */
  optionWasClicked(option: QuestionaireStepOption): void {
    const wasSelected = option.isSelected;
    if (!this.multipleChoice) for (const other of this.options) other.isSelected = false;
    option.isSelected = !wasSelected;
    this.selectedOptions = this.multipleChoice ? this.selectedOptions.filter((other) => other !== option) : [];
    if (option.isSelected) this.selectedOptions.push(option);
    notify('Option was clicked');
  }
}
