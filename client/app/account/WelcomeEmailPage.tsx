/*
 * Asks for the e-mail address in the onboarding, with the form that the name page uses too.
 */
import { gState } from '@/core/gState';
import { backIconPageSettings } from '@/navigation/backIconPageSettings';
import { Page } from '@/navigation/Page';
import { createEmailField } from './authFields';
import { WelcomeForm } from './WelcomeForm';

export default class WelcomeEmailPage extends Page {
  constructor(props: object) {
    super(props, 'WelcomeEmailPage', backIconPageSettings, 'Keyboard toggle');
    // Tells the two pages apart: the form draws whatever is in this list.
    gState.activeInputFields = [createEmailField()];
  }

  override render() {
    return <WelcomeForm />;
  }
}
