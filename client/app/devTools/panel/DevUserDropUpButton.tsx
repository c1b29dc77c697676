/*
 * Puts a DEV button at the top of the screen for developers, and on a press loads the panel and
 * shows it in the drop-up. What decides whether it shows lives outside the component, so it relies
 * on its subscriptions to be drawn again.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { isDevUser } from '@/core/isDevUser';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { settings } from '@/core/settings';
import { isWebBuild } from '@/platform/os';
import { Div } from '@/view/Div';

/** The way to the developers' panel, at the top of every screen. Learners load none of what is behind it. */
class DevUserDropUpButton extends SubComponent {
  override subTo: Events = ['Page was changed', 'ALL_FIELDS'];

  /**
   * The panel's code is imported on a press and not at start-up. The drop-up is notified after its
   * content is set, so it finds the panel there.
   */
  open = async () => {
    const { DevUserPanel } = await import('./DevUserPanel');
    gState.dropupContent = <DevUserPanel />;
    notify('dropupBox');
  };

  override render() {
    // These two conditions hide the button in web builds only.
    const isOnTestScreen = isWebBuild && (settings.devHeight || gState.activePage === 'PageListPage');
    if (!isDevUser() || isOnTestScreen) return null;
    return (
      <View style={{ position: 'absolute', top: -androidContentHeight(), left: screenWidth() / 2 - cw(10) }}>
        <Div text="DEV" makeBoldest fontSizeFS={12} heightCW={20} label="DevUserDropUpButton" onPress={this.open} />
      </View>
    );
  }
}
registry.DevUserDropUpButton = DevUserDropUpButton;
