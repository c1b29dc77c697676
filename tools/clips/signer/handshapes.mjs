import { add, length, mixVec, reach, rotate, scale, sub, unit } from './geometry.mjs';

/**
 * A hand in its own space, one unit long from wrist to the tip of the middle finger:
 * x towards the thumb, y towards the fingertips, z out of the palm.
 * @typedef {import('./geometry.mjs').Vec} Vec
 * @typedef {{ fingers: Vec[][], thumb: Vec[] }} Hand joints from the knuckle to the tip, index finger first
 */

const KNUCKLES = /** @type {Vec[]} */ ([
  [0.165, 0.5, 0],
  [0.055, 0.525, 0],
  [-0.057, 0.505, 0],
  [-0.16, 0.445, 0],
]);
const BONES = [
  [0.215, 0.135, 0.1],
  [0.235, 0.15, 0.1],
  [0.215, 0.14, 0.1],
  [0.165, 0.1, 0.09],
];
const THUMB_ROOT = /** @type {Vec} */ ([0.12, 0.1, 0.04]);
const THUMB_BONES = [0.2, 0.16, 0.125];

/** How far a finger bends in its three joints, in degrees. */
const BENDS = {
  straight: [2, 3, 2],
  soft: [12, 14, 8],
  curved: [35, 42, 25],
  round: [48, 62, 34],
  hooked: [12, 92, 55],
  crooked: [0, 70, 40],
  clawed: [18, 62, 40],
  flapped: [82, 6, 4],
  beaked: [58, 22, 10],
  down: [88, 98, 62],
  forward: [55, 4, 2],
};

/** Directions of the thumb's three bones. @type {Record<string, Vec[]>} */
const THUMBS = {
  side: [
    [0.62, 0.76, 0.12],
    [0.2, 0.97, 0.1],
    [-0.02, 1, 0.05],
  ],
  out: [
    [0.8, 0.58, 0.1],
    [0.9, 0.42, 0],
    [0.97, 0.2, 0],
  ],
  up: [
    [0.82, 0.5, 0.2],
    [1, 0.05, 0],
    [1, -0.14, -0.05],
  ],
  across: [
    [0.25, 0.7, 0.6],
    [-0.6, 0.72, 0.3],
    [-0.9, 0.42, 0],
  ],
  over: [
    [0.35, 0.62, 0.72],
    [-0.28, 0.62, 0.72],
    [-0.85, 0.45, 0.25],
  ],
  beside: [
    [0.76, 0.64, 0.1],
    [0.15, 1, 0.05],
    [-0.05, 1, 0],
  ],
  closing: [
    [0.35, 0.75, 0.55],
    [-0.45, 0.45, 0.75],
    [-1, 0.1, 0],
  ],
  opposed: [
    [0.5, 0.5, 0.72],
    [0.25, 0.62, 0.76],
    [0.1, 0.86, 0.5],
  ],
};

/**
 * @typedef {object} Shape
 * @property {string} fingers four names of `BENDS`, or one for all
 * @property {number | number[]} [spread] degrees between neighbours, or each finger's own lean towards the thumb
 * @property {string} thumb a name of `THUMBS`, or `tip:` and the fingers whose tips it meets
 */

/** @type {Record<string, Shape>} */
const SHAPES = {
  flat: { fingers: 'straight', thumb: 'side' },
  relaxed: { fingers: 'soft curved curved curved', spread: 3, thumb: 'opposed' },
  spread: { fingers: 'straight', spread: 13, thumb: 'out' },
  four: { fingers: 'straight', spread: 11, thumb: 'across' },
  b: { fingers: 'straight', thumb: 'across' },
  fist: { fingers: 'down', thumb: 'over' },
  a: { fingers: 'down', thumb: 'beside' },
  s: { fingers: 'down', thumb: 'closing' },
  thumb: { fingers: 'down', thumb: 'up' },
  index: { fingers: 'straight down down down', thumb: 'over' },
  two: { fingers: 'straight down down down', thumb: 'out' },
  three: { fingers: 'straight straight down down', spread: [9, -9, 0, 0], thumb: 'out' },
  l: { fingers: 'straight down down down', thumb: 'out' },
  u: { fingers: 'straight straight down down', thumb: 'over' },
  v: { fingers: 'straight straight down down', spread: [13, -11, 0, 0], thumb: 'over' },
  w: { fingers: 'straight straight straight down', spread: [15, 0, -15, 0], thumb: 'over' },
  r: { fingers: 'straight straight down down', spread: [-15, 15, 0, 0], thumb: 'over' },
  k: { fingers: 'straight forward down down', spread: [4, -4, 0, 0], thumb: 'opposed' },
  i: { fingers: 'down down down straight', thumb: 'over' },
  y: { fingers: 'down down down straight', spread: [0, 0, 0, -18], thumb: 'out' },
  horns: { fingers: 'straight down down straight', spread: [4, 0, 0, -8], thumb: 'over' },
  love: { fingers: 'straight down down straight', spread: [4, 0, 0, -10], thumb: 'out' },
  feeler: { fingers: 'straight flapped straight straight', spread: 10, thumb: 'out' },
  c: { fingers: 'curved', thumb: 'opposed' },
  smallC: { fingers: 'curved down down down', thumb: 'opposed' },
  o: { fingers: 'round', thumb: 'tip:0,1' },
  claw: { fingers: 'clawed', spread: 13, thumb: 'out' },
  bent: { fingers: 'flapped', thumb: 'side' },
  beak: { fingers: 'beaked', thumb: 'tip:0,1' },
  pinch: { fingers: 'round down down down', thumb: 'tip:0' },
  ring: { fingers: 'round straight straight straight', spread: [0, 2, -8, -17], thumb: 'tip:0' },
  d: { fingers: 'straight round round round', thumb: 'tip:1' },
  e: { fingers: 'hooked', thumb: 'across' },
  hook: { fingers: 'hooked down down down', thumb: 'over' },
  hookedV: { fingers: 'hooked hooked down down', spread: [11, -10, 0, 0], thumb: 'over' },
  m: { fingers: 'forward forward forward down', spread: [26, 0, -26, 0], thumb: 'across' },
  n: { fingers: 'forward forward down down', spread: [17, -17, 0, 0], thumb: 'across' },
  t: { fingers: 'beaked down down down', thumb: 'tip:0' },
  x: { fingers: 'crooked down down down', thumb: 'over' },
};

