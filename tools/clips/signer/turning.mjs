import { clamp, cross } from './geometry.mjs';

/**
 * How a hand is turned, as a quaternion, so that it takes the shortest way from one turn to the next.
 * @typedef {[number, number, number, number]} Turning
 * @typedef {import('./geometry.mjs').Vec} Vec
 */

/** @param {Vec} along @param {Vec} palm at a right angle to it @returns {Turning} */
export function turningOf(along, palm) {
  const third = cross(along, palm);
  const m = [along, palm, third];
  const trace = m[0][0] + m[1][1] + m[2][2];
  if (trace > 0) {
    const s = 2 * Math.sqrt(trace + 1);
    return [s / 4, (m[1][2] - m[2][1]) / s, (m[2][0] - m[0][2]) / s, (m[0][1] - m[1][0]) / s];
  }
  const i = m[0][0] > m[1][1] && m[0][0] > m[2][2] ? 0 : m[1][1] > m[2][2] ? 1 : 2;
  const [j, k] = [(i + 1) % 3, (i + 2) % 3];
  const s = 2 * Math.sqrt(1 + m[i][i] - m[j][j] - m[k][k]);
  const q = /** @type {Turning} */ ([(m[j][k] - m[k][j]) / s, 0, 0, 0]);
  q[i + 1] = s / 4;
  q[j + 1] = (m[i][j] + m[j][i]) / s;
  q[k + 1] = (m[i][k] + m[k][i]) / s;
  return q;
}

/** @param {Turning} a @param {Turning} b @param {number} t @returns {Turning} */
export function mixTurnings(a, b, t) {
  const cos = a.reduce((sum, x, i) => sum + x * b[i], 0);
  const angle = Math.acos(clamp(Math.abs(cos), 0, 1));
  if (angle < 0.001) return b;
  const [from, to] = [
    Math.sin((1 - t) * angle) / Math.sin(angle),
    (Math.sin(t * angle) / Math.sin(angle)) * (cos < 0 ? -1 : 1),
  ];
  return /** @type {Turning} */ (a.map((x, i) => x * from + b[i] * to));
}

/** @param {Turning} turning @returns {{ along: Vec, palm: Vec }} */
export const axesOf = ([w, x, y, z]) => ({
  along: [1 - 2 * (y * y + z * z), 2 * (x * y + w * z), 2 * (x * z - w * y)],
  palm: [2 * (x * y - w * z), 1 - 2 * (x * x + z * z), 2 * (y * z + w * x)],
});
