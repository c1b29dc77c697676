import { settings } from '@/core/settings';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { Div } from '@/view/Div';

const pageSettings = new PageSettings({});

/** For scripts: when the app was built. */
export default class CodeDatePage extends Page {
  constructor(props: object) {
    super(props, 'CodeDatePage', pageSettings);
  }

  override render() {
    return (
      <Div makeScreenSize putContentCenter>
        <Div text={settings.codeDateObj.toUTCString()} />
      </Div>
    );
  }
}
