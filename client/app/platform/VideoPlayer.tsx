/*
 * Plays a video through expo-video, muted and mixed with other apps' sound. The outer component
 * handles failures: an error calls tryLater, and a changed count mounts the inner one again with a
 * new player. The inner one passes the player's events to the callbacks, while an effect turns
 * rate and isPaused into play or pause.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { listenAppState } from './listenAppState';
import { Picture } from './Picture';
import { useTries } from './useTries';
import type { VideoPlayerProps, VideoPlayerView } from './VideoPlayer.types';

/** Android's player refuses a rate of 0; what is next to nothing holds the picture just as well. */
const SLOWEST_RATE = 0.01;

export function VideoPlayer(props: VideoPlayerProps) {
  const [tries, tryLater] = useTries(props.source);
  const handleError = (error: unknown) => {
    tryLater();
    props.onError?.(error);
  };
  return <Player key={tries} {...props} onError={handleError} />;
}
VideoPlayer satisfies VideoPlayerView;

function Player({
  source,
  width,
  height,
  rate = 0,
  isPaused,
  repeat,
  poster,
  hasControls,
  onHandle,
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

  // Android's player tells the time also while it stands.
  useEventListener(player, 'timeUpdate', (progress) => player.playing && onProgress?.(progress));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  // The player keeps its playbackRate while it is paused, so a standstill has to be reported as 0
  // explicitly.
  useEventListener(player, 'playingChange', ({ isPlaying }) => onRateChange?.(isPlaying ? player.playbackRate : 0));
  useEventListener(player, 'statusChange', ({ status, error }) => status === 'error' && onError?.(error));

  // Runs again for a new player only, not whenever the caller passes another onHandle function.
  useEffect(() => onHandle?.(player), [player]);

  useEffect(() => {
    // A rate of 0.005 counts as standing: the player is paused and keeps its earlier rate. A rate
    // of 0.5 is set first and then played.
    const isRunning = rate >= SLOWEST_RATE;
    if (isRunning) player.playbackRate = rate;
    if (!isRunning || isPaused) {
      player.pause();
      return;
    }
    player.play();
    // The system pauses what plays when the learner leaves, and leaves it so. By its own buttons the learner may have, too.
    if (hasControls) return;
    // It lives only while the video should run: the cleanup removes it when rate or isPaused
    // changes. Otherwise a return to the app would start a video that was paused meanwhile.
    const listener = listenAppState((now) => now === 'active' && player.play());
    return () => listener.remove();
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
      {!!poster && !hasPicture && <Picture source={poster} style={StyleSheet.absoluteFill} />}
    </View>
  );
}
