/*
 * Builds four looping scenes as plain data: a list of parts, lowest first, whose key frames run
 * from 0 to the scene's `frames`. The actors' helpers return several parts at once, so they are
 * spread into that list, and what follows covers them, as the book and paws cover Joy. The paw in
 * `highFive` hangs on a part named `joy`, so that name must exist in the same scene. Frame numbers
 * are tied together by hand: three jumps of 28 frames fill 84, and hand and paw meet at frame 20,
 * just as the sparks fade in. Hearts and sparks jump back unseen, at opacity 0.
 */
import { coral, ink, orange, turquoise, white, yellow } from '../palette.mjs';
import { paw } from '../parts/dog.mjs';
import { signer } from '../parts/person.mjs';
import { handSign, rays, set, sparkle, thing } from '../parts/sprites.mjs';
import { wears } from '../pictures/mascots.mjs';
import { box, circle, group, line, oval, put } from '../svg.mjs';
import { movingJoy, movingSigner, swing } from './actors.mjs';

/** @typedef {import('./lottie.mjs').Part} Part */
/** @typedef {import('./lottie.mjs').Scene} Scene */

const colors = [turquoise.main, orange.main, yellow.main, coral.main, turquoise.deep];

/** Paper snippets that fall once through the picture and begin again above. @returns {Part[]} */
const falling = (/** @type {number} */ w, /** @type {number} */ h, /** @type {number} */ frames, count = 14) =>
  Array.from({ length: count }, (_, n) => {
    // Steps of 0.618 of the width, wrapped at 1, spread neighbours far apart without chance, so
    // each run draws the same picture. At a width of 766 the first three land near 77, 550 and
    // 257.
    const x = ((n * 0.618 + 0.1) % 1) * w;
    // Multiplying by 5 shuffles the order of the starts; with 14 snippets each slot is used once,
    // but a count divisible by 5 would make slots repeat. With 84 frames a slot is 3.75 frames, so
    // the last start is 49, and its fall of 34 frames ends at 83, inside the loop. Above about 25
    // snippets the last falls would run past the end.
    const start = Math.round(((n * 5) % count) * (frames / count / 1.6));
    // The remainder stays within the list, so `ink` would only be reached if the list were empty.
    const color = colors[n % colors.length] ?? ink;
    // Box and circle share the centre (x, -27), which is also the pivot, so both spin in place.
    // Even when turned they stay above the top edge, and `h + 80` takes them wholly below the
    // bottom one, which hides the jump back. A full turn of 360 degrees ends at the angle it began
    // with. The number in the name keeps names unique, as parts are looked up by name.
    return {
      name: `snippet ${n}`,
      body: n % 3 ? box(x - 9, -40, 18, 26, 5, color) : circle(x, -27, 11, color),
      pivot: [x, -27],
      turn: [
        [0, 0],
        [frames, n % 2 ? 360 : -360],
      ],
      move: [
        [start, [0, 0]],
        [start + Math.round(frames * 0.4), [n % 2 ? 40 : -40, h + 80]],
      ],
    };
  });

/** Joy jumps for joy. @type {Scene} */
export const celebrating = {
  w: 766,
  h: 720,
  frames: 84,
  parts: [
    ...falling(766, 720, 84),
    {
      name: 'shadow',
      body: oval(383, 694, 150, 14, yellow.light),
      pivot: [383, 694],
      size: swing(84, -0.35, 3, 1),
    },
    ...movingJoy({
      x: 190,
      y: 176,
      scale: 0.635,
      mood: 'laughing',
      frames: 84,
      onHead: wears.partyHat,
      flaps: 3,
      wags: 6,
      body: {
        move: [0, 28, 56]
          .flatMap((from) => [
            [from, [0, 0]],
            [from + 14, [0, -62]],
          ])
          .concat([[84, [0, 0]]]),
        size: [0, 28, 56]
          .flatMap((from) => [
            [from, [1.05, 0.94]],
            [from + 14, [0.98, 1.03]],
          ])
          .concat([[84, [1.05, 0.94]]]),
      },
    }),
  ],
};

/**
 * Spans 300 to 698, so its middle is 499, the x that the turning page pivots on. It leaves a rim
 * of 13 beside the two pages at 313 and 501.
 */
const cover = (/** @type {string} */ color) => box(300, 548, 398, 244, 20, color);
/**
 * Pages are 184 wide. Mirrored about 499, the one at 501 to 685 covers 313 to 497, exactly the
 * outline of the left page; that is why a size of -1 lays the turning page flat on it. Moving a
 * page means moving the pivot too. The first line is coloured like a heading and the fifth is
 * short, like the end of a paragraph.
 */
const page = (/** @type {number} */ x) =>
  box(x, 560, 184, 216, 12, white) +
  [0, 1, 2, 3, 4]
    .map((n) => box(x + 24, 590 + n * 32, n === 4 ? 80 : 136, 11, 5, n === 0 ? turquoise.main : '#D5D7DA'))
    .join('');

