import { turquoise } from '../palette.mjs';
import { headPieces, headPlace, sittingBody, tail } from '../parts/dog.mjs';
import { forearm, poses, signing } from '../parts/person.mjs';
import { group, put } from '../svg.mjs';

/** @typedef {import('./lottie.mjs').Part} Part */
/** @typedef {import('./lottie.mjs').Point} Point */

/** Swings to and fro `times` times within the frames, back to where it began. @returns {[number, number][]} */
export const swing = (/** @type {number} */ frames, /** @type {number} */ reach, times = 1, rest = 0) =>
  Array.from({ length: times * 2 + 1 }, (_, n) => [
    Math.round((n * frames) / (times * 2)),
    n % 2 ? rest + reach : rest,
  ]);

/**
 * Joy in pieces that move: whoever carries her is named "joy".
 * @param {{ x: number, y: number, scale: number, mood: import('../parts/dog.mjs').Mood, frames: number, onHead?: string, nod?: number,
 *   wags?: number, flaps?: number, body?: Partial<Part>, eyes?: Partial<Part> }} scene
 * @returns {Part[]}
 */
export function movingJoy({
  x,
  y,
  scale,
  mood,
  frames,
  onHead = '',
  nod = 5,
  wags = 4,
  flaps = 2,
  body = {},
  eyes = {},
}) {
  const place = (/** @type {string} */ part) => group(`translate(${x} ${y}) scale(${scale})`, part);
  const at = (/** @type {number} */ px, /** @type {number} */ py) =>
    /** @type {Point} */ ([x + px * scale, y + py * scale]);
  const onNeck = (/** @type {string} */ part) => place(put(part, headPlace));
  const inHead = (/** @type {number} */ px, /** @type {number} */ py) =>
    at(headPlace.x + px * headPlace.scale, headPlace.y + py * headPlace.scale);
  const head = headPieces(mood);
  return [
    { name: 'tail', body: place(tail('high')), pivot: at(440, 700), turn: swing(frames, 16, wags, -6), on: 'joy' },
    { name: 'joy', body: place(sittingBody), pivot: at(304, 806), ...body },
    {
      name: 'left ear',
      body: onNeck(head.leftEar),
      pivot: inHead(-112, -98),
      turn: swing(frames, 14, flaps),
      on: 'head',
    },
    {
      name: 'right ear',
      body: onNeck(head.rightEar),
      pivot: inHead(112, -98),
      turn: swing(frames, -14, flaps),
      on: 'head',
    },
    { name: 'head', body: onNeck(head.skull), pivot: inHead(0, 150), turn: swing(frames, nod, 1, -nod / 2), on: 'joy' },
    { name: 'eyes', body: onNeck(head.eyes), pivot: inHead(0, -18), on: 'head', ...eyes },
    { name: 'muzzle', body: onNeck(head.muzzle + onHead), pivot: inHead(0, 40), on: 'head' },
  ];
}

/**
 * A signer whose raised forearm moves about the elbow.
 * @param {{ x: number, y: number, scale: number, look: import('../parts/person.mjs').Look, pose: import('../parts/person.mjs').Pose,
 *   turn: Part['turn'], name?: string, within?: string }} scene
 * @returns {Part[]}
 */
export function movingSigner({ x, y, scale, look, pose, turn, name = 'signer', within }) {
  const place = (/** @type {string} */ part) => group(`translate(${x} ${y}) scale(${scale})`, part);
  const arm = /** @type {import('../parts/person.mjs').Arm} */ (poses[pose][0]);
  const [, [ex, ey]] = arm.points;
  return [
    { name, body: place(signing(look, pose, false)), pivot: [x, y + 440 * scale], within },
    {
      name: `${name}'s forearm`,
      body: place(forearm(arm, look.sleeve ?? turquoise.deep, look.skin ?? 'light')),
      pivot: [x + ex * scale, y + ey * scale],
      turn,
    },
  ];
}
