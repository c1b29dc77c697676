/*
 * Wraps pairs of a text and a function into the objects that a list of choices is drawn from, in
 * the order given. Each option runs its own function when it is clicked.
 */
import type { TextValue } from '@/texts/TextValue';

export interface ModalOptionFields {
  /** Already translated. */
  text: TextValue;
  fun: () => void;
}

export class ModalOption {
  readonly text: TextValue;
  readonly fun: () => void;

  constructor({ text, fun }: ModalOptionFields) {
    this.text = text;
    this.fun = fun;
  }

  getText = () => this.text;

  click(): void {
    // The type already demands a function; this catches a missing one at run time.
    if (!this.fun) throw new Error('b0797df85e');
    this.fun();
  }
}

/** A list to choose from, with a Cancel button. */
export class ModalOptionsObj {
  readonly options: ModalOption[];

  constructor(options: ModalOptionFields[]) {
    this.options = options.map((option) => new ModalOption(option));
  }

  getOptions = () => this.options;
  getBackdropId = () => null;
}
