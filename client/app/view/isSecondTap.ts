import type { GestureResponderEvent } from 'react-native';

/** Nobody takes in what a tap has changed, and answers it, any faster. */
const LOOK_MS = 900;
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
  const place = getPlace(event);
  if (!place) return false;
  const at = Date.now();
  const isNear = last && Math.hypot(place.x - last.x, place.y - last.y) < SAME_PLACE;
  const isMeant = isRepeatable && last?.tapped === tapped;
  const seenFor = at - Math.max(last?.at ?? 0, tapped.shownAt);
  // Less than nothing: the device's clock was set back.
  if (isNear && !isMeant && seenFor >= 0 && seenFor < LOOK_MS) return true;
  last = { ...place, at, tapped };
  return false;
}

/** Keys and screen readers press without one. Browsers, which count the taps, then count none. */
function getPlace(event?: GestureResponderEvent) {
  const { pageX: x, pageY: y, detail } = (event?.nativeEvent ?? {}) as Partial<MouseEvent>;
  return x === undefined || y === undefined || detail === 0 ? undefined : { x, y };
}
