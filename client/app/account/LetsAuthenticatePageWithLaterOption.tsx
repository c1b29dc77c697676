/*
 * Asks for a profile but lets the learner go on without one. It uses the same shared fields as the
 * page without that choice, with the postponing button put first and the profile button second.
 */
import { getPreviousPage } from '@/analytics/getPreviousPage';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goFurther } from '@/navigation/goFurther';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { StandarizedPage } from '@/navigation/StandarizedPage';
import { createProfileButton, letsAuthenticateFields } from './letsAuthenticate';

const pageSettings = new PageSettings({
  ...letsAuthenticateFields,
  button1: new ButtonSettings({
    // A function, because the page before is known when the label is needed and not when the
    // module loads. Coming from WelcomePage, it reads 'Try us first'.
    textId: () => (getPreviousPage() === 'WelcomePage' ? 'Try us first' : 'Later'),
    textOnly: true,
    onPress: () => goFurther('Continue from LetsAuthenticatePageWithLaterOption'),
  }),
  button2: createProfileButton(),
});

/** Offers an account now and then; the lesson is there either way. */
export default class LetsAuthenticatePageWithLaterOption extends Page {
  constructor(props: object) {
    super(props, 'LetsAuthenticatePageWithLaterOption', pageSettings);
  }

  override render() {
    return <StandarizedPage />;
  }
}
