import { coral, ink, white } from '../../art/palette.mjs';
import { clamp } from './geometry.mjs';

/**
 * @typedef {import('./looks.mjs').Look} Look
 * @typedef {object} Face
 * @property {number} brows raised (1) to lowered (-1)
 * @property {number} frown drawn together, 0 to 1
 * @property {number} lids open (1) to closed (0)
 * @property {number} open how far the mouth stands open, 0 to 1
 * @property {number} wide lips drawn wide (1) to rounded (-1)
 * @property {number} smile corners up (1) to down (-1)
 * @property {number} cheeks blown up, 0 to 1
 */

const n = Math.round;
const line = (/** @type {string} */ d, /** @type {number} */ width, /** @type {string} */ color) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;

/** The head without the hair behind it, about 220 wide around the point between the eyes. @param {Face} face @param {Look} look @param {number} turn @param {number} nod */
export function drawHead(face, look, turn, nod) {
  const { base, line: shade } = look.skin;
  const ears = [-1, 1]
    .map((side) => `<ellipse cx="${side * 92}" cy="${n(12 - nod * 5)}" rx="17" ry="22" fill="${base}"/>`)
    .join('');
  const skull = `<path d="M0,-112C66,-112 92,-60 90,4C88,76 46,116 0,116C-46,116 -88,76 -90,4C-92,-60 -66,-112 0,-112Z" fill="${base}"/>`;
  const [dx, dy] = [turn * 20, nod * 14];
  const features =
    [-1, 1].map((side) => eye(face, look, side)).join('') +
    line(`M${n(turn * 6)},14Q${turn < -0.4 ? -9 : 9},30 -3,34`, 6, shade) +
    mouth(face);
  return `${ears}${skull}<g transform="translate(${n(dx)} ${n(dy)})">${features}</g><path d="${look.hair[1]}" fill="${look.hairColor}"/>`;
}

/** @param {Face} face @param {Look} look @param {number} side */
function eye(face, look, side) {
  const x = side * 36;
  const open = clamp(face.lids, 0, 1);
  const ball =
    open < 0.3
      ? line(`M${x - 13},6Q${x},14 ${x + 13},6`, 6, ink)
      : `<ellipse cx="${x}" cy="4" rx="9.5" ry="${n(12.5 * open)}" fill="${ink}"/><circle cx="${x + 3}" cy="${n(4 - 5 * open)}" r="3.6" fill="${white}"/>`;
  const top = -26 - face.brows * 10;
  const inner = top + face.frown * 11;
  const brow = line(
    `M${side * (52 - face.frown * 3)},${n(top + 2 - face.frown * 2)}Q${side * 38},${n(top - 8 + face.frown * 4)} ${side * (23 - face.frown * 4)},${n(inner)}`,
    7,
    look.brows ?? look.hairColor,
  );
  const cheek = `<ellipse cx="${side * n(54 + face.cheeks * 6)}" cy="38" rx="${n(15 + face.cheeks * 9)}" ry="${n(10 + face.cheeks * 10)}" fill="${coral.main}" opacity=".35"/>`;
  return cheek + ball + brow;
}

/** @param {Face} face */
function mouth(face) {
  const half = clamp(21 + face.wide * 7, 11, 34);
  const corner = 61 - face.smile * 6;
  if (face.open < 0.12)
    return line(`M${n(-half)},${n(corner)}Q0,${n(61 + face.smile * 12)} ${n(half)},${n(corner)}`, 6.5, coral.dark);
  const drop = 62 + 8 + face.open * 26;
  const top = 56 - face.open * 4 - (face.wide < 0 ? 4 : 0);
  const round = half * (face.wide < 0 ? 1 : 0.8);
  const shape = `M${n(-half)},${n(corner)}Q0,${n(top)} ${n(half)},${n(corner)}Q${n(round)},${n(drop)} 0,${n(drop)}Q${n(-round)},${n(drop)} ${n(-half)},${n(corner)}Z`;
  const teeth =
    face.wide > -0.3
      ? `<path d="M${n(-half * 0.8)},${n(corner + 1)}Q0,${n(top + 2)} ${n(half * 0.8)},${n(corner + 1)}Q0,${n(top + 16)} ${n(-half * 0.8)},${n(corner + 1)}Z" fill="${white}"/>`
      : '';
  return `<path d="${shape}" fill="#7A2A30" stroke="${coral.dark}" stroke-width="4" stroke-linejoin="round"/>${teeth}`;
}
