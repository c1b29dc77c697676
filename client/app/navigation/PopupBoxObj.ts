/*
 * Holds the settings of one dialog box and hands them out through getters. The constructor copies
 * the given fields onto the instance, over two defaults, and the getters read them from there.
 */
import type { InputFieldObj } from '@/fields/InputFieldObj';
import type { TextValue } from '@/texts/TextValue';

export type PopupButtonType = 'ORANGE' | 'SEE-THROUGH';

export interface PopupBoxFields {
  headerText?: TextValue;
  text?: TextValue;
  button1Text?: TextValue;
  button1OnPress?: () => void;
  button1Type?: PopupButtonType;
  button2Text?: TextValue;
  button2OnPress?: () => void;
  button2Type?: PopupButtonType;
  /** A press beside the box; without it the box stays open unless `closableOnClickOutside`. */
  backgroundOnPress?: () => void;
  closableOnClickOutside?: boolean;
  faceId?: string;
  backdropId?: string;
  textAlign?: 'left' | 'center' | 'right';
  boxId?: string;
  inputFieldObj?: InputFieldObj;
}

/**
 * Merges with the class of the same name, which gives the instance its typed fields without
 * declaring them in the class body.
 */
export interface PopupBoxObj extends PopupBoxFields {}

/** A small dialog over the page. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor takes over the given fields only
export class PopupBoxObj {
  constructor(fields: PopupBoxFields) {
    // Later sources win: `{ faceId: 'X' }` replaces 'HAPPY' and keeps 'ORANGY'. A key passed
    // explicitly as undefined also wipes out its default.
    Object.assign(this, { faceId: 'HAPPY', backdropId: 'ORANGY' }, fields);
  }

  /**
   * As arrow functions the getters keep their `this` when passed on alone, and they see a field's
   * value at the time of the call.
   */
  getHeaderText = () => this.headerText;
  getText = () => this.text;
  getButton1Text = () => this.button1Text;
  getButton1OnPress = () => this.button1OnPress;
  getButton1Type = () => this.button1Type;
  getButton2Text = () => this.button2Text;
  getButton2OnPress = () => this.button2OnPress;
  getButton2Type = () => this.button2Type;
  getBackgroundOnPress = () => this.backgroundOnPress;
  getFaceId = () => this.faceId;
  getBackdropId = () => this.backdropId;
  getTextAlign = () => this.textAlign;
  getBoxId = () => this.boxId;
  getIfClosableOnClickOutside = () => this.closableOnClickOutside;
  getInputFieldObj = () => this.inputFieldObj;
}
