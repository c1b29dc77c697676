import type { GestureResponderEvent, NativeTouchEvent } from 'react-native';

/** A slow double tap is over by then. */
const DOUBLE_TAP_MS = 750;
/** Nobody takes in something new and answers it any faster. */
const LOOK_MS = 400;
/** A finger that taps again comes down this near. */
const SAME_PLACE = 20;

/** What was tapped, and since when it has been there. */
export interface Tapped {
  shownAt: number;
}

let last: { x: number; y: number; at: number; tapped: Tapped } | undefined;

/**
 * Whether a tap is the rest of a double tap: it comes down where the last one did, on what the learner can't have seen
 * yet. What is repeatable may be tapped again and again, once it was the one that was tapped.
 */
export function isSecondTap(event: GestureResponderEvent | undefined, tapped: Tapped, isRepeatable = false): boolean {
  const tap = getTap(event);
  if (!tap) return false;
  const isNear = last && Math.hypot(tap.x - last.x, tap.y - last.y) < SAME_PLACE;
  const isMeant = isRepeatable && last?.tapped === tapped;
  const isTooSoon = isWithin(DOUBLE_TAP_MS, tap.at - (last?.at ?? 0)) || isWithin(LOOK_MS, Date.now() - tapped.shownAt);
  if (isNear && !isMeant && isTooSoon) return true;
  last = { ...tap, tapped };
  return false;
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
