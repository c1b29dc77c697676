import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { VideoPlayerProps, VideoPlayerView } from './VideoPlayer.types';

/** Android's player refuses a rate of 0; what is next to nothing holds the picture just as well. */
const SLOWEST_RATE = 0.01;

export function VideoPlayer({
  source,
  width,
  height,
  rate = 0,
  isPaused,
  repeat,
  poster,
  hasControls,
  onHandle,
  onLoad,
  onProgress,
  onEnd,
  onError,
  onRateChange,
}: VideoPlayerProps) {
  const [hasPicture, setHasPicture] = useState(false);
  const player = useVideoPlayer(source, (fresh) => {
    fresh.muted = true;
    fresh.audioMixingMode = 'mixWithOthers';
    fresh.timeUpdateEventInterval = 0.1;
    fresh.loop = !!repeat;
  });

  useEventListener(player, 'sourceLoad', () => onLoad?.());
  useEventListener(player, 'timeUpdate', (progress) => onProgress?.(progress));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'playingChange', ({ isPlaying }) => onRateChange?.(isPlaying ? player.playbackRate : 0));
  useEventListener(player, 'statusChange', ({ status, error }) => status === 'error' && onError?.(error));

  useEffect(() => {
    onHandle?.(player);
    // A file on the device may be there before anyone listens.
    if (player.status === 'readyToPlay') onLoad?.();
  }, [player]);

  useEffect(() => {
    const isRunning = rate >= SLOWEST_RATE;
    if (isRunning) player.playbackRate = rate;
    if (isRunning && !isPaused) player.play();
    else player.pause();
  }, [player, rate, isPaused]);

  return (
    <View style={{ width, height }}>
      <VideoView
        player={player}
        style={{ width, height }}
        contentFit="contain"
        nativeControls={!!hasControls}
        surfaceType="textureView"
        useExoShutter={false}
        onFirstFrameRender={() => setHasPicture(true)}
      />
      {!!poster && !hasPicture && <Image source={poster} resizeMode="contain" style={StyleSheet.absoluteFill} />}
    </View>
  );
}
VideoPlayer satisfies VideoPlayerView;
