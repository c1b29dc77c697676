/**
 * Space around the signer, in pixels of the clip: x to the viewer's right, y down, z towards the viewer.
 * @typedef {[number, number, number]} Vec
 */

/** @param {Vec} a @param {Vec} b @returns {Vec} */
export const add = (a, b) => [a[0] + b[0], a[1] + b[1], a[2] + b[2]];
/** @param {Vec} a @param {Vec} b @returns {Vec} */
export const sub = (a, b) => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
/** @param {Vec} a @param {number} k @returns {Vec} */
export const scale = (a, k) => [a[0] * k, a[1] * k, a[2] * k];
/** @param {Vec} a @param {Vec} b */
export const dot = (a, b) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
/** @param {Vec} a @param {Vec} b @returns {Vec} */
export const cross = (a, b) => [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]];
/** @param {Vec} a */
export const length = (a) => Math.hypot(...a);
/** @param {Vec} a @returns {Vec} */
export const unit = (a) => scale(a, 1 / (length(a) || 1));

/** @param {number} a @param {number} b @param {number} t */
const mix = (a, b, t) => a + (b - a) * t;
/** @param {Vec} a @param {Vec} b @param {number} t @returns {Vec} */
export const mixVec = (a, b, t) => [mix(a[0], b[0], t), mix(a[1], b[1], t), mix(a[2], b[2], t)];
/** @param {number} x @param {number} low @param {number} high */
export const clamp = (x, low, high) => Math.min(high, Math.max(low, x));

/** `v` turned about the unit vector `axis`. @param {Vec} v @param {Vec} axis @param {number} angle in radians @returns {Vec} */
export function rotate(v, axis, angle) {
  const c = Math.cos(angle);
  return add(add(scale(v, c), scale(cross(axis, v), Math.sin(angle))), scale(axis, dot(axis, v) * (1 - c)));
}

/**
 * Joints of a chain that starts at `chain[0]` and ends as near `target` as its lengths allow, bent as little as possible.
 * @param {Vec[]} chain @param {Vec} target @returns {Vec[]}
 */
export function reach(chain, target) {
  const lengths = chain.slice(1).map((joint, i) => length(sub(joint, chain[i])));
  let joints = chain;
  for (let round = 0; round < 12; round++) {
    const back = [target];
    for (let i = joints.length - 2; i >= 0; i--)
      back.unshift(add(back[0], scale(unit(sub(joints[i], back[0])), lengths[i])));
    joints = [chain[0]];
    for (let i = 1; i < back.length; i++)
      joints.push(add(joints[i - 1], scale(unit(sub(back[i], joints[i - 1])), lengths[i - 1])));
  }
  return joints;
}
