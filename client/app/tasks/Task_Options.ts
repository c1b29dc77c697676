/*
 * Covers the tasks that are answered by tapping options: one pick, several picks or buttons in
 * sequence. The traits of the task type, mostly looked up in the registry, choose how an answer is
 * taken and judged, so the registry must hold the task types before they are read. A tap goes
 * through clickOption, which marks the option and, unless only one may be picked, records it in
 * selectedOptions; answerIsCorrect and the response fields read that state. Explicit display
 * settings go before the defaults of the type.
 */
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { stripTrailingChar } from '@/course/stripTrailingChar';
import { toNorwegianNNMaybe } from '@/course/toNorwegianNNMaybe';
import type { OneOrList, StaticTaskParams } from '@/curriculum/contentTypes';
import { upperCaseFirstChar } from '@/texts/upperCaseFirstChar';
import { type AnswerFields, BaseTask, type BaseTaskParams } from './BaseTask';
import { inSigns } from './inSigns';
import { getIfLuIllustrationHasNoCaptions } from './luIllustrationDisplayParams';
import { randomPrintableChars } from './randomPrintableChars';
import type { OptionTaskTypeName } from './Task';
import { type OptionContent, TaskOption } from './TaskOption';

/**
 * Feeds both the type DisplaySettings and the copying loop in the constructor, which keeps the two
 * in step.
 */
const captionSettings = [
  'showMainLuCaptions',
  'showMainLuCaptionsOnSubmit',
  'showOptionCaptions',
  'showOptionCaptionsOnSubmit',
  'mainLuCaptionsInGloss',
  'optionCaptionsInGloss',
] as const;

type DisplaySettings = Pick<StaticTaskParams, 'replaceIllustrationWithText' | (typeof captionSettings)[number]>;

interface Params extends BaseTaskParams, DisplaySettings {
  taskType: OptionTaskTypeName;
  id?: string;
  /** The unit that the task asks about; a question about two signs has `lu1` and `lu2` in its place. */
  mainLu?: LanguageUnit;
  lu1?: LanguageUnit;
  lu2?: LanguageUnit;
  /** One of the two. */
  options?: OptionContent[];
  optionRows?: OptionContent[][];
  /** What is right in a question that a teacher wrote. */
  customQuestionAnswer?: OneOrList<string>;
}

/** How the tasks of a type differ. */
export interface OptionTaskTraits {
  /** One pick (a unit, a word, a text that a teacher wrote, a gloss), several, or buttons in their order. */
  answer: 'UNIT' | 'WORD' | 'CUSTOM_TEXT' | 'GLOSS' | 'CUSTOM_TEXTS' | 'SIGN_SEQUENCE' | 'SENTENCE';
  /** The units whose signs are shown; `ASKED` are up to three units of a question that a teacher wrote. */
  signs: 'MAIN' | 'OPTIONS' | 'ASKED';
  // Captions where the task says nothing: null leaves them open; absent means that no screen of the type asks.
  captionsOnSubmit?: true | null;
  mainInGloss?: boolean | null;
  optionsInGloss?: boolean | null;
}

/** The buttons of a conversation aren't among the types of lessons and quizzes. */
const IN_CONVERSATION: OptionTaskTraits = { answer: 'SIGN_SEQUENCE', signs: 'MAIN' };

/**
 * Two missing values count as equal, undefined against undefined, so answerIsCorrect relies on
 * getPick to throw before such a comparison.
 */
const equalIgnoringCase = (a: string | undefined, b: string | undefined) => a?.toUpperCase() === b?.toUpperCase();

/** A task that is answered by tapping options: one, several, or a sequence of buttons. */
export class Task_Options extends BaseTask implements DisplaySettings {
  taskType: OptionTaskTypeName;
  id: string;
  mainLu?: LanguageUnit;
  lu1?: LanguageUnit;
  lu2?: LanguageUnit;
  options: TaskOption[];
  /** The same objects as `options`, as they are laid out. */
  optionRows?: TaskOption[][];
  /** The tapped buttons of a sequence in their order, or the picks where several are allowed. */
  selectedOptions = new Set<TaskOption>();
  customQuestionAnswer?: OneOrList<string>;
  replaceIllustrationWithText?: boolean;
  showMainLuCaptions?: boolean;
  showMainLuCaptionsOnSubmit?: boolean;
  showOptionCaptions?: boolean;
  showOptionCaptionsOnSubmit?: boolean;
  mainLuCaptionsInGloss?: boolean;
  optionCaptionsInGloss?: boolean;

