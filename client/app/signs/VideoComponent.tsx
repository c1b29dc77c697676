import { Component } from 'react';
import { View } from 'react-native';
import { subscribe, unsubscribe } from '@/core/notify';
import { report } from '@/core/report';
import { isWebBuild } from '@/platform/os';
import { VideoPlayer } from '@/platform/VideoPlayer';
import type { SignLayerProps } from './BoxProps';
import { getAssetSource } from './getAssetSource';
import type { SignState } from './SignState';
import { getSignMediaFrame } from './signMediaSize';

/** The player of a sign. It draws what the sign's state says at that moment, and redraws when the state asks for it. */
export class VideoComponent extends Component<SignLayerProps, { hasFailed?: boolean }> {
  override state: { hasFailed?: boolean } = {};
  static getDerivedStateFromError = () => ({ hasFailed: true });

  private handleSpeedChange = () => this.props.signState.speedWasChanged();

  override componentDidMount() {
    const { signState } = this.props;
    signState.notifyOfMount();
    signState.setForceUpdateFunction(() => this.forceUpdate());
    subscribe('Speed-button was pressed', this.handleSpeedChange);
  }

  override componentWillUnmount() {
    unsubscribe('Speed-button was pressed', this.handleSpeedChange);
    this.props.signState.notifyOfUnmount();
  }

  override componentDidCatch(error: unknown) {
    report('VideoLayer.native, componentDidCatch()', error);
  }

  override render() {
    // The still remains.
    if (this.state.hasFailed) return null;
    const { signState, videoId, width, height, languageUnit } = this.props;
    const frame = getSignMediaFrame(height, width, languageUnit);
    return (
      <View style={{ ...frame, position: 'absolute' }}>
        <VideoPlayer
          // A sign that starts again does so on a new player, except in the browser, where the old one is faster.
          key={isWebBuild ? 0 : signState.getNumberOfReplays()}
          source={signState.getVideoSource()}
          width={frame.width}
          height={frame.height}
          rate={isWebBuild ? undefined : signState.getVideoSpeed()}
          repeat={!isWebBuild && !signState.getIfPlaysOnce()}
          poster={getIfWithPoster(signState) ? getAssetSource('SIGN-JPG-IMAGE', videoId).source : undefined}
          onHandle={(handle) => signState.setVideoRef(handle)}
          onProgress={isWebBuild ? undefined : (progress) => signState.onProgress(progress)}
          onEnd={() => signState.onEnded()}
          onWaitForTouch={(isWaiting) => signState.onWaitForTouch(isWaiting)}
          onError={isWebBuild ? undefined : (error) => signState.onNativeError(error)}
        />
      </View>
    );
  }
}

/** In the browser a sign that starts at once needs none: its first picture is there as soon as the still. */
const getIfWithPoster = (signState: SignState) => !isWebBuild || !signState.getIfAutoplayIsOn();
