/*
 * Shows the form for the name, built from the same parts as the log-in page: the Continue button
 * and the leaving hook come from authFields, the layout from PageWithInputFields. The page name
 * given there must be this page's own.
 */
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { createContinueButton, onLeaveForNewPage } from './authFields';
import { PageWithInputFields } from './PageWithInputFields';

const pageSettings = new PageSettings({
  topBar: { showBackIcon: true },
  button1: createContinueButton(),
  onLeaveForNewPage,
});

/** Who has no account yet gives a name first. */
export default class GiveNamePage extends Page {
  constructor(props: object) {
    super(props, 'GiveNamePage', pageSettings);
  }

  override render() {
    return <PageWithInputFields page="GiveNamePage" />;
  }
}
