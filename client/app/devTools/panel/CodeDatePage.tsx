/*
 * Shows the build time as UTC text in the middle of a page, so that it reads the same whatever
 * time zone the device is in.
 */
import { settings } from '@/core/settings';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { Page } from '@/navigation/Page';
import { Div } from '@/view/Div';

/** For scripts: when the app was built. */
export default class CodeDatePage extends Page {
  constructor(props: object) {
    super(props, 'CodeDatePage', emptyPageSettings);
  }

  override render() {
    return (
      <Div makeScreenSize putContentCenter>
        <Div text={settings.codeDateObj.toUTCString()} />
      </Div>
    );
  }
}
