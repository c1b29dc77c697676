/*
 * Lays a grey veil with a replay arrow over a sign while its state is paused or finished, and
 * draws nothing otherwise. Three events of the video make it read that state again; it keeps none
 * of its own.
 */
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { Div } from '@/view/Div';
import type { SignLayerProps } from './BoxProps';
import { signEvents } from './signEvents';

/** Says that a sign which played once can be seen again. */
export class PlayIconLayer extends SubComponent<SignLayerProps> {
  override subTo: Events = getEvents(this.props.videoId);

  override render() {
    const { signState, width, height } = this.props;
    if (!signState.getIfPaused() && !signState.getIfFinished()) return null;
    return (
      <Div widthNum={width} heightNum={height} backgroundColor="rgba(220, 220, 220, 0.75)" putContentCenter>
        <Div text="⟳" fontSizeFS={100} color="white" />
      </Div>
    );
  }
}

function getEvents(videoId: string): Events {
  const { finished, restarted, pressedToPlay } = signEvents(videoId);
  return [finished, restarted, pressedToPlay];
}
