import { clamp } from '../signer/geometry.mjs';

/** From 0 to 1, setting out and landing softly. @param {number} time */
export function glide(time) {
  const t = clamp(time, 0, 1);
  return t * t * t * (t * (t * 6 - 15) + 10);
}
