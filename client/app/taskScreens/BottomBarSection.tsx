import { View } from 'react-native';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { BottomBar } from './BottomBar';
import { bottomBarSectionHeight } from './bottomBarHeight';

/** The bar at the foot of a lesson. The verdict on an answer takes its place. */
export class BottomBarSection extends SubComponent {
  override subTo: Events = [
    'Verdict is there',
    'Changed task/instruction/info-screen',
    'Moved on from answered task in conversation',
  ];

  override render() {
    if (gState.activeTask?.answerHasBeenSubmitted()) return null;
    return (
      <View style={{ flexGrow: 1, justifyContent: 'flex-end', maxHeight: bottomBarSectionHeight() }}>
        <BottomBar />
      </View>
    );
  }
}