/** Joy reads, line by line, and turns a page. @type {Scene} */
export const reading = {
  w: 998,
  h: 836,
  frames: 120,
  parts: [
    { name: 'ground', body: oval(499, 796, 330, 22, yellow.light) },
    ...movingJoy({
      x: 238,
      y: 10,
      scale: 0.86,
      mood: 'neutral',
      frames: 120,
      nod: 4,
      wags: 3,
      flaps: 1,
      onHead: wears.glasses,
      eyes: {
        move: [
          [0, [-9, 9]],
          [34, [9, 9]],
          [42, [-9, 13]],
          [76, [9, 13]],
          [90, [0, 0]],
          [104, [0, 0]],
          [120, [-9, 9]],
        ],
      },
    }),
    { name: 'book', body: cover(turquoise.deep) + page(313) + page(501) + box(493, 556, 12, 226, 6, turquoise.dark) },
    {
      name: 'turning page',
      body: page(501),
      pivot: [499, 668],
      size: [
        [0, [1, 1]],
        [78, [1, 1]],
        [104, [-1, 1]],
        [120, [-1, 1]],
      ],
    },
    {
      name: 'paws',
      body: put(paw, { x: 322, y: 700, scale: 0.95, turn: 12 }) + put(paw, { x: 676, y: 700, scale: 0.95, turn: -12 }),
    },
  ],
};

/** Joy and the woman who signs clap their hands together. @type {Scene} */
export const highFive = {
  w: 954,
  h: 720,
  frames: 72,
  parts: [
    { name: 'ground', body: oval(477, 690, 390, 20, yellow.light) },
    ...movingJoy({
      x: 60,
      y: 96,
      scale: 0.72,
      mood: 'happy',
      frames: 72,
      nod: 6,
      body: {
        turn: [
          [0, 0],
          [20, 5],
          [30, 5],
          [56, 0],
          [72, 0],
        ],
      },
    }),
    {
      name: 'paw',
      body: line('M330,520 L470,380', 66, orange.main) + group('translate(478 366) rotate(44) scale(.95)', paw),
      pivot: [330, 520],
      turn: [
        [0, 80],
        [20, 0],
        [26, 5],
        [34, 0],
        [58, 80],
        [72, 80],
      ],
      on: 'joy',
    },
    {
      name: 'hand',
      body:
        line('M752,460 L700,432', 74, turquoise.deep) +
        set(handSign('raised-hand'), 612, 378, 196, { turn: -58, flip: true }),
      pivot: [960, 560],
      move: [
        [0, [150, 48]],
        [20, [0, 0]],
        [26, [14, 4]],
        [34, [0, 0]],
        [58, [150, 48]],
        [72, [150, 48]],
      ],
    },
    ...[
      rays(520, 356, { from: 96, to: 150, start: -150, end: -30, count: 5, color: turquoise.main, width: 14 }),
      set(sparkle(yellow.main), 420, 190, 62) + set(sparkle(coral.main), 640, 176, 48),
    ].map(
      /** @returns {Part} */ (body, n) => ({
        name: `spark ${n}`,
        body,
        pivot: [520, 356],
        size: [
          [0, 0.3],
          [19, 0.3],
          [30, 1],
          [48, 1.14],
          [72, 1.14],
        ],
        opacity: [
          [0, 0],
          [18, 0],
          [22, 1],
          [38, 1],
          [50, 0],
          [72, 0],
        ],
      }),
    ),
  ],
};

/** "I love you", signed. @type {Scene} */
export const loveYou = {
  w: 954,
  h: 720,
  frames: 90,
  parts: [
    { name: 'ground', body: circle(477, 380, 318, yellow.light) },
    ...[
      [250, 330, 74],
      [700, 250, 92],
      [770, 440, 60],
    ].map(
      /** @returns {Part} */ ([x = 0, y = 0, size = 0], n) => ({
        name: `heart ${n}`,
        body: set(thing('red-heart'), x, y, size),
        pivot: [x, y],
        move: [
          [0, [0, 90]],
          [n * 10, [0, 90]],
          [n * 10 + 60, [n % 2 ? 14 : -14, -70]],
          [90, [0, -70]],
        ],
        size: [
          [n * 10, 0.4],
          [n * 10 + 24, 1],
          [90, 1],
        ],
        opacity: [
          [n * 10, 0],
          [n * 10 + 14, 1],
          [n * 10 + 42, 1],
          [n * 10 + 60, 0],
        ],
      }),
    ),
    ...movingSigner({
      x: 490,
      y: 268,
      scale: 0.98,
      look: { ...signer, face: 'happy' },
      pose: 'loveYou',
      turn: swing(90, 14, 3, -6),
      within: 'M0,0 L954,0 L954,380 L795,380 C795,555.6 652.6,698 477,698 C301.4,698 159,555.6 159,380 L0,380 Z',
    }),
  ],
};
