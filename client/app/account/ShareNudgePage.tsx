/*
 * A thank-you page drawn wholly by `StandarizedPage` from the settings below: one button shares
 * the app again, the other goes on.
 */
import { shareApp } from '@/engine/shareApp';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goFurther } from '@/navigation/goFurther';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { StandarizedPage } from '@/navigation/StandarizedPage';

/**
 * Made once, when the module loads, and used by each instance of the page, so nothing that differs
 * from one visit to the next can go in here.
 */
const pageSettings = new PageSettings({
  topBar: { showExitIcon: true },
  headerTextId: 'Thank you for sharing',
  subHeaderTextId: 'Thank you for sharing the joy of ASL with others!',
  mainIllustrationId: 'Illustration_Dog_Happy1_TL',
  mainIllustrationSF: 0.66,
  button1: new ButtonSettings({ textId: 'Share with more people', textOnly: true, onPress: shareApp }),
  button2: new ButtonSettings({
    textId: 'Continue',
    // The arrow function keeps `goFurther` from running while the settings are being made, and
    // hands it the name of this step.
    onPress: () => goFurther('Continue from ThankYouForSharingPage'),
  }),
});

/** Opened as "ThankYouForSharingPage". */
export default class ShareNudgePage extends Page {
  constructor(props: object) {
    super(props, 'ThankYouForSharingPage', pageSettings);
  }

  override render() {
    return <StandarizedPage />;
  }
}
