/*
 * Builds a dog as SVG markup, from the head alone to the whole sitting figure. A mood is a key
 * into four tables, for ear turns, eyes, brows and mouths, so a new mood needs an entry in each.
 * Shapes joined later paint over earlier ones, which makes the order of joining the stacking
 * order. The head has its own coordinates, and sittingDog scales and moves it onto the body.
 */
import { brown, coral, ink, orange, turquoise, white, yellow } from '../palette.mjs';
import { both, circle, faint, group, line, oval, path, put } from '../svg.mjs';

const coat = orange.main;
const coatShade = orange.deep;
const ear = brown.main;
const earInside = brown.deep;
/**
 * Shared by the face, the belly and the paws, so a change here recolours all three.
 */
const cream = yellow.pale;

/** @typedef {'neutral' | 'happy' | 'laughing' | 'curious' | 'sad' | 'surprised'} Mood */

/** How far the ears swing up (degrees), left and right. @type {Record<Mood, [number, number]>} */
const earTurn = {
  neutral: [0, 0],
  happy: [24, 24],
  laughing: [34, 34],
  curious: [30, -4],
  sad: [-16, -16],
  surprised: [42, 42],
};

/**
 * The ear is drawn with its root near the origin, so the turn swings it about the place where it
 * joins the head.
 */
const oneEar = (/** @type {number} */ turn) =>
  put(
    path('M-22,-18 C-70,-44 -122,-14 -128,48 C-132,104 -104,146 -70,140 C-30,132 -12,70 16,28 Z', ear) +
      path('M-88,26 C-108,56 -104,108 -78,112 C-56,112 -52,70 -40,40 C-52,12 -74,8 -88,26 Z', earInside),
    { x: -112, y: -98, turn },
  );

const eye = circle(0, 0, 19, ink) + circle(6, -7, 6.5, white);
const eyes = {
  neutral: both(put(eye, { x: -70, y: -18 })),
  happy: both(put(eye, { x: -70, y: -18 })),
  laughing: both(line('M-92,-10 Q-70,-40 -48,-10', 10)),
  curious: both(put(eye, { x: -70, y: -18 })),
  sad: both(put(eye, { x: -68, y: -10, scale: 0.95 })),
  surprised: both(put(eye, { x: -72, y: -22, scale: 1.22 })),
};
const brow = (/** @type {string} */ d) => line(d, 10, brown.deep);
/**
 * The curious brows are two separate strokes because they differ: the left one is raised to match
 * the ear that lifts by 30 degrees.
 */
const brows = {
  neutral: both(brow('M-88,-60 Q-72,-70 -56,-64')),
  happy: both(brow('M-90,-66 Q-74,-80 -56,-70')),
  laughing: both(brow('M-92,-62 Q-74,-78 -56,-66')),
  curious: brow('M-92,-76 Q-74,-92 -54,-80') + brow('M56,-56 Q72,-62 88,-52'),
  sad: both(brow('M-94,-44 Q-76,-50 -58,-64')),
  surprised: both(brow('M-92,-82 Q-74,-98 -54,-86')),
};

const nose =
  path('M-30,22 C-32,8 -16,4 0,4 C16,4 32,8 30,22 C28,38 10,48 0,48 C-10,48 -28,38 -30,22 Z', ink) +
  oval(-9, 15, 9, 4.5, '#4A6270');
const smile = line('M0,46 V62 M-46,64 Q-38,86 -16,82 Q-2,78 0,62 Q2,78 16,82 Q38,86 46,64', 8);
/**
 * A larger depth lowers the jaw while the upper lip stays in place. At depth 30 the mouth ends at
 * y = 122 and the tongue at 120, which leaves a dark rim below it. The tongue's upper edge sinks
 * by only 0.45 of the depth, so a wider mouth shows more tongue.
 */
const openMouth = (/** @type {number} */ depth) =>
  path(`M-48,64 Q0,84 48,64 Q50,${84 + depth} 0,${92 + depth} Q-50,${84 + depth} -48,64 Z`, ink) +
  path(
    `M-26,${88 + depth * 0.45} Q0,${70 + depth * 0.45} 26,${88 + depth * 0.45} Q24,${88 + depth} 0,${90 + depth} Q-24,${88 + depth} -26,${88 + depth * 0.45} Z`,
    coral.main,
  ) +
  line('M0,46 V70 M-54,60 Q-46,68 -38,67 Q0,82 38,67 Q46,68 54,60', 8);
