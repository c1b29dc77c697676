import { bendArm, easeWrist } from './bendArm.mjs';
import { drawHand } from './drawHand.mjs';
import { drawHead } from './drawHead.mjs';
import { add, cross, mixVec, scale, sub } from './geometry.mjs';
import { paper } from './looks.mjs';
import { around, disc, limb, piece } from './shapes2d.mjs';

/**
 * @typedef {import('./geometry.mjs').Vec} Vec
 * @typedef {import('./looks.mjs').Look} Look
 * @typedef {{ wrist: Vec, along: Vec, palm: Vec, hand: import('./handshapes.mjs').Hand, elbow: Vec }} HandPose `elbow`: see `bendArm`
 * @typedef {object} Pose
 * @property {[HandPose, HandPose]} hands the signer's right, then left
 * @property {{ tilt: number, nod: number, turn: number }} head
 * @property {import('./drawHead.mjs').Face} face
 * @property {number} breath 0 to 1
 */

export const WIDTH = 416;
export const HEIGHT = 320;
/**
 * What the picture shows of the signer's space. Letters and numbers are told apart by single fingers, so there the camera comes
 * near: to the hand beside the face, or to both hands. Most boxes of the app cut the picture to the square in its middle.
 * @typedef {'whole' | 'letter' | 'number'} View
 * @type {Record<View, { left: number, top: number, width: number }>}
 */
export const VIEWS = {
  whole: { left: -WIDTH / 2, top: 0, width: WIDTH },
  letter: { left: -144, top: 26, width: 224 },
  number: { left: -136, top: 24, width: 272 },
};
const HEAD_SCALE = 0.455;

const TORSO = around([
  [-57, 184, 21],
  [57, 184, 21],
  [-20, 162, 7],
  [20, 162, 7],
  [-50, 340, 10],
  [50, 340, 10],
]);
const NECK = 'M-16 112H16L17 148L25 155Q0 184 -25 155L-17 148Z';

/** A frame: the signer in a pose. @param {Pose} pose @param {Look} look @param {View} view */
export function drawSigner(pose, look, view) {
  const arms = armsOf(pose).sort((a, b) => a.hand.wrist[2] - b.hand.wrist[2]);
  const { left, top, width } = VIEWS[view];
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="${left} ${top} ${width} ${(width * HEIGHT) / WIDTH}">` +
    `<rect x="${-WIDTH / 2}" width="${WIDTH}" height="${HEIGHT}" fill="${paper}"/>` +
    `${drawBody(pose, look)}${arms.map(({ arm, hand }) => drawArm(arm, hand, look)).join('')}</svg>`
  );
}

/** Where the arms and hands really are: an arm reaches only so far, and a wrist bends only so much. @param {Pose} pose */
export const armsOf = ({ hands }) =>
  hands.map(({ wrist, elbow, hand, ...ways }, i) => {
    const side = i === 0 ? -1 : 1;
    const arm = bendArm(side, wrist, elbow);
    const ease = easeWrist(sub(arm.wrist, arm.elbow), ways.along);
    const [along, palm] = [ease(ways.along), ease(ways.palm)];
    const thumbward = scale(cross(palm, along), -side);
    return { arm, hand: { wrist: arm.wrist, along, palm, thumbward, hand } };
  });

/** @param {Pose} pose @param {Look} look */
function drawBody({ head, face, breath }, look) {
  const { skin, top, hair, hairColor } = look;
  const place = `translate(${(head.tilt * 0.5 + head.turn * 2.5).toFixed(1)} ${(80 + head.nod * 2.5 - breath).toFixed(1)}) rotate(${head.tilt.toFixed(1)} 0 52) scale(${HEAD_SCALE})`;
  return (
    `<path d="${hair[0]}" fill="${hairColor}" transform="${place}"/>` +
    `<path d="${TORSO}" fill="${top.main}"/>` +
    `<path d="${NECK}" fill="${skin.base}"/><path d="M-16 126Q0 146 16 126V133Q0 154 -16 133Z" fill="${skin.line}" opacity=".55"/>` +
    `<g transform="${place}">${drawHead(face, look, head.turn, head.nod)}</g>`
  );
}

/** @param {Vec} at @param {number} r @returns {[number, number, number]} */
const round = ([x, y], r) => [x, y, r];

/** @param {{ shoulder: Vec, elbow: Vec, wrist: Vec }} arm @param {import('./drawHand.mjs').Placed} hand @param {Look} look */
function drawArm({ shoulder, elbow, wrist }, hand, { skin, top }) {
  const cuff = mixVec(elbow, wrist, 0.82);
  const sleeve = limb(round(shoulder, 19), round(elbow, 15)) + limb(round(elbow, 15), round(cuff, 12.5));
  const heel = add(wrist, scale(hand.along, 8));
  const forearm = limb(round(cuff, 10), round(wrist, 9.5)) + limb(round(wrist, 9.5), round(heel, 9.5));
  // Hide the lines where the arm grows out of the shoulder and the hand out of the wrist.
  const seam = `<path d="${disc(round(add(shoulder, [shoulder[0] > 0 ? -7 : 7, 4, 0]), 17))}" fill="${top.main}"/>`;
  const heelSeam = `<path d="${limb(round(mixVec(cuff, wrist, 0.7), 9), round(heel, 9))}" fill="${skin.base}"/>`;
  return (
    piece(forearm, skin.base, skin.fingers) + piece(sleeve, top.main, top.deep) + seam + drawHand(hand, skin) + heelSeam
  );
}