const rad = Math.PI / 180;

/** @param {number} finger @param {number[]} bend @param {number} lean @returns {Vec[]} */
function bendFinger(finger, bend, lean) {
  const joints = [KNUCKLES[finger]];
  // A finger that bends closes towards the thumb's root, as real ones do.
  const inwards = [-3, 0, 4, 9][finger] * Math.sin(Math.min(90, bend[0]) * rad);
  const sideways = (lean * Math.cos(Math.min(90, bend[0]) * rad) + inwards) * rad;
  const across = rotate([1, 0, 0], [0, 0, 1], -sideways);
  let along = rotate([0, 1, 0], [0, 0, 1], -sideways);
  BONES[finger].forEach((bone, i) => {
    along = rotate(along, across, bend[i] * rad);
    joints.push(add(joints[i], scale(along, bone)));
  });
  return joints;
}

/** @param {Shape} shape @returns {Hand} */
function makeHand({ fingers, spread = 0, thumb }) {
  const names = fingers.split(' ');
  const leans = Array.isArray(spread) ? spread : [1.3, 0.3, -0.75, -1.8].map((k) => k * spread);
  const bent = KNUCKLES.map((_, i) => bendFinger(i, BENDS[names[i] ?? names[0]], leans[i]));
  const place = (/** @type {Vec[]} */ directions) => {
    const joints = [THUMB_ROOT];
    for (const [i, way] of directions.entries()) joints.push(add(joints[i], scale(unit(way), THUMB_BONES[i])));
    return joints;
  };
  if (!thumb.startsWith('tip:')) return { fingers: bent, thumb: place(THUMBS[thumb]) };
  const tips = thumb
    .slice(4)
    .split(',')
    .map((i) => bent[Number(i)][3]);
  const meeting = scale(tips.reduce(add), 1 / tips.length);
  return { fingers: bent, thumb: reach(place(THUMBS.opposed), add(meeting, [0.02, -0.07, 0.03])) };
}

/** Every handshape by name. @type {Record<string, Hand>} */
export const handshapes = Object.fromEntries(Object.entries(SHAPES).map(([name, shape]) => [name, makeHand(shape)]));

/** @param {Vec[]} a @param {Vec[]} b @param {number} t @returns {Vec[]} */
function mixChain(a, b, t) {
  const joints = [mixVec(a[0], b[0], t)];
  for (let i = 1; i < a.length; i++) {
    const bone = sub(a[i], a[i - 1]);
    const way = mixVec(bone, sub(b[i], b[i - 1]), t);
    joints.push(add(joints[i - 1], scale(unit(way), length(bone))));
  }
  return joints;
}

/** The hand on its way from one shape to another. @param {Hand} a @param {Hand} b @param {number} t @returns {Hand} */
export const mixHands = (a, b, t) =>
  t <= 0
    ? a
    : t >= 1
      ? b
      : {
          fingers: a.fingers.map((finger, i) => mixChain(finger, b.fingers[i], t)),
          thumb: mixChain(a.thumb, b.thumb, t),
        };

/** The hand with each stretched finger closed by a share, as if it grasped. @param {Hand} hand @param {(finger: number) => number} share @returns {Hand} */
export const bendFingers = ({ fingers, thumb }, share) => ({
  fingers: fingers.map((finger, i) => {
    const isFolded = finger[3][1] < finger[0][1];
    return isFolded ? finger : mixChain(finger, handshapes.claw.fingers[i], share(i));
  }),
  thumb,
});
