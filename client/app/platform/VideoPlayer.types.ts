import type { ReactNode } from 'react';

/** A packaged video, or one at an address. */
export type VideoSource = string | number | { uri: string };

/** The player itself, for whoever drives it by hand. */
export interface PlayerHandle {
  playbackRate: number;
  /** Tries anew to load what failed before. In a browser it resolves once the video runs. */
  play(): void | Promise<void>;
}

/** Plays a video without sound and without stopping other apps' sound. */
export interface VideoPlayerProps {
  source: VideoSource;
  width: number;
  height: number;
  /** 0 holds the picture. Without a rate the player waits for its handle to be told. */
  rate?: number;
  /** Holds it as its own pause button does. */
  isPaused?: boolean;
  repeat?: boolean;
  /** What shows until the first picture of the video is there. */
  poster?: { uri: string } | number;
  /** The player's own buttons. */
  hasControls?: boolean;
  onHandle?: (handle: PlayerHandle) => void;
  /** In seconds, several times a second. */
  onProgress?: (progress: { currentTime: number }) => void;
  onEnd?: () => void;
  onError?: (error: unknown) => void;
  /** Some browsers let nothing play by itself. Such a player starts at the learner's next touch, wherever that is. */
  onWaitForTouch?: (isWaiting: boolean) => void;
  /** 0 while it is paused. */
  onRateChange?: (rate: number) => void;
}

export type VideoPlayerView = (props: VideoPlayerProps) => ReactNode;
