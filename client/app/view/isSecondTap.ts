import type { GestureResponderEvent, NativeTouchEvent } from 'react-native';

/** A slow double tap is over by then. */
const DOUBLE_TAP_MS = 750;
/** Nobody takes in something new and answers it any faster. */
const LOOK_MS = 400;
/** A finger that taps again comes down this near. */
const SAME_PLACE = 20;
/** Buttons sink a little while they are held. */
const MOVED = 5;

type Place = Pick<DOMRect, 'x' | 'y' | 'width'>;

/** What was tapped, since when it has been there, and where it is now. */
export interface Tapped {
  shownAt: number;
  getPlace(): Place | undefined;
}

interface Tap {
  x: number;
  y: number;
  /** When the finger came down. */
  at: number;
  heardAt: number;
  tapped: Tapped;
  place: Place | undefined;
  isRepeatable: boolean;
}

let last: Tap | undefined;

/**
 * Whether a tap is the rest of a double tap: it comes down where the last one did, on what the learner can't have seen
 * yet. What is repeatable may be tapped again and again, once it was the one that was tapped.
 */
export function isSecondTap(event: GestureResponderEvent | undefined, tapped: Tapped, isRepeatable = false): boolean {
  const tap = getTap(event);
  if (!tap) return false;
  const now = Date.now();
  if (last && Math.hypot(tap.x - last.x, tap.y - last.y) < SAME_PLACE) {
    const isMeant = last.tapped === tapped ? isRepeatable && last.isRepeatable : wasBeside(last, tapped);
    const isTooSoon = isWithin(DOUBLE_TAP_MS, tap.at - last.at) || isWithin(LOOK_MS, now - tapped.shownAt);
    if (!isMeant && isTooSoon) return true;
  }
  last = { ...tap, heardAt: now, tapped, place: tapped.getPlace(), isRepeatable };
  return false;
}

/** The next key, say: it was there to be seen, and the one that was tapped before has neither gone nor moved. */
function wasBeside({ heardAt, tapped, place: before }: Tap, other: Tapped): boolean {
  const now = tapped.getPlace();
  const isStill = before && now?.width === before.width && Math.hypot(now.x - before.x, now.y - before.y) < MOVED;
  return !!isStill && other.shownAt < heardAt;
}

/** Less than nothing has passed where the device's clock was set back. */
const isWithin = (limitMs: number, passedMs: number) => passedMs >= 0 && passedMs < limitMs;

type Press = Partial<NativeTouchEvent & Pick<MouseEvent, 'detail' | 'timeStamp'>>;

/** Keys and screen readers press without a place. Browsers, which count the taps, then count none. */
function getTap(event?: GestureResponderEvent) {
  const { pageX: x, pageY: y, detail, timeStamp, timestamp } = (event?.nativeEvent ?? {}) as Press;
  if (x === undefined || y === undefined || detail === 0) return undefined;
  // When the finger came down: a busy app hears of it later.
  return { x, y, at: timeStamp ?? timestamp ?? Date.now() };
}
