/*
 * Holds the rules and the look of each kind of form field in one table, keyed by id.
 * `InputFieldObj` looks up its entry whenever it needs one, passes its text to `isValid` and
 * `getMessage`, and translates the id that comes back. The two checks are independent: a text can
 * be invalid without there being words for it.
 */
import type { KeyboardTypeOptions, TextInputProps } from 'react-native';
import type { TextId } from '@/texts/TextId';
import { isEmailAddress } from './isEmailAddress';

/**
 * A new id doesn't compile until `fieldKinds` has an entry for it. `InputFieldObj` also compares
 * with some of these ids directly, so renaming one touches both.
 */
export type FieldId = 'email' | 'name' | 'auth-code' | 'search' | 'collection-title' | 'add-lu-search' | 'dev-search';

export interface FieldKind {
  /**
   * Without it the return key never counts the field as wrong, but calling the field's own
   * `isValid()` throws.
   */
  isValid?: (value: string) => boolean;
  /**
   * Changes the stored text itself, whatever the keyboard does; 'dev-search' has this on and the
   * keyboard's capitals off.
   */
  capitalizesFirst?: boolean;
  keyboardType: KeyboardTypeOptions;
  keyboardCapitalizes?: false;
  /** What phone and browser may fill in. */
  autoComplete?: TextInputProps['autoComplete'];
  placeholder: TextId;
  label?: TextId;
  /** The return key does what the page's button does. */
  submits?: boolean;
  /** What is wrong with a text while it is being typed. */
  getMessage?: (text: string) => TextId | null;
}

/** What the kind of a form field decides. Texts are ids. */
export const fieldKinds: Record<FieldId, FieldKind> = {
  email: {
    isValid: isEmailAddress,
    keyboardType: 'email-address',
    keyboardCapitalizes: false,
    autoComplete: 'email',
    placeholder: 'What is your e-mail address?',
    label: 'E-mail',
    submits: true,
    getMessage(text) {
      // Has to come first: an empty text is no address either and would get the other message.
      if (!text) return 'You need to add your e-mail address';
      return isEmailAddress(text) ? null : 'The e-mail address is not valid';
    },
  },
  name: {
    // Blanks around the name don't count, so ' A ' has length 1 and is too short.
    isValid: (value) => value.trim().length >= 2,
    capitalizesFirst: true,
    keyboardType: 'name-phone-pad',
    autoComplete: 'given-name',
    placeholder: 'What is your first name?',
    label: 'Name',
    submits: true,
    // A name that is too short gets no message: 'A' is invalid, but nothing appears below the
    // field.
    getMessage: (text) => (isEmailAddress(text) ? 'Fill in your first name, not your email' : null),
  },
  'auth-code': {
    // Looks at the length alone; that typed codes hold digits only is seen to by `onChangeText`,
    // which doesn't store others.
    isValid: (value) => value.length === 4,
    keyboardType: 'number-pad',
    autoComplete: 'one-time-code',
    placeholder: 'Please enter your 4 digit code',
    label: 'Code [AuthCodePage]',
    submits: true,
    // Gets the typed text even if it was not stored. '12a45' is told about the letter, not the
    // length, and an unfinished '12' gives null.
    getMessage(text) {
      if (/\D/.test(text)) return 'The correct code contains numbers only';
      return text.length > 4 ? 'The correct code is only 4 digits long' : null;
    },
  },
  search: {
    capitalizesFirst: true,
    keyboardType: 'default',
    placeholder: 'Search for signs or collections',
    label: 'Search',
  },
  'collection-title': {
    capitalizesFirst: true,
    keyboardType: 'default',
    placeholder: 'Enter a title',
    label: 'Collection title',
    submits: true,
  },
  'add-lu-search': {
    capitalizesFirst: true,
    keyboardType: 'default',
    placeholder: 'Search for signs to add',
  },
  'dev-search': {
    capitalizesFirst: true,
    keyboardType: 'default',
    keyboardCapitalizes: false,
    placeholder: 'Search for stuff',
  },
};
