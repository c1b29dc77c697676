/*
 * Plays the film of a whole conversation in the space for learn content, with the player's own
 * controls. The speed button and those controls both act on the playback: the first through gState
 * and a redraw, the second through onRateChange.
 */
import { View } from 'react-native';
import { abParams } from '@/core/abParams';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { settings } from '@/core/settings';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { getAvailableLearnContentHeight } from '@/taskScreens/getAvailableLearnContentHeight';
import { LoadingScreenOld } from './LoadingScreenOld';

/** A whole conversation in one film, before the learner goes through it line by line. */
export class FullConversationVideo extends SubComponent {
  /**
   * Redraws when the speed button is pressed, so that the rate below is read from gState again.
   */
  override subTo: Events = 'Speed-button was pressed';
  /** By the player's own buttons. */
  isPaused = false;

  override render() {
    const availableHeight = getAvailableLearnContentHeight();
    // Wider than the screen on purpose of the layout: centred, an eighth of the screen's width
    // falls outside on each side. On a screen 400 wide the film is 500 wide, and with a ratio of
    // 1.25 it is 400 high.
    const width = 1.25 * screenWidth();
    const height = width / settings.videoRatio;
    return (
      <View
        style={{
          height: availableHeight,
          paddingBottom: 0.1 * availableHeight,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        <View style={{ width, height }}>
          <VideoPlayer
            source={{ uri: gState.activeLesson!.getFullConvoUrl()! }}
            width={width}
            height={height}
            rate={gState.speedButtonIsSelected ? abParams.slowSignSpeed : 1}
            isPaused={this.isPaused}
            hasControls
            onRateChange={(rate) => {
              // A rate of 0 means paused. Setting the field draws nothing by itself; it lets the
              // next redraw, such as one from the speed button, pass on the pause instead of
              // starting the film again.
              this.isPaused = rate === 0;
            }}
          />
          <LoadingScreenOld width={width} height={height} marginTop={-height} />
        </View>
      </View>
    );
  }
}
