import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { PlayerHandle, VideoPlayerProps, VideoPlayerView } from './VideoPlayer.types';
import { whenLineMayBeBetter } from './whenLineMayBeBetter';

/** Chromium throws at rates between this one and 0. */
const SLOWEST_RATE = 0.0625;

export function VideoPlayer(props: VideoPlayerProps) {
  const { width, height, rate, isPaused, poster } = props;
  const address = getAddress(props.source);
  const holder = useRef<View>(null);
  const video = useRef<HTMLVideoElement>(null);
  const latest = useRef(props);
  latest.current = props;

  useLayoutEffect(() => {
    const element = poster === undefined ? takeElement(address) : document.createElement('video');
    video.current = element;
    let failures = 0;
    let stopWaiting = () => {};
    /** Whoever drives the player takes it for a new one, and starts it if it should run. */
    const renew = () => {
      const { onHandle, isPaused } = latest.current;
      if (onHandle) onHandle(getHandle(element));
      else if (!isPaused)
        getHandle(element)
          .play()
          ?.catch(() => {});
    };
    listen(
      element,
      () => latest.current,
      () => {
        stopWaiting();
        stopWaiting = whenLineMayBeBetter(renew, ++failures);
      },
    );
    Object.assign(element, {
      // Whoever can't see it needs the name of the sign's button instead.
      ariaHidden: `${!props.hasControls}`,
      muted: true,
      playsInline: true,
      disablePictureInPicture: true,
      loop: !!props.repeat,
      controls: !!props.hasControls,
      poster: poster === undefined ? '' : getAddress(poster),
    });
    Object.assign(element.style, { width: '100%', height: '100%', objectFit: 'contain', display: 'block' });
    if (!element.hasAttribute('src')) element.setAttribute('src', address);
    (holder.current as unknown as Element).append(element);
    props.onHandle?.(getHandle(element));
    return () => {
      stopWaiting();
      leaveElement(element);
    };
  }, [address]);

  useLayoutEffect(() => {
    if (rate === undefined) return;
    const element = video.current!;
    setRate(element, rate);
    if (isPaused) element.pause();
    // A failure arrives as an error event too.
    else element.play().catch(() => {});
  }, [address, rate, isPaused]);

  return <View ref={holder} style={{ width, height }} />;
}
VideoPlayer satisfies VideoPlayerView;

function listen(element: HTMLVideoElement, getProps: () => VideoPlayerProps, handleFailure = () => {}): void {
  element.ontimeupdate = () => getProps().onProgress?.({ currentTime: element.currentTime });
  element.onended = () => getProps().onEnd?.();
  element.onerror = () => {
    getProps().onError?.(element.error);
    handleFailure();
  };
  element.onpause = () => getProps().onRateChange?.(0);
  element.onplay = () => getProps().onRateChange?.(element.playbackRate);
}

/** The players whose view went away just now. */
const free = new Set<HTMLVideoElement>();

/** A view that takes the place of another of the same video goes on with its player, so that nothing blinks. */
function takeElement(address: string): HTMLVideoElement {
  const known = [...free].find((element) => element.getAttribute('src') === address && !element.error);
  if (!known) return document.createElement('video');
  free.delete(known);
  known.currentTime = 0;
  return known;
}

function leaveElement(element: HTMLVideoElement): void {
  listen(element, () => ({}) as VideoPlayerProps);
  free.add(element);
  setTimeout(() => {
    if (!free.delete(element)) return;
    // Otherwise the browser keeps the decoder until it tidies its memory.
    element.removeAttribute('src');
    element.load();
  });
}

const setRate = (element: HTMLVideoElement, rate: number) => {
  element.playbackRate = rate < SLOWEST_RATE ? 0 : rate;
};

const getHandle = (element: HTMLVideoElement): PlayerHandle => ({
  get playbackRate() {
    return element.playbackRate;
  },
  set playbackRate(rate) {
    setRate(element, rate);
  },
  play() {
    if (element.error) {
      const { playbackRate } = element;
      // Sets the rate back as well.
      element.load();
      element.playbackRate = playbackRate;
    }
    return element.play();
  },
});

/** Packaged media are addresses as well here. */
const getAddress = (source: NonNullable<VideoPlayerProps['source' | 'poster']>) =>
  typeof source === 'object' ? source.uri : String(source);
