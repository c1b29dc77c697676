/*
 * Tells the user that something failed and offers a way back. The page is drawn by
 * `StandarizedPage` from fixed settings.
 */
import { getPreviousPage } from '@/analytics/getPreviousPage';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goPreviousPage } from '@/navigation/goPreviousPage';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { StandarizedPage } from '@/navigation/StandarizedPage';
import { clearLoadingIconQuietly } from './loadingIcon';

/** Passes over the page that led here: it would do so again. */
const goBack = () => goPreviousPage(getPreviousPage() ?? []);

/**
 * The exit icon and the button share `goBack`, so both ways out skip the same page. The previous
 * page is looked up at the press and not when these settings are made.
 */
const pageSettings = new PageSettings({
  topBar: { showExitIcon: true, onPressExitIcon: goBack },
  headerTextId: 'Oops! Something went wrong.',
  subHeaderTextId: 'We have been notified, and will try to fix this bug.',
  mainIllustrationId: 'Illustration_Dog_Sad',
  mainIllustrationSF: 0.55,
  button1: new ButtonSettings({ textId: 'Continue', onPress: goBack }),
});

export default class SomethingWentWrongPage extends Page {
  constructor(props: object) {
    super(props, 'SomethingWentWrongPage', pageSettings);
    // Done while the page is being built, so that a loading icon left from the failed action
    // doesn't stay up.
    clearLoadingIconQuietly();
  }

  override render() {
    return <StandarizedPage />;
  }
}
