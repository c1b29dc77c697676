import { add, clamp, cross, dot, length, rotate, scale, sub, unit } from './geometry.mjs';

/** @typedef {import('./geometry.mjs').Vec} Vec */

const UPPER_ARM = 96;
const FOREARM = 88;
const WRIST_BEND = 1.1;

/**
 * An arm from its hand.
 * @param {number} side -1 for the arm on the left of the picture, 1 for the other
 * @param {Vec} wrist
 * @param {Vec} elbowWay to which side of the line from shoulder to wrist the elbow stands
 */
export function bendArm(side, wrist, elbowWay) {
  const shoulder = /** @type {Vec} */ ([side * 59, 178, 0]);
  const line = sub(wrist, shoulder);
  const reach = clamp(length(line), UPPER_ARM - FOREARM + 20, UPPER_ARM + FOREARM - 3);
  const way = unit(line);
  const toFoot = (UPPER_ARM ** 2 - FOREARM ** 2 + reach ** 2) / (2 * reach);
  const off = Math.sqrt(Math.max(0, UPPER_ARM ** 2 - toFoot ** 2));
  const out = unit(sub(elbowWay, scale(way, dot(elbowWay, way))));
  return {
    shoulder,
    elbow: add(add(shoulder, scale(way, toFoot)), scale(out, off)),
    wrist: add(shoulder, scale(way, reach)),
  };
}

/** The elbow's side that strains the arm least: elbow low and outside the body, wrist straight. @param {number} side @param {Vec} hand @param {Vec} along where the hand points @returns {Vec} */
export function easiestElbow(side, hand, along) {
  const strain = (/** @type {Vec} */ elbowWay) => {
    const { elbow, wrist } = bendArm(side, hand, elbowWay);
    const bend = Math.acos(clamp(dot(unit(sub(wrist, elbow)), along), -1, 1));
    const inBody = Math.max(0, 66 - side * elbow[0]) / 40;
    const behind = Math.max(0, -elbow[2] - 25) / 40;
    const raised = Math.max(0, 215 - elbow[1]) / 45;
    return Math.max(0, bend - 0.35) ** 2 * 1.6 + inBody ** 2 * 2 + behind ** 2 * 1.5 + raised ** 2 * 0.8;
  };
  const line = unit(sub(hand, bendArm(side, hand, [0, 1, 0]).shoulder));
  const across = unit(cross(line, [side, 0, 0.3]));
  const ways = Array.from({ length: 180 }, (_, i) => rotate(across, line, (side * i * Math.PI) / 90));
  const strains = ways.map(strain);
  return ways[strains.indexOf(Math.min(...strains))];
}

/** Turns a hand's direction back towards the forearm as far as a wrist can't bend. @param {Vec} forearm @param {Vec} along */
export function easeWrist(forearm, along) {
  const excess = Math.acos(clamp(dot(unit(forearm), along), -1, 1)) - WRIST_BEND;
  const axis = unit(cross(along, forearm));
  return (/** @type {Vec} */ direction) => (excess > 0 ? rotate(direction, axis, excess) : direction);
}
