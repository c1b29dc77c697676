import { gState } from '@/core/gState';
import { createEmailField } from '../authFields';
import { getInputFieldValue } from '../getInputFieldValue';
import { isEmailAddress } from '../isEmailAddress';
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