/**
 * The line from the nose starts at y = 46, just inside the nose, which reaches down to 48 and is
 * painted after the mouth, so the join stays hidden.
 */
const mouths = {
  neutral: smile,
  happy: openMouth(30),
  laughing: openMouth(36),
  curious: line('M0,46 V62 M-30,74 Q-16,84 0,62 Q14,82 34,68', 8),
  sad: line('M0,46 V62 M-36,92 Q-20,70 0,70 Q20,70 36,92', 8),
  surprised: line('M0,46 V58', 8) + oval(0, 84, 17, 21, ink) + oval(0, 94, 10, 9, coral.main),
};

/** What Joy's head is made of, around the point between her eyes. */
export function headPieces(/** @type {Mood} */ mood = 'neutral') {
  // The right ear is the left one mirrored, so a positive turn lifts either. The order of the keys
  // returned below matters: dogHead joins the values as they come, which puts the ears behind the
  // skull and the muzzle on top.
  const [left, right] = earTurn[mood];
  return {
    leftEar: oneEar(left),
    rightEar: group('scale(-1 1)', oneEar(right)),
    skull: [
      path(
        'M0,-160 C96,-160 152,-104 160,-22 C170,84 112,152 0,152 C-112,152 -170,84 -160,-22 C-152,-104 -96,-160 0,-160 Z',
        coat,
      ),
      path(
        'M0,-160 C24,-160 26,-92 34,-46 C42,-8 106,2 106,60 C106,112 58,136 0,136 C-58,136 -106,112 -106,60 C-106,2 -42,-8 -34,-46 C-26,-92 -24,-160 0,-160 Z',
        cream,
      ),
      both(faint(oval(-122, 42, 22, 15, coral.main), 0.35)),
    ].join(''),
    eyes: eyes[mood],
    muzzle: brows[mood] + mouths[mood] + nose,
  };
}

/** Joy's head, about 480 wide and 330 high. */
export const dogHead = (/** @type {Mood} */ mood = 'neutral', extra = '') =>
  Object.values(headPieces(mood)).join('') + extra;

export const paw =
  path('M-40,0 C-40,-30 40,-30 40,0 C44,26 -44,26 -40,0 Z', cream) + line('M-13,-2 V12 M13,-2 V12', 6, yellow.main);

/**
 * These are in the coordinates of the sitting body, not of the head. Both start well inside the
 * body, which is painted afterwards and covers the root.
 */
const tails = {
  low: 'M420,760 C510,780 586,740 588,660 C588,626 550,622 544,652 C534,696 480,700 420,684 Z',
  high: 'M420,740 C530,730 600,650 580,548 C572,516 532,520 532,552 C530,620 480,660 400,660 Z',
};
export const tail = (/** @type {keyof typeof tails} */ pose) => path(tails[pose], coat);

/** Joy's sitting body without head and tail. */
export const sittingBody = group(
  'translate(304 0)',
  oval(0, 404, 128, 86, coat),
  path(
    'M0,350 C126,350 176,560 182,690 C188,790 130,806 0,806 C-130,806 -188,790 -182,690 C-176,560 -126,350 0,350 Z',
    coat,
  ),
  path('M0,432 C76,432 96,510 88,570 C80,640 44,672 0,672 C-44,672 -80,640 -88,570 C-96,510 -76,432 0,432 Z', cream),
  both(
    path('M-200,724 C-200,640 -124,612 -102,690 C-90,740 -98,800 -136,804 C-184,806 -200,780 -200,724 Z', coatShade),
  ),
  both(line('M-96,650 C-92,700 -94,740 -94,780', 7, coatShade)),
  line('M0,690 V786', 7, coatShade),
  both(put(paw, { x: -156, y: 800, scale: 0.92 }) + put(paw, { x: -50, y: 800, scale: 1.12 })),
  path(
    'M-124,380 C-60,430 60,430 124,380 C136,390 140,410 134,424 C70,482 -70,482 -134,424 C-140,410 -136,390 -124,380 Z',
    turquoise.main,
  ),
  circle(0, 474, 25, yellow.main) + circle(0, 474, 9, yellow.dark),
);

/** Where the head sits on the body, and how large. */
export const headPlace = { x: 304, y: 232, scale: 1.2 };

/** Joy sitting, about 600 × 830. */
export const sittingDog = (/** @type {Mood} */ mood = 'neutral', { turn = 0, extra = '', wag = false } = {}) =>
  tail(wag ? 'high' : 'low') + sittingBody + put(dogHead(mood, extra), { ...headPlace, turn });
