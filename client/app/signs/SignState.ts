/*
 * Turns presses, player reports and timers into the playback state of one sign, and tells the
 * layers about changes through events made from its video id. A press changes the flags first and
 * then the player; whether the video really runs comes back later, through progress reports on
 * phones and the promise of play() in the browser. Since these answers can be late, timers and
 * callbacks check the flags again before they act. A hold wins over retries, further rounds and
 * starts still under way in the browser.
 */
import { abParams } from '@/core/abParams';
import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { setStateVarsAndSaveLater } from '@/core/stateVars';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { isPhoneApp, isWebBuild } from '@/platform/os';
import type { PlayerHandle, VideoSource } from '@/platform/VideoPlayer.types';
import { getAssetSource } from './getAssetSource';
import { getFilePath } from './getFilePath';
import { getFileURL } from './getFileURL';
import { getIfAssetIsLoaded } from './getIfAssetIsLoaded';
import { getSignAssetSummary } from './getSignAssetSummary';
import { getSourceVidCategory } from './getSourceVidCategory';
import { gtAstDldStObj } from './gtAstDldStObj';
import { signEvents } from './signEvents';

export interface SignStateParams {
  lu: LanguageUnit;
  videoId: string;
  playOnce?: boolean;
  shouldAutoplay?: boolean;
  /** Wins over `shouldAutoplay` when it is given. */
  dontAutoplay?: boolean;
  videoSpeedMax?: number;
}

/** Signs so fast that learners get a little more time. */
const FAST_SIGNER = 'Thomas';
const FAST_SIGNER_FACTOR = 0.9;

const PAUSE_BETWEEN_ROUNDS_MS = 400;
const MOST_RETRIES = 10;
const NOT_PLAYING_MS = 3000;

/**
 * The playback of one sign video on screen. On phones a player view reads its rate and source from here and reports back;
 * in the browser this drives the player itself.
 */
export class SignState {
  readonly objectType = 'SignState' as const;
  lu: LanguageUnit;
  videoId: string;
  playOnce: boolean;
  /** Of a sign that waits for a press: whether the last press started it. */
  hasClickedToPlay: boolean | null = null;
  shouldAutoplay: boolean;
  numberOfReplays = 0;
  hasNotifiedOfStart = false;
  isUnmounted = false;
  /** In a row without success. */
  numberOfPlaysAttempts = 0;
  /** Held by a press, or waiting for one. */
  isPaused: boolean;
  wasLoadedOnFirstAttempt: boolean;
  videoSpeedMax?: number;
  /** A hold leaves it set. */
  isPlaying = false;
  /** On the present player. */
  hasPlayed = false;
  isFinished = false;
  /** The browser lets nothing play by itself. */
  isWaitingForTouch = false;
  /** The phone's player has given up, only a new one can play. */
  hasFailed = false;
  /** New ones are tried until the line is back: only the first failure is news. */
  hasReportedFailure = false;
  videoRef?: PlayerHandle;
  forceUpdateNativeVideoLayer?: () => void;
  /**
   * Position and clock times of the last reports. onProgress uses the position and the time of the
   * end to recognise a late report.
   */
  lastRegisteredTime?: number;
  msLastOnProgress?: number;
  msLastOnEnded?: number;

  constructor({ lu, videoId, playOnce, shouldAutoplay, dontAutoplay, videoSpeedMax }: SignStateParams) {
    this.lu = lu;
    this.videoId = videoId;
    this.playOnce = !!playOnce;
    // If neither is given the sign plays by itself. A dontAutoplay of false also counts as given
    // and turns autoplay on, even against a shouldAutoplay of false.
    this.shouldAutoplay = typeof dontAutoplay === 'boolean' ? !dontAutoplay : (shouldAutoplay ?? true);
    this.isPaused = !this.shouldAutoplay;
    // Stays false outside the phone app, where the asset isn't looked up.
    this.wasLoadedOnFirstAttempt = isPhoneApp && getIfAssetIsLoaded('SIGN-MP4-VIDEO', videoId);
    this.videoSpeedMax = videoSpeedMax;
  }

  getVideoId(): string {
    return this.videoId;
  }

  getIfUnmounted(): boolean {
    return this.isUnmounted;
  }

  getIfPlaysOnce(): boolean {
    return this.playOnce;
  }

  getIfFinished(): boolean {
    return this.isFinished;
  }

  getIfPausedAfterFinish(): boolean {
    return this.isFinished && this.isPaused;
  }

  getIfPaused(): boolean {
    return this.isPaused;
  }

  getIfPlaying(): boolean {
    return this.isPlaying;
  }

  getIfAutoplayIsOn(): boolean {
    return this.shouldAutoplay;
  }

  getIfHasPlayed(): boolean {
    return this.hasPlayed;
  }

  getNumberOfReplays(): number {
    return this.numberOfReplays;
  }

  getIfHasClickedToPlay(): boolean | null {
    return this.hasClickedToPlay;
  }

  // What the player needs to know

