/*
 * Shows the log-in form with the parts it shares with the name page. Once it is mounted, it begins
 * to load two further pages ahead of need, while the form can already be filled in.
 */
import { Page } from '@/navigation/Page';
import { preloadPage } from '@/navigation/PageLoader';
import { PageSettings } from '@/navigation/PageSettings';
import { createContinueButton, onLeaveForNewPage } from './authFields';
import { PageWithInputFields } from './PageWithInputFields';

const pageSettings = new PageSettings({
  topBar: { showBackIcon: true },
  button1: createContinueButton(),
  onLeaveForNewPage,
  // Whoever loses the line here stays, with what was typed.
  postMountFunction() {
    // Neither call is awaited, so a slow line doesn't hold up the form.
    preloadPage('AuthCodePage');
    preloadPage('GiveNamePage');
  },
});

export default class LogInPage extends Page {
  constructor(props: object) {
    super(props, 'LogInPage', pageSettings);
  }

  override render() {
    return <PageWithInputFields page="LogInPage" />;
  }
}