  constructor(params: Params) {
    super(params);
    const { taskType, mainLu, lu1, lu2, options, optionRows, customQuestionAnswer } = params;
    // getMainLu relies on this check when it asserts that its result exists.
    if (!mainLu && !lu1) throw new Error(`6f1d3b90ce, ${taskType}`);
    if (!taskType) throw new Error('9ad47e20f3');
    this.taskType = taskType;
    if (mainLu) this.mainLu = mainLu;
    if (lu1) this.lu1 = lu1;
    if (lu2) this.lu2 = lu2;

    const makeOptions = (row: OptionContent[]) => row.map((content) => new TaskOption(content, this));
    if (options) this.options = makeOptions(options);
    else if (optionRows) {
      this.optionRows = optionRows.map(makeOptions);
      this.options = this.optionRows.flat();
    } else throw new Error(`c50e8a71bd, ${taskType}`);

    if (customQuestionAnswer) this.customQuestionAnswer = customQuestionAnswer;
    if (params.replaceIllustrationWithText) this.replaceIllustrationWithText = true;
    // Compared with undefined so that an explicit false is kept and goes before the default of the
    // type in the getters below.
    for (const setting of captionSettings) if (params[setting] !== undefined) this[setting] = params[setting];
    const units = mainLu?.getId() ?? `${lu1?.getId()}${lu2?.getId() ?? ''}`;
    // The random part tells apart tasks of the same type about the same units, unless the caller
    // brings an id.
    this.id = params.id || `${taskType}_${units}_${randomPrintableChars()}`;
  }

  /** The types know their generators, and those this class: it asks for them by way of the registry. */
  private get traits(): OptionTaskTraits {
    const { taskType } = this;
    return taskType === 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE'
      ? IN_CONVERSATION
      : registry.taskTypes![taskType].options;
  }

  override getMainLu(): LanguageUnit {
    return (this.mainLu ?? this.lu1)!;
  }

  override getSecondaryLu(): LanguageUnit | undefined {
    const main = this.getMainLu();
    // Without lu2, the first option with a unit other than the main one stands in.
    return this.lu2 ?? this.options.find((option) => option.lu && option.lu !== main)?.lu;
  }

  getLu1() {
    return this.lu1;
  }

  getLu2() {
    return this.lu2;
  }

  getOptions(): TaskOption[] {
    return this.options;
  }

  getOptionRows() {
    return this.optionRows;
  }

  getCustomQuestionAnswer() {
    return this.customQuestionAnswer;
  }

  override getCustomHeader() {
    return toNorwegianNNMaybe(this.customHeader);
  }

