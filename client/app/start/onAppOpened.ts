/*
 * Logs the opening, clears the per-opening counters in gState and decides whether lastOpenMs
 * moves. The counters are cleared even when the opening counts as the same one.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { gState } from '@/core/gState';
import { report } from '@/core/report';

/** Coming back sooner counts as the same opening. */
const SAME_OPENING_MS = 35_000;

/** "App was opened"; what is counted per opening starts again. */
export function onAppOpened(): void {
  try {
    const now = Date.now();
    const { lastOpenMs, lastCloseMs } = gState;
    logEventSegment('App was opened', lastCloseMs ? { minutesSinceClose: (now - lastCloseMs) / 60_000 } : {});
    Object.assign(gState, {
      learnEventsParamsArr: [],
      whenShownLastLearnThing: null,
      lessonCompletionsCountSinceOpen: 0,
      lessonLeaveCountSinceOpen: 0,
      redoneLessonsCountSinceOpen: 0,
      didLessonFirstTimeCountSinceOpen: 0,
      enteredLessonCountSinceOpen: 0,
    });
    // At exactly 35,000 ms the earlier start still holds. A close recorded after that start makes
    // this a new opening however short the gap, and so does a missing lastOpenMs.
    const isSameOpening =
      lastOpenMs && now - lastOpenMs <= SAME_OPENING_MS && !(lastCloseMs && lastCloseMs > lastOpenMs);
    if (!isSameOpening) gState.lastOpenMs = now;
  } catch (error) {
    report('6b0e4cf21d', error);
  }
}
