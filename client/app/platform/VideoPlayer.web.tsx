import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { LONGEST_SILENCE_MS } from './longestSilence';
import { getOtherAddress } from './otherAddress';
import type { VideoPlayerProps, VideoPlayerView } from './VideoPlayer.types';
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
    const getProps = () => latest.current;
    let failures = 0;
    let stopWaiting = () => {};
    /** Whoever drives the player takes it for a new one, and starts it if it should run. */
    const renew = () => {
      const { onHandle, isPaused } = latest.current;
      const handle = getHandle(element, getProps);
      if (onHandle) onHandle(handle);
      else if (!isPaused) handle.play().catch(() => {});
    };
    listen(element, getProps, () => {
      stopWaiting();
      stopWaiting = whenLineMayBeBetter(renew, ++failures, address);
    });
    const stopWatching = watchLine(element, renew);
    const stopListening = goOnAfterReturn(element, renew);
    Object.assign(element, {
      // Whoever can't see it needs the name of the sign's button instead.
      ariaHidden: `${!props.hasControls}`,
      muted: true,
      playsInline: true,
      disablePictureInPicture: true,
      loop: !!props.repeat,
      controls: !!props.hasControls,
      // Firefox counts every film among what the Tab key reaches.
      tabIndex: props.hasControls ? 0 : -1,
      poster: poster === undefined ? '' : getAddress(poster),
    });
    Object.assign(element.style, { width: '100%', height: '100%', objectFit: 'contain', display: 'block' });
    if (!element.hasAttribute('src')) element.setAttribute('src', address);
    (holder.current as unknown as Element).append(element);
    props.onHandle?.(getHandle(element, getProps));
    return () => {
      stopWaiting();
      stopWatching();
      stopListening();
      leaveElement(element, address);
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

/** Asks again for a film of which nothing more comes: browsers would wait for minutes. */
function watchLine(element: HTMLVideoElement, renew: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stopTimer = () => clearTimeout(timer);
  element.onprogress = stopTimer;
  element.onstalled = () => {
    stopTimer();
    timer = setTimeout(() => {
      const isStanding = element.readyState < element.HAVE_FUTURE_DATA;
      if (!isStanding || element.networkState !== element.NETWORK_LOADING) return;
      load(element, getOtherAddress(element.src));
      renew();
    }, LONGEST_SILENCE_MS);
  };
  return stopTimer;
}

/** Safari keeps a page that was left for another site. Back there, its films stand still, and some say that they play. */
function goOnAfterReturn(element: HTMLVideoElement, renew: () => void): () => void {
  let wasRunning = false;
  const handleLeave = () => {
    wasRunning = !element.paused && !!element.playbackRate;
  };
  const handleReturn = ({ persisted }: PageTransitionEvent) => {
    if (!persisted || !wasRunning) return;
    element.pause();
    renew();
  };
  addEventListener('pagehide', handleLeave);
  addEventListener('pageshow', handleReturn);
  return () => {
    removeEventListener('pagehide', handleLeave);
    removeEventListener('pageshow', handleReturn);
  };
}

const TOUCHES = ['touchend', 'click', 'keydown'];
/** The click that belongs to a touch comes after it, and would hold a sign that is known to run. */
const CLICK_IS_OVER_MS = 400;

/** Starts a film that the browser refused to play by itself. Resolves once it runs. */
function playAtTouch(element: HTMLVideoElement, tell: VideoPlayerProps['onWaitForTouch']): Promise<void> {
  tell?.(true);
  return new Promise((done) => {
    const stopListening = () => {
      for (const touch of TOUCHES) removeEventListener(touch, play, true);
    };
    const play = async () => {
      if (!element.isConnected) return stopListening();
      try {
        await element.play();
      } catch {
        // The next touch may do.
        return;
      }
      stopListening();
      tell?.(false);
      setTimeout(done, CLICK_IS_OVER_MS);
    };
    for (const touch of TOUCHES) addEventListener(touch, play, true);
  });
}

/** The players whose view went away just now, and what they show. */
const free = new Map<HTMLVideoElement, string>();

/** A view that takes the place of another of the same video goes on with its player, so that nothing blinks. */
function takeElement(address: string): HTMLVideoElement {
  const [known] = [...free].find(([element, own]) => own === address && !element.error) ?? [];
  if (!known) return document.createElement('video');
  free.delete(known);
  known.currentTime = 0;
  return known;
}

function leaveElement(element: HTMLVideoElement, address: string): void {
  listen(element, () => ({}) as VideoPlayerProps);
  free.set(element, address);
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

function load(element: HTMLVideoElement, address: string): void {
  const { playbackRate } = element;
  // Sets the rate back as well.
  element.src = address;
  element.playbackRate = playbackRate;
}

const getHandle = (element: HTMLVideoElement, getProps: () => VideoPlayerProps) => ({
  get playbackRate() {
    return element.playbackRate;
  },
  set playbackRate(rate: number) {
    setRate(element, rate);
  },
  play() {
    if (element.error) load(element, element.src);
    return element.play().catch((error: DOMException) => {
      if (error.name !== 'NotAllowedError') throw error;
      return playAtTouch(element, getProps().onWaitForTouch);
    });
  },
});

/** Packaged media are addresses as well here. */
const getAddress = (source: NonNullable<VideoPlayerProps['source' | 'poster']>) =>
  typeof source === 'object' ? source.uri : String(source);
