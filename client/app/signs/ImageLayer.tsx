/*
 * Draws the still picture of a sign and swaps it for an empty view of the same size when the video
 * is to be seen instead. The choice is made anew in render, from the playback state and the
 * platform. Redraws come from the started event and from two waits after mounting: a short one
 * that makes the still due in an autoplaying browser, and one of three seconds for a video that
 * has not come up. After either wait nothing is redrawn if the component is gone.
 */
import { View } from 'react-native';
import { report } from '@/core/report';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { sleep } from '@/core/sleep';
import { isAndroid, isWebBuild } from '@/platform/os';
import { Picture } from '@/platform/Picture';
import type { SignLayerProps } from './BoxProps';
import { getAssetSource } from './getAssetSource';
import { getSignAssetSummary } from './getSignAssetSummary';
import { InsetFrame } from './InsetFrame';
import { signEvents } from './signEvents';
import { getSignMediaFrame } from './signMediaSize';

interface ImageLayerProps extends SignLayerProps {
  /** Covers the video until it runs. */
  toTheFrontOfVideo?: boolean;
}

const SHOULD_PLAY_BY_NOW_MS = 3000;
/** A browser has most videos running by then. A still of the sign's middle that flashes up before would irritate. */
const STILL_IS_DUE_MS = 250;

/** The still of a sign, behind its video or, on phones, in front of it too. */
export class ImageLayer extends SubComponent<ImageLayerProps> {
  override subTo: Events = signEvents(this.props.videoId).started;
  /**
   * Written by render and read after the long wait, which has nothing left to do once the empty
   * layer is up. Units with a video source of their own leave it false, though render gives them
   * an empty view too.
   */
  emptyLayerShownOnLastRender = false;
  isStillDue = !isWebBuild || !this.props.signState.getIfAutoplayIsOn();

  override async extraComponentDidMount() {
    const { signState, videoId, toTheFrontOfVideo } = this.props;
    if (!this.isStillDue) {
      await sleep(STILL_IS_DUE_MS);
      this.isStillDue = true;
      if (this.unmounted) return;
      this.forceUpdate();
    }
    // Only browsers and the Android still in front of the video go on to the long wait.
    if (!isWebBuild && !(isAndroid && toTheFrontOfVideo)) return;
    await sleep(SHOULD_PLAY_BY_NOW_MS);
    if (this.unmounted || this.emptyLayerShownOnLastRender) return;
    if (isAndroid && !signState.getIfPlaying() && !signState.getIfPaused()) {
      report(`Video never started on Android ${videoId}`, getSignAssetSummary(signState));
    }
    this.forceUpdate();
  }

  override render() {
    const { width, height, languageUnit, videoId } = this.props;
    this.emptyLayerShownOnLastRender = !languageUnit.getVideoSource() && this.getIfToShowEmptyLayer();
    if (languageUnit.getVideoSource() || this.emptyLayerShownOnLastRender) return <View style={{ width, height }} />;
    return (
      <InsetFrame box={this.props}>
        <Picture
          source={getAssetSource('SIGN-JPG-IMAGE', videoId).source}
          style={{ ...getSignMediaFrame(height, width, languageUnit), position: 'absolute' }}
        />
      </InsetFrame>
    );
  }

  getIfToShowEmptyLayer(): boolean {
    const { signState, toTheFrontOfVideo, playOnce } = this.props;
    if (isWebBuild) return signState.getIfPlaying() || !this.isStillDue;
    // On phones the still behind the video never gives way, since the video covers it.
    if (!toTheFrontOfVideo) return false;
    // The last picture of the video stays.
    if (playOnce && signState.getIfHasPlayed() && signState.getIfPaused()) return true;
    if (signState.getIfPlaying()) return true;
    // Reached only while nothing plays. The still comes back if the present player has not played
    // yet, or if a press started the sign and it is paused now.
    return signState.getIfHasPlayed() && (!signState.getIfHasClickedToPlay() || !signState.getIfPaused());
  }
}