  /**
   * Shuffling the options, or swapping lu1 and lu2, doesn't change the result, because both are
   * sorted. Sorting texts leaves the options as they are, since map made a new array. The number
   * of rows counts too, and reads "undefined" for a task made from a plain list.
   */
  protected override getHashInput(): string {
    const texts = this.options.map((option) => option.getText());
    return [
      this.taskType,
      this.customQuestionAnswer ?? '',
      ...(this.lu1 && this.lu2 ? [this.lu1.getId(), this.lu2.getId()].sort() : []),
      this.mainLu?.getId() ?? '',
      this.customHeader ?? '',
      `${this.optionRows?.length}`,
      ...(this.taskType === 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE' ? [] : texts.sort()),
    ].join('');
  }

  // What kind of answer it takes

  isSequenceTask(): boolean {
    return this.answerFormatIsSignSequence() || this.answerFormatIsStringWrittenWithButtons();
  }

  userCanOnlySelectOneOption(): boolean {
    return !this.isSequenceTask() && !this.userCanOnlySelectSeveralOptions();
  }

  userCanOnlySelectSeveralOptions(): boolean {
    return this.answerFormatIsPickTextOptions();
  }

  answerFormatIsLuId(): boolean {
    return this.traits.answer === 'UNIT';
  }

  answerFormatIsString(): boolean {
    return this.traits.answer === 'WORD';
  }

  answerFormatIsStringWrittenWithButtons(): boolean {
    return this.traits.answer === 'SENTENCE';
  }

  answerFormatIsSignSequence(): boolean {
    return this.traits.answer === 'SIGN_SEQUENCE';
  }

  answerFormatIsPick1TextOption(): boolean {
    return this.traits.answer === 'CUSTOM_TEXT';
  }

  answerFormatIsPickGlossAlterative(): boolean {
    return this.traits.answer === 'GLOSS';
  }

  answerFormatIsPickTextOptions(): boolean {
    return this.traits.answer === 'CUSTOM_TEXTS';
  }

  // Answering

  override reset(): void {
    super.reset();
    this.selectedOptions.clear();
    for (const option of this.options) option.reset();
  }

  clickOption(option: TaskOption): void {
    // Read before the reset below, so that a second tap on the selected option releases it instead
    // of selecting it again.
    const willBeSelected = !option.isSelected;
    // With a single pick the set stays empty and isSelected alone holds the state. Otherwise the
    // set keeps the order of taps: after how, are, you, releasing are and tapping it again gives
    // how, you, are.
    if (this.userCanOnlySelectOneOption()) this.getSelectedOption()?.reset();
    else if (willBeSelected) this.selectedOptions.add(option);
    else this.selectedOptions.delete(option);
    option.isSelected = willBeSelected;
    this.publishAnswerState();
  }

  getSelectedOption(): TaskOption | undefined {
    return this.options.find((option) => option.isSelected);
  }

  /**
   * In the order of the layout, unlike selectedOptions, which keeps the order of the taps.
   */
  getSelectedOptionsAsArr(): TaskOption[] {
    return this.options.filter((option) => option.isSelected);
  }

  getSequenceOfSelectedOptions(): Set<TaskOption> {
    return this.selectedOptions;
  }

  getTextArrFromSelectedOptions(): string[] {
    return [...this.selectedOptions].map((option) => option.getText());
  }

  /** "How are you?" from the buttons "how", "are", "you" and "?". */
  getTextSoFar(): string {
    // Joining gives "how are you ?"; the pattern then removes the space before a question mark
    // that stands at the end or before another space.
    return upperCaseFirstChar(
      this.getTextArrFromSelectedOptions()
        .join(' ')
        .replace(/ \?(?= |$)/g, '?'),
    );
  }

  override answerCanBeSubmitted(): boolean {
    if (this.taskType === 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE') {
      // The whole first row has to be used, while other types need just one selected option.
      // Without rows this stays false.
      return !!this.optionRows?.[0]?.every((option) => option.isSelected);
    }
    return !!this.getSelectedOption();
  }

  override answerIsCorrect(): boolean {
    switch (this.traits.answer) {
      case 'SENTENCE':
        return this.getRightSentences().includes(this.getTextSoFar().toLowerCase());
      case 'SIGN_SEQUENCE':
        return this.getRightSentences().includes(inSigns(this.getTextArrFromSelectedOptions().join(' ')));
      case 'CUSTOM_TEXTS': {
        const expected = this.customQuestionAnswer;
        if (!Array.isArray(expected)) throw new Error('e8c3705fa9');
        const picked = new Set([...this.selectedOptions].map((option) => option.str));
        // Compared as sets, so neither order nor repetition counts. With a and b expected, b then
        // a is right; a alone fails on size, 1 against 2, and a with c fails because b is missing.
        return picked.size === new Set(expected).size && expected.every((text) => picked.has(text));
      }
      default:
        // Throws if nothing is selected, so answerCanBeSubmitted has to hold first.
        return this.getIfRightPick(this.getPick());
    }
  }

  /**
   * Works for an option that isn't selected too, which canBeAnswered needs to count the right
   * ones. UNIT asks for the same object, not an equal id. Sequences and several picks have no
   * single right option and end in false.
   */
  getIfRightPick(option: TaskOption): boolean {
    const main = this.getMainLu();
    switch (this.traits.answer) {
      case 'UNIT':
        return option.lu === main;
      case 'WORD':
        return equalIgnoringCase(option.getText(), main.getTranslation());
      case 'CUSTOM_TEXT':
        return equalIgnoringCase(option.str, this.customQuestionAnswer as string);
      case 'GLOSS':
        return inSigns(option.getText()) === inSigns(main.getGloss() ?? '');
      default:
        return false;
    }
  }

  /** The one selected option. An answer can't be judged without it, nor without what it is compared by. */
  private getPick(): TaskOption {
    const option = this.getSelectedOption();
    const { answer } = this.traits;
    if (!option) throw new Error(`41f7c9e0d2, ${this.taskType}`);
    if (answer === 'UNIT' && !option.lu) throw new Error(`8b2e6d5f30, ${this.taskType}`);
    if (answer === 'WORD' && !this.getMainLu().getTranslation()) throw new Error('d70a93c1e8');
    if (answer === 'CUSTOM_TEXT' && (!option.str || !this.customQuestionAnswer)) throw new Error('27c4f1b8ea');
    return option;
  }

  /** What a sequence of buttons may say. The marks at the end of a translation may be missing in it. */
  private getRightSentences(): string[] {
    const main = this.getMainLu();
    if (this.answerFormatIsSignSequence()) {
      // Two wordings are accepted: the button texts joined by spaces, and the gloss itself.
      return [main.getGlossButtonTexts()?.join(' '), main.getGloss()].map((gloss) => inSigns(gloss ?? ''));
    }
    const translations = main.getTranslations()?.map((translation) => translation.toLowerCase()) ?? [];
    // The translation "How are you?" yields "how are you?" and "how are you", so the answer counts
    // with or without its mark.
    return translations.flatMap((text) => [text, stripTrailingChar(text, '?'), stripTrailingChar(text, '.')]);
  }

  override canBeAnswered(): boolean {
    const { options, customQuestionAnswer: expected } = this;
    if (this.userCanOnlySelectOneOption()) {
      // Four options with one right can be asked. Two that are both right can't, since no pick
      // would be wrong, except with CUSTOM_TEXT. Without a right option the task is ruled out.
      const right = options.filter((option) => this.getIfRightPick(option));
      // A teacher's own question may have a single answer, to go on with.
      return !!right.length && (right.length < options.length || this.answerFormatIsPick1TextOption());
    }
    if (this.userCanOnlySelectSeveralOptions()) {
      const texts = options.map((option) => option.str);
      // The length is tested because every holds for an empty list, which would let a task without
      // expected texts through.
      return Array.isArray(expected) && !!expected.length && expected.every((text) => texts.includes(text));
    }
    const toWord = this.answerFormatIsSignSequence() ? inSigns : (text: string) => text.toLowerCase();
    const words = options.map((option) => toWord(option.getText()));
    // An empty sentence is skipped because canBeSaid takes it as already said. Buttons may be left
    // over. With how, are, you and a separate question mark, "how are you?" isn't found, as
    // canBeSaid wants a space after each text, but the form without the mark is.
    return this.getRightSentences().some((sentence) => sentence && canBeSaid(sentence, words));
  }

  /** The right signs, though perhaps in another order. */
  userPickedTheRightSigns(): boolean {
    if (!this.answerFormatIsSignSequence() || this.taskType === 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE') return false;
    const expected = this.getMainLu().getGlossButtonTexts()?.map(inSigns) ?? [];
    const picked = this.getTextArrFromSelectedOptions().map(inSigns);
    return picked.length === expected.length && picked.every((text) => expected.includes(text));
  }

  override getNonMainLuWhereLackOfRecallWasDemonstrated(): LanguageUnit | undefined {
    const unit = this.userCanOnlySelectOneOption() ? this.getSelectedOption()?.lu : undefined;
    return unit === this.mainLu ? undefined : unit;
  }

  /**
   * Sequences and single texts go into stringAnswer, several picks into stringArrAnswer, and a
   * picked unit goes as its id into luIdOfAnswer. A single pick must have been made, or getPick
   * throws.
   */
  override getTaskTypeSpecificTaskResponseFields(): AnswerFields {
    if (this.isSequenceTask()) return { stringAnswer: this.getTextSoFar() };
    if (this.userCanOnlySelectSeveralOptions()) {
      return { stringArrAnswer: this.getSelectedOptionsAsArr().map((option) => option.getText()) };
    }
    const option = this.getPick();
    return this.answerFormatIsLuId() ? { luIdOfAnswer: option.lu?.getId() } : { stringAnswer: option.getText() };
  }

  // What it shows

  override getLusOfSignsToPreload(): LanguageUnit[] {
    switch (this.traits.signs) {
      case 'MAIN':
        return [this.getMainLu()];
      case 'OPTIONS':
        return this.getLusOfOptions();
      case 'ASKED':
        return [this.mainLu, this.lu1, this.lu2].filter((unit) => !!unit);
    }
  }

  private getLusOfOptions(): LanguageUnit[] {
    return this.options.flatMap((option) => option.lu ?? []);
  }

  override getIfTaskWithLuIllustrations(): boolean {
    return this.taskType === 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS';
  }

  override getLusOfLuIllustrationsToPreload(): LanguageUnit[] {
    const hasPictures = this.getIfTaskWithLuIllustrations() && !this.replaceIllustrationWithText;
    const isAboutPicture = this.taskType === 'SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS';
    // A question about a picture loads that of the main unit, even with
    // replaceIllustrationWithText set; otherwise pictures can come only from the options.
    const units = isAboutPicture ? [this.getMainLu()] : hasPictures ? this.getLusOfOptions() : [];
    return units.filter((unit) => unit.getConceptId());
  }

  getIfToReplaceIllustrationWithText(): boolean {
    if (this.replaceIllustrationWithText) return true;
    // On an empty list some returns false, which would announce pictures where there are no
    // options.
    if (!this.options.length) throw new Error('1e95b8c04d');
    // One option without a unit or a concept id turns all of them into text.
    return this.options.some((option) => !option.lu?.getConceptId());
  }

  override getIfToShowMainLuCaptions(): boolean {
    return this.showMainLuCaptions ?? this.taskType === 'SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS';
  }

  override getIfToShowMainLuCaptionsOnSubmit(): boolean | undefined {
    return this.showMainLuCaptionsOnSubmit ?? this.getByType(this.traits.captionsOnSubmit, true, '23bca3bf87');
  }

  override getIfMainLuCaptionsAreInGloss(): boolean | undefined {
    return this.mainLuCaptionsInGloss ?? this.getByType(this.traits.mainInGloss, false, '60d8e3a97c');
  }

  override getIfToShowOptionCaptions(): boolean | undefined {
    if (this.showOptionCaptions !== undefined) return this.showOptionCaptions;
    if (!this.getIfTaskWithLuIllustrations()) return undefined;
    const units = [this.getMainLu(), this.getSecondaryLu()];
    // Captions are left out only if getIfLuIllustrationHasNoCaptions holds for both units; a
    // missing secondary unit leads to captions.
    return !units.every((unit) => unit && getIfLuIllustrationHasNoCaptions(unit));
  }

  override getIfToShowOptionCaptionsOnSubmit(): boolean {
    const isAboutPictures =
      this.taskType === 'SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS' || this.getIfTaskWithLuIllustrations();
    // The setting for submitting goes first, then the general one, then the type. An explicit
    // false ends the search, as ?? passes over only null and undefined.
    return this.showOptionCaptionsOnSubmit ?? this.showOptionCaptions ?? isAboutPictures;
  }

  override getIfOptionCaptionsAreInGloss(): boolean | undefined {
    return this.optionCaptionsInGloss ?? this.getByType(this.traits.optionsInGloss, false, 'f5891dfd2f');
  }

  private getByType(value: boolean | null | undefined, fallback: boolean, message: string): boolean | undefined {
    // Three cases: a boolean is returned as it is, null becomes undefined and leaves the matter
    // open, and an absent trait is reported before the fallback is used.
    if (value !== undefined) return value ?? undefined;
    report(`${message}, ${this.taskType}`);
    return fallback;
  }
}

/** Whether buttons can be tapped so that they read like the sentence. */
function canBeSaid(sentence: string, texts: string[]): boolean {
  // The sentence is used up, which ends the recursion.
  if (!sentence) return true;
  // Tries each button as the next piece and backs out of dead ends. For "thank you" with the
  // buttons "thank" and "thank you", the first leaves "you", which the other can't begin, so the
  // second is tried and leaves nothing.
  return texts.some((text, i) => {
    // Removed by place, not by text, so that of two buttons with the same text one remains for
    // later.
    const others = texts.filter((_, place) => place !== i);
    // The added space lets only whole words match: "i" fits "i have" but not "ice", and "have"
    // still fits at the very end. The slice drops the text and the space after it.
    return `${sentence} `.startsWith(`${text} `) && canBeSaid(sentence.slice(text.length + 1), others);
  });
}
