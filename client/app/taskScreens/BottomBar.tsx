/*
 * Lays out the bar in two halves that read gState whenever they draw. Each half has its own list
 * of events, so a change of task concerns the right one and a flow screen the left one. What a
 * button looks like and does is decided by its id in BottomBarButton.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { BottomBarButton } from './BottomBarButton';
import { bottomBarHeight } from './bottomBarHeight';
import { getRowWidth } from './layOutOptionRows';

/** Under a lesson: how the signs are shown on the left, the way on at the right. */
export class BottomBar extends SubComponent {
  override subTo: Events = ['Task-answer was submitted', 'Page was changed'];

  /**
   * The width is the larger of cw(375) and the option rows, but never more than the screen: with
   * 375, rows of 500 and a screen of 390 it is 390.
   */
  override render() {
    return (
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          // On wide screens it stands under the task, not in the corners.
          alignSelf: 'center',
          width: Math.min(screenWidth(), Math.max(cw(375), getRowWidth())),
          height: bottomBarHeight(),
          paddingHorizontal: cw(8),
        }}
      >
        <BottomBarLeftSide />
        <BottomBarRightSide />
      </View>
    );
  }
}

class BottomBarLeftSide extends SubComponent {
  override subTo: Events = 'Removed/added flow-screen';

  override render() {
    // An empty View rather than null: with a single child, space-between would move the right half
    // to the left edge.
    if (gState.activeFlowScreen) return <View />;
    return (
      <View style={{ flexDirection: 'row' }}>
        <BottomBarButton id="Speed" />
        {gState.isInConversationLesson && !gState.activeFullConvoVidUrl && <BottomBarButton id="Caption" />}
      </View>
    );
  }
}

class BottomBarRightSide extends SubComponent {
  override subTo: Events = [
    'Changed task/instruction/info-screen',
    'User picked option in conversation',
    'User submitted task-answer in conversation',
    'Task-answer was submitted',
  ];

  override render() {
    // Comes first, so on this page the two buttons win even if a task is active.
    if (gState.activePage === 'CollectionPage') {
      return (
        <View style={{ flexDirection: 'row' }}>
          <BottomBarButton id="Quiz" />
          <BottomBarButton id="Flashcards" />
        </View>
      );
    }
    // Without an active task this gives "Continue" too.
    const id = gState.activeTask && !gState.activeTask.answerHasBeenSubmitted() ? 'Check' : 'Continue';
    // The key makes a new button when the id changes. BottomBarButton picks its events once, on
    // creation, so a reused one would keep those of the old id.
    return <BottomBarButton key={id} id={id} />;
  }
}
