import { easiestElbow } from '../signer/bendArm.mjs';
import { HAND_LENGTH } from '../signer/drawHand.mjs';
import { add, cross, dot, length, scale, sub, unit } from '../signer/geometry.mjs';
import { handshapes } from '../signer/handshapes.mjs';
import { turningOf } from '../signer/turning.mjs';
import { PLACES } from './readSign.mjs';

/**
 * @typedef {import('../signer/geometry.mjs').Vec} Vec
 * @typedef {object} Posture a hand at one stop of its way
 * @property {Vec} wrist
 * @property {import('../signer/turning.mjs').Turning} turning
 * @property {import('../signer/handshapes.mjs').Hand} hand
 * @property {Vec} elbow see `bendArm`
 * @property {string} [play] a movement on the spot
 */

/** How far a word like "up" moves the hand, in pixels. */
const STEP = 42;
const PALM_CENTRE = /** @type {Vec} */ ([0, 0.42, 0.04]);
const ON_BODY = new Set(['collar', 'heart', 'chest', 'shoulder', 'across', 'belly', 'hip']);
const ON_HEAD = new Set(['crown', 'forehead', 'temple', 'eye', 'nose', 'cheek', 'ear', 'mouth', 'chin']);
const BESIDE_HEAD = new Set(['crown', 'forehead', 'temple', 'eye', 'nose', 'cheek', 'ear']);

/** The arm hanging down, its hand below the picture. @param {number} side @returns {Posture} */
export const atRest = (side) => ({
  wrist: [side * 68, 356, 24],
  turning: turningOf([0, 1, 0], [-side, 0, 0]),
  hand: handshapes.relaxed,
  elbow: [side * 0.55, 0.1, -0.85],
});

/** Words left out stay as they were at the stop before. @param {import('./readSign.mjs').Way} way @param {number} side @returns {Posture[]} */
export function posturesOf({ stops }, side) {
  let now = { shape: 'relaxed', point: 'up', palm: 'fore', place: 'front', touch: '' };
  let shift = /** @type {Vec} */ ([0, 0, 0]);
  let centre = /** @type {Vec | undefined} */ (undefined);
  return stops.map(({ moves, play, ...words }) => {
    if (words.place) {
      shift = [0, 0, 0];
      centre = undefined;
      now.touch = '';
    }
    now = { ...now, ...words };
    const move = moves.map(([names, far]) => scale(seen(direction(names, side)), far * STEP)).reduce(add, [0, 0, 0]);
    shift = add(shift, move);

    const byTips = ON_BODY.has(now.place) ? now.palm !== 'back' : ON_HEAD.has(now.place) && !now.point.includes('fore');
    const touch = now.touch || (byTips ? 'tips' : 'palm');
    const coversFace = touch === 'tips' && BESIDE_HEAD.has(now.place) && length(shift) < STEP;
    const { along, palm, inSpace } = turned(now.point, now.palm, coversFace, side);
    // A hand arrives with the part that touches; from there on it moves and turns about its middle.
    const [out, down, fore] = PLACES[now.place];
    const toCentre = inSpace(PALM_CENTRE);
    const arrival = sub(
      [side * out, down, fore],
      sub(inSpace(touch === 'tips' ? longestTip(now.shape) : PALM_CENTRE), toCentre),
    );
    centre = add(centre ?? arrival, move);
    const wrist = sub(centre, toCentre);
    wrist[2] = Math.max(wrist[2], 22);
    const elbow = easiestElbow(side, wrist, along);
    return { wrist, turning: turningOf(along, palm), hand: handshapes[now.shape], elbow, play };
  });
}

/** The hand's axes, and the way from its wrist to a point of it. @param {string} point @param {string} palmWay @param {boolean} coversFace @param {number} side */
function turned(point, palmWay, coversFace, side) {
  const along = unit(add(direction(point, side), lean(point, coversFace, side)));
  // A palm never looks quite straight up or down: the hand then turns over by way of the thumb's side, as arms do.
  const rough = add(direction(palmWay, side), [-side * 0.14, 0, 0]);
  const palm = unit(sub(rough, scale(along, dot(rough, along))));
  const thumbward = scale(cross(palm, along), -side);
  const inSpace = (/** @type {Vec} */ [x, y, z]) =>
    scale(add(add(scale(thumbward, x), scale(along, y)), scale(palm, z)), HAND_LENGTH);
  return { along, palm, inSpace };
}

/** A way straight towards the viewer wouldn't show: it leads down a little as well. @param {Vec} way @returns {Vec} */
const seen = ([x, y, z]) => [x, y + z * 0.45, z];

/** @param {string} names "up-in", seen by the signer @param {number} side @returns {Vec} */
function direction(names, side) {
  /** @type {Record<string, Vec>} */
  const axes = {
    up: [0, -1, 0],
    down: [0, 1, 0],
    fore: [0, 0, 1],
    back: [0, 0, -1],
    in: [-side, 0, 0],
    out: [side, 0, 0],
  };
  const parts = names.split('-').map((name) => axes[name]);
  return unit(parts.reduce(add));
}

/**
 * What makes a hand easier to see: one that points straight ahead shows a little of its length, and one at the face comes
 * from the side and leaves the face free.
 * @param {string} point @param {boolean} coversFace @param {number} side @returns {Vec}
 */
function lean(point, coversFace, side) {
  if (point === 'fore') return [-side * 0.42, 0.3, 0];
  if (point.includes('fore')) return [0, -0.1, -0.35];
  return coversFace && point === 'up' ? [-side * 1.1, 0, 0] : [0, 0, 0];
}

/** The fingertip that reaches farthest, in the hand's own space. @param {string} shape @returns {Vec} */
function longestTip(shape) {
  const { fingers, thumb } = handshapes[shape];
  return [...fingers.map((finger) => finger[3]), thumb[3]].reduce((a, b) => (length(b) > length(a) + 0.02 ? b : a));
}
