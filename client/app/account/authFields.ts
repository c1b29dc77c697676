import { gState } from '@/core/gState';
import { allActiveInputFieldsAreValid } from '@/fields/getActiveInputField';
import { getInputFieldValue } from '@/fields/getInputFieldValue';
import { InputFieldObj } from '@/fields/InputFieldObj';
import { isEmailAddress } from '@/fields/isEmailAddress';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { logInPages } from '@/navigation/goPreviousPage';
import { searchForUser } from './searchForUser';
import { tryAuthFieldsSubmit } from './tryAuthFieldsSubmit';

// What the pages that ask for an address or a name are made of.

const options = { initiallySelected: true, forceSelect: true, onSubmit: tryAuthFieldsSubmit };

export const createNameField = () => new InputFieldObj({ id: 'name', ...options });

/** Holds the address that was given before if it has an account: then it was right. */
export function createEmailField(): InputFieldObj {
  const known = gState.emailGivenInAuthFlow;
  const value = known && gState.userSearches.found[known] ? known : '';
  return new InputFieldObj({ id: 'email', ...options, value, onValueChange: lookUpAddress });
}

/** As a rule the server has answered by the time the learner goes on. */
function lookUpAddress(): void {
  const email = getInputFieldValue('email');
  if (isEmailAddress(email)) searchForUser(email);
}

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
