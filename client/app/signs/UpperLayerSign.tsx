/*
 * Draws a transparent or tinted layer of the sign's size, with a play mark in the middle, a repeat
 * icon near the upper right corner, or neither. Each render asks signState afresh which of them
 * applies, and the layer's own part is to name the events of its video that it subscribes to.
 */
import { cw } from '@/core/cw';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { Div } from '@/view/Div';
import type { SignLayerProps } from './BoxProps';
import { getBubbleCornerRadius, getBubbleTailCornerRadius } from './getBubbleCornerRadius';
import { signEvents } from './signEvents';

/** What lies over a sign that waits for a press or a touch, and over a line of a conversation that was signed already. */
export class UpperLayerSign extends SubComponent<SignLayerProps> {
  /**
   * Worked out once per instance, from the video id that it is created with.
   */
  override subTo: Events = getEvents(this.props.videoId);

  override render() {
    const { width, height, isUsedInConversation, isSaidByOtherPerson, isSaidByUser, signState } = this.props;
    const waitsForPress = !isUsedInConversation && !signState.getIfAutoplayIsOn();
    // Waiting for a touch shows the mark anywhere, even in a conversation. The other way needs a
    // sign outside one, with autoplay off, that is paused and was not clicked to play.
    const waits =
      signState.isWaitingForTouch || (waitsForPress && !signState.getIfHasClickedToPlay() && signState.getIfPaused());
    // A line that is paused and has not played counts as well, not just one that paused after its
    // end.
    const isFinishedLine =
      isUsedInConversation &&
      (signState.getIfPausedAfterFinish() || (signState.getIfPaused() && !signState.getIfHasPlayed()));
    // Tint and icon depend on the speaker, and without this check a line of neither would get the
    // user's colours.
    if (isFinishedLine && !isSaidByOtherPerson && !isSaidByUser) throw new Error('91b32a06f2');
    // Taken from cw() and not from the box, so the icon keeps its size on small signs while its
    // margins shrink. With cw() at 400 it is 26 high and about 23.6 wide.
    const iconHeight = 0.065 * cw();
    return (
      <Div
        widthNum={width}
        heightNum={height}
        borderRadiusNum={getBubbleCornerRadius()}
        borderRadiusBottomLeftNum={isSaidByOtherPerson ? getBubbleTailCornerRadius() : undefined}
        borderRadiusBottomRightNum={isSaidByUser ? getBubbleTailCornerRadius() : undefined}
        backgroundColor={
          isFinishedLine ? (isSaidByOtherPerson ? 'rgba(255, 149, 0, 0.085)' : 'rgba(0, 238, 255, 0.075)') : undefined
        }
        {...(waits && { putContentCenter: true })}
      >
        {waits && (
          // On light clothes the mark alone would hardly show.
          <Div sizeNum={0.36 * width} makeRound backgroundColor="rgba(1, 30, 43, 0.45)" putContentCenter>
            <Div text="▶" fontSizeNum={width / 4} color="rgba(255, 255, 255, 0.5)" />
          </Div>
        )}
        {isFinishedLine && (
          <Div
            sourceId={isSaidByOtherPerson ? 'Sign_RepeatSignIconOrange' : 'Sign_RepeatSignIconTurquoise'}
            marginTopNum={0.065 * height}
            marginLeftNum={0.86 * width}
            heightNum={iconHeight}
            widthNum={(78 / 86) * iconHeight}
          />
        )}
      </Div>
    );
  }
}

function getEvents(videoId: string): Events {
  const { finished, restarted, started, pressedToPlay } = signEvents(videoId);
  return [finished, restarted, started, pressedToPlay];
}
