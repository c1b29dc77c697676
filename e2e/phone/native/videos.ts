import { isIos, phone } from './phone';

const { SharedObject } = globalThis.expo;

const LENGTH_S = 1.5;
const FIRST_PICTURE_MS = 100;
const players = new Set<VideoPlayer>();

type Events = Record<string, (event?: object) => void>;

/** expo-video: android/…/player/VideoPlayer.kt and ios/VideoPlayer.swift. */
class VideoPlayer extends SharedObject<Events> {
  loop = false;
  playing = false;
  seconds = 0;
  private rate = 1;
  private clock?: ReturnType<typeof setInterval>;
  private hasFailed = false;

  /** Jest gives the films inside the app no address. */
  constructor({ uri }: { uri?: string }) {
    super();
    players.add(this);
    if (!phone.isOnline && uri?.startsWith('http')) setTimeout(() => this.fail());
  }

  /** For good: neither player loads again by itself (VideoPlayer.kt, `onPlayerErrorChanged`; VideoPlayerObserver.swift). */
  private fail() {
    this.hasFailed = true;
    this.setPlaying(false);
    this.emit('statusChange', { status: 'error', error: { message: 'The line is gone' } });
  }

  get playbackRate() {
    return this.rate;
  }
  set playbackRate(rate: number) {
    // ExoPlayer's `PlaybackParameters` takes no other (VideoModule.kt, "playbackRate").
    if (!isIos && rate <= 0) throw new Error('A speed is more than 0');
    this.rate = rate;
    // `ref.rate` also starts an AVPlayer (VideoPlayer.swift, `playbackRate`).
    if (isIos && rate > 0) this.play();
  }

  set timeUpdateEventInterval(seconds: number) {
    clearInterval(this.clock);
    this.clock = setInterval(() => this.tick(seconds), seconds * 1000);
  }

  private tick(seconds: number) {
    const runs = this.playing;
    if (runs) this.seconds += seconds * this.rate;
    // Android's clock goes on while the video stands (IntervalUpdateClock.kt, `scheduleNextUpdate`); an AVPlayer's
    // observer rests (VideoPlayerObserver.swift, `addPeriodicTimeObserver`).
    if (runs || !isIos) this.emit('timeUpdate', { currentTime: this.seconds });
    if (!runs || this.seconds < LENGTH_S) return;
    if (this.loop) this.seconds = 0;
    else this.setPlaying(false);
    this.emit('playToEnd');
  }

  private setPlaying(isPlaying: boolean) {
    if (isPlaying === this.playing) return;
    this.playing = isPlaying;
    this.emit('playingChange', { isPlaying });
  }

  /** Neither player goes back from its end by itself (VideoModule.kt and .swift, "play"). */
  play() {
    if (this.seconds < LENGTH_S && !this.hasFailed) this.setPlaying(true);
  }
  pause() {
    this.setPlaying(false);
  }
  override release() {
    clearInterval(this.clock);
    players.delete(this);
  }
}

export const isAnySignMoving = () => [...players].some(({ playing }) => playing);

/** Nobody plays them on when the app comes back (VideoManager.kt and .swift, `onAppBackgrounded`). */
export const pausePlayers = () => players.forEach((player) => void player.pause());
export const dropPlayers = () => players.forEach((player) => void player.release());

export const ExpoVideo = { VideoPlayer };

/** Tells of its first picture (android/…/player/FirstFrameEventGenerator.kt, ios/VideoView.swift). */
export function VideoView({ onFirstFrameRender, ...props }: { onFirstFrameRender?: (event: object) => void }) {
  // Every start of the app has a React of its own.
  const { createElement, useEffect }: typeof import('react') = require('react');
  useEffect(() => {
    const timer = setTimeout(() => onFirstFrameRender?.({}), FIRST_PICTURE_MS);
    return () => clearTimeout(timer);
  }, []);
  return createElement('VideoView', props);
}
