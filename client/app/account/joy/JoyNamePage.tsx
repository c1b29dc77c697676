/*
 * Asks for the learner's name. The field goes into gState.activeInputFields in the constructor,
 * before the first render, and a value that isn't empty is enough to continue.
 */
import { gState } from '@/core/gState';
import { getInputFieldValue } from '@/fields/getInputFieldValue';
import { createNameField } from '../authFields';
import { JoyForm } from './JoyForm';
import { JoyPage } from './JoyPage';

export default class JoyNamePage extends JoyPage {
  constructor(props: object) {
    super(props, 'JoyNamePage', 'Keyboard toggle');
    gState.activeInputFields = [createNameField()];
  }

  override render() {
    return <JoyForm isFilledIn={() => !!getInputFieldValue('name')} />;
  }
}