  /** 0 holds the picture. */
  getVideoSpeed(): number {
    // The order sets the priority: a hold, then the turtle, then videoSpeedMax, then the normal
    // speed. A videoSpeedMax of 0 counts as not given.
    if (this.isPaused) return 0;
    const factor = getSourceVidCategory(this.videoId, true)?.includes(FAST_SIGNER) ? FAST_SIGNER_FACTOR : 1;
    if (gState.speedButtonIsSelected) return abParams.slowSignSpeed * factor;
    return this.videoSpeedMax || abParams.normalSignSpeed * factor;
  }

  getVideoSource(): VideoSource {
    if (!this.videoId) throw new Error('fdvjb');
    if (!isWebBuild) return getAssetSource('SIGN-MP4-VIDEO', this.videoId).source;
    // A source that the unit brings along goes before the URL made from the video id.
    return (this.lu.getVideoSource() as VideoSource | undefined) ?? getFileURL('SIGN-MP4-VIDEO', this.videoId);
  }

  getVideoSourceDescription(full?: boolean): string {
    if (!this.videoId) return 'fdvjb';
    const { origin } = getAssetSource('SIGN-MP4-VIDEO', this.videoId);
    return full && origin === 'getFilePath' ? `${origin}-${getFilePath('SIGN-MP4-VIDEO', this.videoId)}` : origin;
  }

  // What the learner does

  signWasPressed(): void {
    if (this.isUnmounted) return;
    // A sign that is still loading has not played, so a press on it asks for a start and not for a
    // hold.
    const isRunning = this.hasPlayed && !this.isPaused && !this.isFinished && !this.hasFailed;
    if (!this.shouldAutoplay) {
      this.hasClickedToPlay = !isRunning;
      this.publish('pressedToPlay');
    }
    if (isRunning) this.tryToPause();
    else this.restart();
  }

  private restart(): void {
    // Must be asked before isFinished is cleared. Going on after a hold is no replay.
    if (this.isFinished || this.hasFailed) this.numberOfReplays += 1;
    this.isFinished = false;
    // Has to be cleared before tryToPlay, which throws in the browser while the sign is paused,
    // and before the speed is read, which would be 0.
    this.isPaused = false;
    this.publish('restarted');
    this.tryToPlay();
  }

  /** The turtle was tapped. */
  speedWasChanged(): void {
    if (!this.isUnmounted) this.applySpeed();
  }

  tryToPlay(): void {
    if (this.isUnmounted) return;
    if (isWebBuild && this.isPaused) throw new Error('b730abebee');
    this.applySpeed();
    if (isWebBuild && this.videoRef) this.playInBrowser(this.videoRef);
  }

  private playInBrowser(player: PlayerHandle): void {
    // Goes up before the outcome is known and back to 0 on success, so it counts failures in a
    // row.
    this.numberOfPlaysAttempts += 1;
    // The wrapper also copes with a play() that returns no promise.
    Promise.resolve(player.play()).then(
      () => this.onStartedToPlay(),
      (error) => {
        this.isPlaying = false;
        this.reportErrorIfNotPlayingAfterAWhile(error);
        this.tryToPlayLater();
      },
    );
  }

  tryToPause(): void {
    if (this.isUnmounted) return;
    // A hold sets the speed to 0 and doesn't stop the player. Because isPlaying stays set, going
    // on sends 'restarted' but no second 'started'.
    this.isPaused = true;
    this.applySpeed();
  }

  private applySpeed(): void {
    if (!isWebBuild) this.tryToForceUpdateNativeVideoLayer();
    else if (this.videoRef) this.videoRef.playbackRate = this.getVideoSpeed();
  }

  // What the player reports

  setVideoRef(handle: PlayerHandle | null): void {
    // The same player handed in again must not reset the flags or start playback anew. Null is
    // ignored as well; the player is let go in notifyOfUnmount.
    if (!handle || handle === this.videoRef) return;
    this.videoRef = handle;
    this.numberOfPlaysAttempts = 0;
    this.hasPlayed = false;
    this.isPlaying = false;
    // Since the last one failed, the film may have come to the device.
    if (this.hasFailed) this.tryToForceUpdateNativeVideoLayer();
    this.hasFailed = false;
    // A sign that waits for its press goes on waiting, whatever redraws its player.
    if (this.shouldAutoplay) this.isPaused = false;
    // Must come before tryToPlay, which does nothing for an unmounted sign.
    this.isUnmounted = false;
    if (isWebBuild && this.shouldAutoplay) this.tryToPlay();
  }

  onProgress({ currentTime }: { currentTime: number }): void {
    if (isWebBuild) throw new Error('17bf8316c3');
    const now = Date.now();
    if (!this.isPlaying && currentTime !== 0) {
      const { lastRegisteredTime, msLastOnEnded = 0 } = this;
      // Example: the last position was 1.2 when the video ended, and 100 ms later 1.3 is reported.
      // That belongs to the finished round and is dropped. A report of 0.1 is lower than 1.2, so
      // it passes as a new start.
      const isLateReport = !!lastRegisteredTime && currentTime >= lastRegisteredTime && now - msLastOnEnded < 500;
      if (isLateReport) return;
      if (currentTime > 0.02) this.noteStart();
    }
    // A late report never gets here, so the position it is compared with stays that of the
    // finished round.
    this.lastRegisteredTime = currentTime;
    this.msLastOnProgress = now;
  }

