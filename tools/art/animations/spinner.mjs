/*
 * Writes a Lottie document directly, since it trims a path, which the scenes' parts have no field
 * for. The arc's end runs ahead for 30 frames, then its start catches up. At frame 60 that start
 * lies at 49% of the ring, about 176 degrees, and the layer has turned by 183, so together they
 * nearly close the circle and the loop joins.
 */
import { still } from './lottie.mjs';

/**
 * Centred on 0, so that the layer turns it about its own middle.
 */
const ring = { ty: 'el', d: 1, s: { a: 0, k: [368.6, 368.6] }, p: { a: 0, k: [0, 0] } };
const stroke = {
  ty: 'st',
  c: { a: 0, k: [18 / 255, 24 / 255, 28 / 255, 1] },
  o: { a: 0, k: 100 },
  w: { a: 0, k: 49 },
  lc: 2,
  lj: 2,
};

/**
 * The last key gets no handles, as nothing follows it to ease towards.
 */
const eased = (/** @type {[frame: number, value: number][]} */ keys) => ({
  a: 1,
  k: keys.map(([t, value], n) => ({
    t,
    s: [value],
    ...(n < keys.length - 1 ? { o: { x: [0.333], y: [0] }, i: { x: [0.667], y: [1] } } : {}),
  })),
});

/**
 * The trim stands after the ring that it cuts and before the stroke that paints it; an empty list
 * leaves the ring whole.
 */
const layer = (
  /** @type {string} */ nm,
  /** @type {number} */ ind,
  /** @type {number} */ opacity,
  /** @type {object} */ turn,
  /** @type {object[]} */ trim,
) => ({
  ty: 4,
  nm,
  ind,
  ks: {
    a: { a: 0, k: [0, 0, 0] },
    p: { a: 0, k: [300, 300, 0] },
    s: { a: 0, k: [100, 100, 100] },
    r: turn,
    o: { a: 0, k: opacity },
  },
  shapes: [{ ty: 'gr', it: [ring, ...trim, stroke, still] }],
  ip: 0,
  op: 61,
  st: 0,
  sr: 1,
  ddd: 0,
  bm: 0,
});

/** An arc that grows, runs and shrinks along a pale ring. */
export const spinner = {
  v: '5.5.0',
  fr: 30,
  ip: 0,
  op: 61,
  w: 600,
  h: 600,
  nm: 'Lottie_loadingAnimation',
  ddd: 0,
  assets: [],
  layers: [
    layer(
      'arc',
      1,
      80,
      eased([
        [0, 0],
        [60, 183],
      ]),
      [
        {
          ty: 'tm',
          s: eased([
            [30, 0],
            [60, 49],
          ]),
          e: eased([
            [0, 1],
            [30, 50],
          ]),
          o: { a: 0, k: 0 },
          m: 1,
        },
      ],
    ),
    layer('ring', 2, 10, { a: 0, k: 0 }, []),
  ],
};
