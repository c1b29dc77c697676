import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { isAndroid } from '@/platform/os';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';
import { upperCaseFirstChar } from '@/texts/upperCaseFirstChar';
import { type FieldId, type FieldKind, fieldKinds } from './fieldKinds';

export interface InputFieldOptions {
  id: FieldId;
  value?: string;
  /** Has the focus when it is first drawn. */
  initiallySelected?: boolean;
  /** Counts as selected without the focus, too. */
  forceSelect?: boolean;
  onSubmit?: () => void;
  onValueChange?: () => void;
  page?: string;
}

/** Kinds that are never marked as right or wrong. */
const searches = new Set<FieldId>(['search', 'add-lu-search']);

/** Some kinds take any text. */
const isWrong = (field: InputFieldObj) => field.getKind().isValid?.(field.value) === false;

/** A one-line text field. `getActiveInputField` finds it by its kind. */
export class InputFieldObj {
  readonly id: FieldId;
  value: string;
  isSelected: boolean;
  forceSelect?: boolean;
  /** What stands below the field, in the learner's language. */
  errorMessage: string | null = null;
  /** The message when the field was last left. */
  errorMessageUponBlur: string | null = null;
  onSubmit?: () => void;
  onValueChange?: () => void;
  page?: string;

  constructor({ id, value = '', initiallySelected, forceSelect, onSubmit, onValueChange, page }: InputFieldOptions) {
    if (!id) throw new Error('A form field needs a kind');
    this.id = id;
    this.value = value;
    this.isSelected = !!(initiallySelected || forceSelect);
    this.forceSelect = forceSelect;
    this.onSubmit = onSubmit;
    this.onValueChange = onValueChange;
    this.page = page ?? gState.activePage;
  }

  getId = () => this.id;
  getValue = () => this.value;
  getErrorMessage = () => this.errorMessage;
  whetherSelected = () => this.isSelected;
  getIfSelected = () => this.isSelected || !!this.forceSelect;
  getIfEmailField = () => this.id === 'email';
  autoCapitalize = () => !!this.getKind().capitalizesFirst;

  getKind(): FieldKind {
    const kind = fieldKinds[this.id];
    if (!kind) throw new Error(`input-field ${this.id} not supported`);
    return kind;
  }

  getFieldEvent = () => `Form-field ${this.id} was updated` as const;
  getErrorEvent = () => `Error-message for input-field ${this.id} was updated` as const;

  isValid(): boolean {
    const { isValid } = this.getKind();
    if (!isValid) throw new Error(`isValid(), input-field ${this.id} not supported`);
    return isValid(this.value);
  }

  setValue(text: string): void {
    this.value = text;
    notify(this.getFieldEvent());
  }

  resetValue = () => this.setValue('');

  select(): void {
    if (this.isSelected) return;
    this.isSelected = true;
    notify(this.getFieldEvent());
  }

  setErrorMessage(text: string | null): void {
    this.errorMessage = text;
    notify(this.getFieldEvent());
    notify(this.getErrorEvent());
  }

  /** The input shows `value` again afterwards, so a text that isn't taken disappears. */
  onChangeText(typed: string): void {
    const text = this.correct(typed);
    if (this.id !== 'auth-code' || !/\D/.test(text)) {
      this.setValue(text);
      notify('Form-field-value was updated');
    }
    this.onValueChange?.();
    this.judge(text);
    if (this.id === 'auth-code' && this.isValid()) this.onSubmit!();
  }

  private correct(typed: string): string {
    // Codes are pasted and addresses suggested with blanks around them.
    const text = this.id === 'email' || this.id === 'auth-code' ? typed.trim() : typed;
    if (this.id === 'email' && !isAndroid) return text.toLowerCase();
    return this.autoCapitalize() ? upperCaseFirstChar(text) : text;
  }

  private judge(text: string): void {
    // An address isn't called wrong while it is first typed.
    if (this.id === 'email' && !this.errorMessageUponBlur) return;
    this.changeMessage(this.getKind().getMessage?.(text));
  }

  private changeMessage(messageId?: TextId | null): void {
    const message = messageId ? transText(messageId) : null;
    if (message === this.errorMessage) return;
    this.errorMessage = message;
    notify(this.getErrorEvent());
  }

  onFocus(): void {
    this.isSelected = true;
    if (this.id === 'auth-code' && this.errorMessage && this.value.length === 4) {
      this.value = '';
      this.changeMessage(null);
    }
    notify(this.getFieldEvent());
  }

  onBlur(): void {
    this.isSelected = false;
    if (this.id === 'email') this.saysWhatIsWrong();
    this.errorMessageUponBlur = this.errorMessage;
    notify(this.getFieldEvent());
  }

  /** Whether it has words for it, which then stand below the field. */
  saysWhatIsWrong(): boolean {
    this.changeMessage(this.getKind().getMessage?.(this.value));
    this.errorMessageUponBlur = this.errorMessage;
    return !!this.errorMessage;
  }

  /** The return key: on to the next field that isn't right yet, else what the page's button does. */
  onSubmitEditing(): void {
    if (!this.getKind().submits) return;
    try {
      const wrongField = !isWrong(this) && gState.activeInputFields?.find(isWrong);
      if (wrongField) wrongField.select();
      else this.onSubmit!();
    } catch (error) {
      report('onSubmitEditing', error);
    }
  }

  showAsActiveSearch = () => this.id === 'search' && this.isSelected;
  showAsCorrect = () =>
    !searches.has(this.id) && this.id !== 'auth-code' && !this.isSelected && !this.errorMessage && !!this.value;
  showAsWrong = () => !searches.has(this.id) && !!this.errorMessage;
}
