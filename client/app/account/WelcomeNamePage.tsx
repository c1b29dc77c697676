/*
 * Asks for the name in the onboarding, with the same form as the e-mail page.
 */
import { gState } from '@/core/gState';
import { backIconPageSettings } from '@/navigation/backIconPageSettings';
import { Page } from '@/navigation/Page';
import { createNameField } from './authFields';
import { WelcomeForm } from './WelcomeForm';

export default class WelcomeNamePage extends Page {
  constructor(props: object) {
    super(props, 'WelcomeNamePage', backIconPageSettings, 'Keyboard toggle');
    // Replaces the list, so an e-mail field from the page before is not shown again.
    gState.activeInputFields = [createNameField()];
  }

  override render() {
    return <WelcomeForm />;
  }
}
