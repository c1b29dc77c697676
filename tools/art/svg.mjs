import { ink } from './palette.mjs';

/** @typedef {{ w: number, h: number, body: string }} Drawing */

/** @param {string} transform @param {string[]} body */
export const group = (transform, ...body) => `<g transform="${transform}">${body.join('')}</g>`;

/** Moves, turns (degrees) and scales a part. */
export const put = (
  /** @type {string} */ part,
  /** @type {{ x?: number, y?: number, turn?: number, scale?: number, flip?: boolean }} */ {
    x = 0,
    y = 0,
    turn = 0,
    scale = 1,
    flip = false,
  },
) => group(`translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale})`, part);

export const path = (/** @type {string} */ d, /** @type {string} */ fill) => `<path d="${d}" fill="${fill}"/>`;
export const line = (/** @type {string} */ d, width = 8, color = ink) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const circle = (
  /** @type {number} */ x,
  /** @type {number} */ y,
  /** @type {number} */ r,
  /** @type {string} */ fill,
) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
export const oval = (
  /** @type {number} */ x,
  /** @type {number} */ y,
  /** @type {number} */ rx,
  /** @type {number} */ ry,
  /** @type {string} */ fill,
) => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;
export const box = (
  /** @type {number} */ x,
  /** @type {number} */ y,
  /** @type {number} */ w,
  /** @type {number} */ h,
  /** @type {number} */ r,
  /** @type {string} */ fill,
) => `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}"/>`;

/** The part and its mirror image about the upright axis through x = 0. */
export const both = (/** @type {string} */ part) => part + group('scale(-1 1)', part);

/** The part, see-through. */
export const faint = (/** @type {string} */ part, /** @type {number} */ opacity) =>
  `<g opacity="${opacity}">${part}</g>`;
