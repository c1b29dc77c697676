import { white } from '../../art/palette.mjs';
import { add, clamp, mixVec, scale } from './geometry.mjs';
import { around, limb, piece } from './shapes2d.mjs';

/**
 * @typedef {import('./geometry.mjs').Vec} Vec
 * @typedef {import('./handshapes.mjs').Hand} Hand
 * @typedef {object} Placed a hand in space
 * @property {Vec} wrist
 * @property {Vec} thumbward
 * @property {Vec} along from the wrist to the fingers
 * @property {Vec} palm out of the palm
 * @property {Hand} hand
 * @typedef {import('./looks.mjs').Look['skin']} Skin
 * @typedef {{ depth: number, shape: string, seam: string }} Part `seam` hides the line where it grows out of the palm
 */

export const HAND_LENGTH = 90;
/** How thick the fingers are at their joints, in hand lengths. */
const FINGERS = [0.062, 0.058, 0.054, 0.047].map((r) => [r, r * 0.98, r * 0.93, r * 0.84]);
const THUMB = [0.085, 0.072, 0.062, 0.05];
const THUMB_NAIL = 0.0275;

/** Parts farther from the viewer first; a seam comes as soon as both the finger and the palm are there. @param {Placed} placed @param {Skin} skin */
export function drawHand(placed, skin) {
  const { discAt, depthOf } = lookAt(placed);
  const { fingers, thumb } = placed.hand;
  const showsNails = placed.palm[2] < -0.35;
  const flat = (/** @type {string} */ path) => `<path d="${path}" fill="${skin.base}"/>`;

  /** @param {Vec[]} joints @param {number[]} radii @param {number} nailRadius */
  const finger = (joints, radii, nailRadius) => {
    const bones = joints.slice(1).map((joint, i) => limb(discAt(joints[i], radii[i]), discAt(joint, radii[i + 1])));
    const [before, tip] = joints.slice(-2);
    const nail = limb(discAt(mixVec(tip, before, 0.02), nailRadius), discAt(mixVec(tip, before, 0.3), nailRadius));
    const shape = piece(bones.join(''), skin.base, skin.fingers);
    // `opacity` instead of `fill-opacity` stops resvg where the nail lies outside the picture.
    return {
      depth: depthOf(joints.slice(1)),
      shape: showsNails ? `${shape}<path d="${nail}" fill="${white}" fill-opacity=".5"/>` : shape,
    };
  };

  const heel = [
    discAt([0.09, 0.04, 0], 0.085),
    discAt([-0.09, 0.04, 0], 0.08),
    discAt([-0.15, 0.25, 0.02], 0.072),
    discAt([0.13, 0.25, 0.02], 0.08),
  ];
  const knuckles = fingers.map(([knuckle], i) => discAt(knuckle, FINGERS[i][0] + 0.008));
  const ball = [
    discAt(thumb[0], 0.078),
    discAt(mixVec(thumb[0], thumb[1], 0.6), 0.07),
    discAt([0.05, 0.2, 0], 0.06),
    discAt([0.06, 0.3, 0], 0.06),
  ];

  /** @type {Part} */
  const palm = {
    depth: depthOf([[0, 0.3, 0.02]]),
    shape: piece(around([...heel, ...knuckles]), skin.base, skin.fingers),
    seam: '',
  };
  /** @type {Part[]} */
  const parts = [palm, { ...finger(thumb, THUMB, THUMB_NAIL), seam: flat(around(ball)) }];
  for (const [i, joints] of fingers.entries()) {
    const [knuckle, next] = joints;
    const r = FINGERS[i][0];
    // A bent finger leaves the palm at an edge, which may show.
    const stretched = clamp((next[1] - knuckle[1]) / 0.16, 0, 1);
    const root = discAt([knuckle[0] * 0.9, knuckle[1] - 0.1, 0], r * 0.95);
    const seam = stretched > 0.15 ? flat(limb(root, discAt(mixVec(knuckle, next, 0.3 * stretched), r * 0.97))) : '';
    parts.push({ ...finger(joints, FINGERS[i], r / 2), seam });
  }

  parts.sort((a, b) => a.depth - b.depth);
  const palmPlace = parts.indexOf(palm);
  const seamsAfter = (/** @type {number} */ place) =>
    place === palmPlace ? parts.slice(0, place).map(({ seam }) => seam) : place > palmPlace ? [parts[place].seam] : [];
  return parts.map(({ shape }, place) => shape + seamsAfter(place).join('')).join('');
}

/** Where a point of the hand, given in its own space, is around the signer. @param {Placed} placed @returns {(point: Vec) => Vec} */
export const placeIn =
  ({ wrist, thumbward, along, palm }) =>
  ([x, y, z]) =>
    add(wrist, scale(add(add(scale(thumbward, x), scale(along, y)), scale(palm, z)), HAND_LENGTH));

/** Where points of the hand appear in the picture. @param {Placed} placed */
function lookAt(placed) {
  const { wrist } = placed;
  const inSpace = placeIn(placed);
  return {
    /** What points at the viewer is larger. @param {Vec} point @param {number} r @returns {[number, number, number]} */
    discAt: (point, r) => {
      const [x, y, z] = inSpace(point);
      return [x, y, r * HAND_LENGTH * (1 + (z - wrist[2]) / 260)];
    },
    depthOf: (/** @type {Vec[]} */ points) => points.reduce((sum, point) => sum + inSpace(point)[2], 0) / points.length,
  };
}