  onWaitForTouch(isWaiting: boolean): void {
    this.isWaitingForTouch = isWaiting;
    // Sent when waiting begins and when it ends, to make the subscribers look again. No press need
    // have happened.
    this.publish('pressedToPlay');
  }

  onEnded(): void {
    this.msLastOnEnded = Date.now();
    if (this.playOnce) {
      this.isPlaying = false;
      this.isFinished = true;
      this.hasClickedToPlay = false;
      // Keeps the speed at 0 until a press restarts the sign.
      this.isPaused = true;
      if (!isWebBuild) this.applySpeed();
      this.publish('finished');
    } else if (isWebBuild) {
      setTimeout(() => {
        // Asked after the pause and not before, so a hold during the 400 ms stops the next round.
        // If the sign is unmounted by then, tryToPlay returns at once.
        if (!this.isPaused) this.tryToPlay();
      }, PAUSE_BETWEEN_ROUNDS_MS);
    }
  }

  onNativeError(error: unknown): void {
    // From here on a press counts as a restart and a replay, until setVideoRef brings in a new
    // player and clears the flag.
    this.hasFailed = true;
    gtAstDldStObj('SIGN-MP4-VIDEO', this.videoId)?.registerPlayError();
    this.tryToForceUpdateNativeVideoLayer();
    setStateVarsAndSaveLater({ assetDownloadStateObjects: gState.assetDownloadStateObjects });
    this.publish('problem');
    if (!this.hasReportedFailure) report(`Ntv-err-SnSt ${this.videoId} ${getSignAssetSummary(this)}`, error);
    // Nothing sets this back, so later failures of the same sign still send 'problem' but no
    // further report.
    this.hasReportedFailure = true;
  }

  notifyOfMount(): void {
    this.isUnmounted = false;
  }

  notifyOfUnmount(): void {
    // Timers may still be pending at this point. The flag ends them, as playing, redrawing and
    // reporting all check it.
    this.isUnmounted = true;
    this.forceUpdateNativeVideoLayer = undefined;
    this.videoRef = undefined;
  }

  setForceUpdateFunction(redraw: () => void): void {
    if (typeof redraw !== 'function') throw new Error('814e4a188d');
    if (!this.isUnmounted) this.forceUpdateNativeVideoLayer = redraw;
  }

  // Within

  /** The player view reads its rate and source when it draws. */
  private tryToForceUpdateNativeVideoLayer(): void {
    // The view may not have handed in its redraw function yet. Then this asks again every 100 ms,
    // until it has or the sign is unmounted.
    if (this.forceUpdateNativeVideoLayer) this.forceUpdateNativeVideoLayer();
    else if (!this.isUnmounted) setTimeout(() => this.tryToForceUpdateNativeVideoLayer(), 100);
  }

  private onStartedToPlay(): void {
    if (!isWebBuild) throw new Error('e14f1ed70e');
    this.numberOfPlaysAttempts = 0;
    this.hasNotifiedOfStart = true;
    // Held while it was starting: the hold counts.
    if (!this.isPaused && !this.isPlaying) this.noteStart();
  }

  private noteStart(): void {
    this.isPlaying = true;
    this.hasPlayed = true;
    this.isFinished = false;
    this.isPaused = false;
    // Sent last, so that subscribers who redraw at once find all the flags set.
    this.publish('started');
  }

  private tryToPlayLater(): void {
    // Failure 4 waits 250 * 4 = 1000 ms, failure 5 already 250 * 5 * 5 = 6250. With the first call
    // and ten retries, eleven failures in a row are the end.
    const tries = this.numberOfPlaysAttempts;
    if (tries > MOST_RETRIES) return;
    setTimeout(
      () => {
        // A press may have started, held or finished the sign during the wait, and then this retry
        // is out of date.
        if (!this.isPaused && !this.isFinished && !this.isPlaying) this.tryToPlay();
      },
      250 * tries * (tries > 4 ? tries : 1),
    );
  }

  private reportErrorIfNotPlayingAfterAWhile(error: unknown): void {
    if (this.isUnmounted) return;
    // A failure is news only if the sign still isn't playing 3 seconds later. Each failed call
    // sets its own timer, so a long row of failures can lead to several reports.
    setTimeout(() => {
      if (!this.isUnmounted && !this.isPlaying) report(`${this.videoId} not playing 3000ms`, error);
    }, NOT_PLAYING_MS);
  }

  private publish(event: keyof ReturnType<typeof signEvents>): void {
    if (settings.clSignPlay) logToDevConsole(`${this.videoId}: ${event}`);
    notify(signEvents(this.videoId)[event]);
  }
}
