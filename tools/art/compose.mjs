import { grey } from './palette.mjs';
import { set } from './parts/sprites.mjs';
import { box, circle } from './svg.mjs';

/** @typedef {(w: number, h: number) => string | string[]} Picture Draws a field of the picture's size; a moving one in frames. */
/** @typedef {import('./parts/sprites.mjs').Sprite} Sprite */

/** A sprite in the middle, as large as fits, times `scale`. */
export const alone =
  (/** @type {Sprite} */ sprite, scale = 1, turn = 0) =>
  (/** @type {number} */ w, /** @type {number} */ h) =>
    set(sprite, w / 2, h / 2, Math.min(w, (h * sprite.w) / sprite.h) * scale, { turn });

/** A sprite on a disc. */
export const onDisc =
  (/** @type {string} */ color, /** @type {Sprite} */ sprite, scale = 0.62) =>
  (/** @type {number} */ w, /** @type {number} */ h) =>
    circle(w / 2, h / 2, Math.min(w, h) / 2 - 0.5, color) + alone(sprite, scale)(w, h);

/** A card with a soft edge. */
export const card = (
  /** @type {number} */ x,
  /** @type {number} */ y,
  /** @type {number} */ w,
  /** @type {number} */ h,
  /** @type {number} */ r,
  /** @type {string} */ fill,
  edge = grey.light,
  line = 6,
) => box(x, y, w, h, r, edge) + box(x + line, y + line, w - 2 * line, h - 2 * line, r - line, fill);
