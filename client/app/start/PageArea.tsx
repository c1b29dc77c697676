import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import { type Events, SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { isOverlayOpen } from '@/navigation/overlays';
import { outOfReach } from '@/view/outOfReach';

/** The page with its bars, as it lies under a popup or the sheet. */
export class PageArea extends SubComponent<{ view: Ref<View>; children: ReactNode }> {
  override subTo: Events = ['Popup box was added or removed', 'dropupBox'];

  override render() {
    return (
      <View
        ref={this.props.view}
        role="main"
        {...outOfReach(isOverlayOpen() || !!gState.dropupContent)}
        style={{ height: androidContentHeight(), width: screenWidth() }}
      >
        {this.props.children}
      </View>
    );
  }
}
