/*
 * Asks for a profile with a single button and no way to put it off. The shared fields come from
 * letsAuthenticate, spread first so that the button is added to them, and StandarizedPage does the
 * drawing.
 */
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { StandarizedPage } from '@/navigation/StandarizedPage';
import { createProfileButton, letsAuthenticateFields } from './letsAuthenticate';

const pageSettings = new PageSettings({ ...letsAuthenticateFields, button1: createProfileButton() });

/** Stands before lessons that need an account. */
export default class LetsAuthenticatePageNoLaterOption extends Page {
  constructor(props: object) {
    super(props, 'LetsAuthenticatePageNoLaterOption', pageSettings);
  }

  override render() {
    return <StandarizedPage />;
  }
}
