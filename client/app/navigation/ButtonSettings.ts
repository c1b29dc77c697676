import type { Events } from '@/core/SubComponent';
import type { TextId } from '@/texts/TextId';
import type { PageName } from './pageRegistry';

/** A value, or how to get it when it is needed. */
export type OrFunction<T> = T | (() => T);

export const resolve = <T>(value: OrFunction<T>): T => (typeof value === 'function' ? (value as () => T)() : value);

export interface ButtonFields {
  text?: OrFunction<string>;
  /** Text id, translated when shown. */
  textId?: OrFunction<TextId>;
  buttonId?: string;
  /** The page that the button opens. */
  goTo?: PageName;
  onPress?: () => void;
  /** Drawn as a text link. */
  textOnly?: OrFunction<boolean>;
  /** Events on which the button redraws. */
  subTo?: Events;
  inactive?: OrFunction<boolean>;
  makeOrange?: OrFunction<boolean>;
  makeBlue?: OrFunction<boolean>;
  makeYellow?: OrFunction<boolean>;
  /** Counts only after a moment, in which it can be read. */
  cantBeUndone?: boolean;
  /** Asked once, when the settings are made. */
  hide?: OrFunction<boolean>;
}

export interface ButtonSettings extends Omit<ButtonFields, 'hide'> {}

/** One button of a page. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor takes over the given fields only
export class ButtonSettings {
  hide?: boolean;

  constructor(fields: ButtonFields) {
    Object.assign(this, fields, { hide: resolve(fields.hide) });
  }

  getIfToHide = () => this.hide;
  getText = () => resolve(this.text);
  getTextId = () => resolve(this.textId);
  getOnPress = () => this.onPress;
  getGoTo = () => this.goTo;
  getIfTextOnly = () => resolve(this.textOnly);
  getSubToParam = () => this.subTo;
  /** Unresolved: the button asks at each drawing. */
  getIfInactive = () => this.inactive;
  getIfToMakeOrange = () => resolve(this.makeOrange);
  getIfToMakeBlue = () => resolve(this.makeBlue);
  getIfToMakeYellow = () => resolve(this.makeYellow);
}
