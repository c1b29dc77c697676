import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import { type Events, SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { isOverlayOpen } from '@/navigation/overlays';
import { outOfReach } from '@/view/outOfReach';

interface Props {
  view: Ref<View>;
  /** Until the code of popups is there, they show nothing, and the learner goes on. */
  canBeCovered: boolean;
  children: ReactNode;
}

/** The page with its bars, as it lies under a popup or the sheet. */
export class PageArea extends SubComponent<Props> {
  override subTo: Events = ['Popup box was added or removed', 'dropupBox'];

  override render() {
    const isUnderPopup = this.props.canBeCovered && isOverlayOpen();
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
