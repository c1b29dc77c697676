import { Page } from '@/navigation/Page';
import { loadPage } from '@/navigation/PageLoader';
import { PageSettings } from '@/navigation/PageSettings';
import { createContinueButton, onLeaveForNewPage } from './authFields';
import { PageWithInputFields } from './PageWithInputFields';

const pageSettings = new PageSettings({
  topBar: { showBackIcon: true },
  button1: createContinueButton(),
  onLeaveForNewPage,
  postMountFunction: () => void loadPage('AuthCodePage').catch(() => {}),
});

export default class LogInPage extends Page {
  constructor(props: object) {
    super(props, 'LogInPage', pageSettings);
  }

  override render() {
    return <PageWithInputFields page="LogInPage" />;
  }
}
