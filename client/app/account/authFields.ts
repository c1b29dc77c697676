import { gState } from '@/core/gState';
import { allActiveInputFieldsAreValid } from '@/fields/getActiveInputField';
import { InputFieldObj } from '@/fields/InputFieldObj';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { tryAuthFieldsSubmit } from './tryAuthFieldsSubmit';

// What the pages that ask for an address or a name are made of.

const options = { initiallySelected: true, forceSelect: true, onSubmit: tryAuthFieldsSubmit };

export const createNameField = () => new InputFieldObj({ id: 'name', ...options });

/** Holds the address that was given before if it has an account: then it was right. */
export function createEmailField(): InputFieldObj {
  const known = gState.emailGivenInAuthFlow;
  return new InputFieldObj({ id: 'email', ...options, value: known && gState.userSearches.found[known] ? known : '' });
}

const logInPages = new Set(['LogInPage', 'GiveNamePage', 'AuthCodePage']);

/** Who gives up logging in isn't led at another time to where they wanted to get by it. */
export function onLeaveForNewPage(newPage: string): void {
  if (!logInPages.has(newPage)) gState.pageToGoToWhenInited = '';
}

export const createContinueButton = () =>
  new ButtonSettings({
    textId: 'Continue',
    inactive: () => !allActiveInputFieldsAreValid(),
    subTo: 'Form-field-value was updated',
    onPress: tryAuthFieldsSubmit,
  });
