/*
 * Asks for the e-mail address. The constructor replaces gState.activeInputFields, as JoyForm takes
 * no field as a prop, and the form's button stays inactive until isEmailAddress accepts what was
 * typed.
 */
import { gState } from '@/core/gState';
import { getInputFieldValue } from '@/fields/getInputFieldValue';
import { isEmailAddress } from '@/fields/isEmailAddress';
import { createEmailField } from '../authFields';
import { JoyForm } from './JoyForm';
import { JoyPage } from './JoyPage';

export default class JoyEmailPage extends JoyPage {
  constructor(props: object) {
    super(props, 'JoyEmailPage', 'Keyboard toggle');
    gState.activeInputFields = [createEmailField()];
  }

  override render() {
    return <JoyForm isFilledIn={() => isEmailAddress(getInputFieldValue('email'))} />;
  }
}
