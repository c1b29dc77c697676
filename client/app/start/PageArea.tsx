import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import { type Events, SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { isOverlayOpen } from '@/navigation/overlays';
import { outOfReach } from '@/view/outOfReach';
import { canShowPopups } from './PopupLayer';

interface Props {
  view: Ref<View>;
  children: ReactNode;
}

/** The page with its bars, as it lies under a popup or the sheet. */
export class PageArea extends SubComponent<Props> {
  override subTo: Events = ['Popup box was added or removed', 'dropupBox'];

  override render() {
    const isUnderPopup = canShowPopups() && isOverlayOpen();
    return (
      <View
        ref={this.props.view}
        role="main"
        {...outOfReach(isUnderPopup || !!gState.dropupContent)}
        style={{ height: androidContentHeight(), width: screenWidth() }}
      >
        {this.props.children}
      </View>
    );
  }
}
