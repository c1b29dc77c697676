/*
 * Builds the onboarding slides once, when the module loads, as scenes of 836 by 1050 that loop.
 * Each function lists its parts from the lowest to the topmost, so the phone comes first and the
 * finger last. One tap frame sets the rhythm of a scene: the finger arrives shortly before it, and
 * the keys of whatever it touches are written by hand to follow it, so they must be shifted
 * together. `withWords` chooses between the two variants of a slide, but part names use the words
 * in both. What appears during a loop fades out or returns to its first size before the end.
 */
import { card } from '../compose.mjs';
import { coral, green, grey, ink, orange, purple, turquoise, white, yellow } from '../palette.mjs';
import { signer } from '../parts/person.mjs';
import { inPaperTones } from '../parts/recolor.mjs';
import { handSign, icon, joysHead, set, thing, tight, words } from '../parts/sprites.mjs';
import { box, circle } from '../svg.mjs';
import { movingSigner, swing } from './actors.mjs';

/** @typedef {import('./lottie.mjs').Part} Part */
/** @typedef {import('./lottie.mjs').Scene} Scene */
/** @typedef {import('./lottie.mjs').Point} Point */

const size = { w: 836, h: 1050 };

/**
 * The screen lies 22 inside the case on all sides, from x 150 to 686 and y 32 to 1018, and is
 * centred on 418, half the slide's width. Contents must keep within those bounds, since nothing
 * clips them to the screen. Three slides share this one object.
 */
const phone = {
  name: 'phone',
  body: box(128, 10, 580, 1030, 84, ink) + box(150, 32, 536, 986, 64, white) + box(348, 52, 140, 22, 11, ink),
};

/** A field with a text or, for those who read no English, a bar in its place. */
const label = (
  /** @type {string | undefined} */ text,
  /** @type {number} */ x,
  /** @type {number} */ y,
  letters = 34,
  color = ink,
) => (text ? words(text, x, y + letters * 0.36, letters, color) : box(x - 62, y - 9, 124, 18, 9, grey.main));

/** A finger that comes from below, taps a point and leaves. @returns {Part} */
const tap = (
  /** @type {number} */ x,
  /** @type {number} */ y,
  /** @type {number} */ at,
  /** @type {number} */ frames,
) => ({
  name: 'finger',
  body: set(handSign('backhand-index-pointing-up'), x + 16, y + 96, 200),
  pivot: [x, y + 190],
  move: [
    [0, [150, 420]],
    [at - 26, [150, 420]],
    [at - 4, [0, 0]],
    [at + 10, [0, 0]],
    [at + 34, [150, 420]],
    [frames, [150, 420]],
  ],
  size: [
    [at - 4, 1],
    [at, 0.9],
    [at + 5, 1],
  ],
  opacity: [
    [at - 26, 0],
    [at - 18, 1],
    [at + 20, 1],
    [at + 34, 0],
  ],
});

/** Comes up with a little bounce and stays to the end. */
const popping = (/** @type {Point} */ pivot, /** @type {number} */ at) => ({
  pivot,
  size: /** @type {[number, number][]} */ ([
    [at, 0],
    [at + 9, 1.12],
    [at + 15, 1],
  ]),
});

/**
 * The ground and the signer's mask are both worked out from this, so they move together. It spans
 * 188 to 648, which centres it on the phone.
 */
const film = { x: 188, y: 116, w: 460, h: 404 };
/**
 * The corner radius of 36 is repeated in the mask of `filmSigner`; change both, or the signer's
 * lower corners no longer match the ground.
 */
const filmGround = { name: 'film', body: box(film.x, film.y, film.w, film.h, 36, yellow.light) };
/**
 * The mask runs along the film's edges, from (188, 116) to (648, 520), and rounds only the two
 * lower corners, where the body is cut off. It is written with M, L, Q and Z because the reader of
 * outlines knows no commands but these and C. `turn` should end on the value it starts with, or
 * the arm jumps when the loop begins again.
 */
const filmSigner = (/** @type {import('../parts/person.mjs').Pose} */ pose, /** @type {Part['turn']} */ turn) =>
  movingSigner({
    x: film.x + film.w / 2 + 14,
    y: film.y + 150,
    scale: 0.62,
    look: { ...signer, face: 'happy' },
    pose,
    turn,
    within: `M${film.x},${film.y} L${film.x + film.w},${film.y} L${film.x + film.w},${film.y + film.h - 36} Q${film.x + film.w},${film.y + film.h} ${film.x + film.w - 36},${film.y + film.h} L${film.x + 36},${film.y + film.h} Q${film.x},${film.y + film.h} ${film.x},${film.y + film.h - 36} Z`,
  });

/** What belongs to a language, around the woman who signs. @returns {Scene} */
function culture(/** @type {boolean} */ withWords) {
  // The order is the order of appearance. Each row holds the picture, the word, the centre and the
  // colour of the disc; the word names the part even when it isn't written.
  const topics = /** @type {const} */ ([
    ['globe-showing-europe-africa', 'Culture', 160, 210, turquoise.light],
    ['open-book', 'Grammar', 676, 210, coral.light],
    ['performing-arts', 'Stories', 150, 836, purple.light],
    ['speech-balloon', 'Small talk', 686, 836, green.light],
  ]);
  // The signer's mask is open across the full width down to y 520, then follows the lower half of
  // the ground's circle, so arms may reach beyond the disc while the body ends at its rim. Topics
  // pop up 16 frames apart, at 8, 24, 40 and 56. Of `swing` only the frame numbers are used here;
  // the heights alternate between 0 and -12 to make the topics float.
  return {
    ...size,
    frames: 150,
    parts: [
      { name: 'ground', body: circle(418, 520, 350, yellow.light) },
      ...movingSigner({
        x: 430,
        y: 400,
        scale: 1.06,
        look: { ...signer, face: 'happy' },
        pose: 'wave',
        turn: swing(150, 16, 5, -8),
        within: 'M0,0 L836,0 L836,520 L768,520 C768,713.3 611.3,870 418,870 C224.7,870 68,713.3 68,520 L0,520 Z',
      }),
      ...topics.map(([picture, word, x, y, ground], n) => ({
        name: word,
        body:
          circle(x, y, 104, white) +
          circle(x, y, 94, ground) +
          set(thing(picture), x, y, 120) +
          (withWords ? box(x - 100, y + 78, 200, 56, 28, white) + words(word, x, y + 118, 34) : ''),
        ...popping([x, y], 8 + n * 16),
        move: swing(150, 0).map(([frame], at) => /** @type {[number, Point]} */ ([frame, [0, at % 2 ? -12 : 0]])),
      })),
    ],
  };
}

/** Collections to choose from; one is tapped. @returns {Scene} */
function collections(/** @type {boolean} */ withWords) {
  // The position in this list decides the place in the grid, row by row, and `chosen` counts along
  // it from 0.
  const shown = /** @type {const} */ ([
    ['Animals', 'lion', turquoise.light],
    ['Food', 'hamburger', yellow.light],
    ['Travel', 'luggage', green.light],
    ['Sports', 'soccer-ball', coral.light],
    ['Nature', 'deciduous-tree', purple.light],
    ['Music', 'guitar', orange.light],
  ]);
  // Index 3 is Sports, at the right of the second row. Tile, badge and finger all follow this
  // number.
  const chosen = 3;
  // Centres of a grid two wide: columns at 302 and 534, rows at 296, 540 and 784. For 3 this gives
  // 302 + 232 and 296 + 244, so (534, 540). Tiles of 212 by 218 leave gaps of 20 and 26.
  const at = (/** @type {number} */ n) => /** @type {Point} */ ([302 + (n % 2) * 232, 296 + Math.floor(n / 2) * 244]);
  const [x, y] = at(chosen);
  // The finger taps at 60, the tile gives way until 61 and swells until 72, and the badge pops up
  // from 64. The badge needs no opacity before 112, as its size of 0 hides it until then; it is
  // gone by 124, before the loop restarts.
  return {
    ...size,
    frames: 130,
    parts: [
      phone,
      {
        name: 'search',
        body: box(188, 100, 460, 56, 28, grey.pale) + set(icon('magnifying-glass-bold', grey.deep), 222, 128, 34),
      },
      ...shown.map(([word, picture, ground], n) => {
        const [cx, cy] = at(n);
        // Only the chosen tile gets a `size`; the others keep the steady default of 1. At 1.08 it
        // grows by about 8 at each side, less than the gap of 20, so it doesn't touch its
        // neighbour. Without words the label becomes a grey bar, so the layout stays the same.
        return {
          name: word,
          body:
            box(cx - 106, cy - 106, 212, 218, 32, ground) +
            set(thing(picture), cx, cy - 22, 116) +
            label(withWords ? word : undefined, cx, cy + 76),
          pivot: at(n),
          ...(n === chosen
            ? {
                size: /** @type {[number, number][]} */ ([
                  [56, 1],
                  [61, 0.94],
                  [72, 1.08],
                  [112, 1.08],
                  [130, 1],
                ]),
              }
            : {}),
        };
      }),
      {
        name: 'chosen',
        body:
          circle(x + 96, y - 96, 40, white) +
          circle(x + 96, y - 96, 33, green.main) +
          set(icon('check-bold', white), x + 96, y - 96, 40),
        ...popping([x + 96, y - 96], 64),
        opacity: [
          [112, 1],
          [124, 0],
        ],
      },
      tap(x, y, 60, 130),
    ],
  };
}

/** A sign, four answers, the right one is tapped. @returns {Scene} */
function quiz(/** @type {boolean} */ withWords) {
  const answers = /** @type {const} */ ([
    ['House', 'house'],
    ['Love', 'red-heart'],
    ['Cat', 'cat-face'],
    ['Apple', 'red-apple'],
  ]);
  // Must point at the answer that fits the pose given to `filmSigner`: here Love, for `loveYou`.
  // Nothing checks that the two agree.
  const right = 1;
  // Cards start at 646 - 96 = 550, which is 30 below the film, and the second row ends at 956,
  // still on the screen.
  const at = (/** @type {number} */ n) => /** @type {Point} */ ([302 + (n % 2) * 232, 646 + Math.floor(n / 2) * 214]);
  const [x, y] = at(right);
  // Draws a card either plain or in green at the same place, so that one can cover the other
  // exactly. Here words replace the pictures instead of joining them. An index outside the list
  // would show the first answer.
  const option = (/** @type {number} */ n, /** @type {string} */ edge, /** @type {string} */ fill) => {
    const [cx, cy] = at(n);
    const [word, picture] = answers[n] ?? answers[0];
    return (
      card(cx - 106, cy - 96, 212, 192, 32, fill, edge, 7) +
      (withWords ? words(word, cx, cy + 14, 42) : set(thing(picture), cx, cy, 118))
    );
  };
  // All four plain cards are one still part. The right one is drawn again in green above them and
  // fades in from 62, the frame of the tap; by 138 it has faded out and the plain card shows again
  // for the next round.
  return {
    ...size,
    frames: 140,
    parts: [
      phone,
      filmGround,
      ...filmSigner('loveYou', swing(140, 12, 4, -6)),
      { name: 'answers', body: answers.map((_, n) => option(n, grey.light, white)).join('') },
      {
        name: 'right answer',
        body: option(right, green.main, green.pale),
        pivot: [x, y],
        opacity: [
          [62, 0],
          [66, 1],
          [128, 1],
          [138, 0],
        ],
        size: [
          [62, 0.96],
          [72, 1.05],
          [82, 1],
        ],
      },
      {
        name: 'praise',
        body: set(joysHead('laughing'), 600, 470, 210),
        ...popping([600, 540], 74),
        opacity: [
          [126, 1],
          [138, 0],
        ],
      },
      tap(x, y, 62, 140),
    ],
  };
}

/** The turtle makes the signer slow. @returns {Scene} */
function slowMode() {
  // The middle of the turtle's button, shared by both its states and the finger. It lies 148 left
  // of the phone's centre, as the arrow button at 566 lies 148 right of it.
  const [x, y] = [270, 850];
  // The switched-off turtle is a copy with only its drawing recoloured, so it keeps its measures
  // and the two states lie exactly on each other.
  const button = (/** @type {string} */ ground, /** @type {boolean} */ on) => {
    const turtle = tight(thing('turtle').body);
    return circle(x, y, 84, ground) + set(on ? turtle : { ...turtle, body: inPaperTones(turtle.body) }, x, y, 116);
  };
  // Twelve keys, 6 frames apart, from 0 to 66. Even ones stand at -12 and odd ones at 14, so the
  // last is 14 and the slow part can go on with -12.
  const fast = /** @type {[number, number][]} */ (Array.from({ length: 12 }, (_, n) => [n * 6, n % 2 ? 14 : -12]));
  // Swings now take 32 frames instead of 6. The keys must start after 66, since both lists are
  // joined and frames have to rise; the last value equals the very first, -12, which closes the
  // loop.
  const slow = /** @type {[number, number][]} */ ([
    [72, -12],
    [104, 14],
    [136, -12],
    [168, 14],
    [180, -12],
  ]);
  // The grey button stays below all the time, and the coloured one fades in over it from 64, when
  // the finger taps. The signer slows down from 72, just after the button is fully lit at 68.
  return {
    ...size,
    frames: 180,
    parts: [
      phone,
      filmGround,
      ...filmSigner('wave', [...fast, ...slow]),
      {
        name: 'texts',
        body:
          box(268, 566, 300, 30, 15, grey.light) +
          box(188, 640, 460, 84, 42, grey.pale) +
          box(250, 671, 180, 22, 11, grey.main) +
          circle(566, 850, 84, yellow.main) +
          set(icon('arrow-right-bold', ink), 566, 850, 84),
      },
      { name: 'normal', body: button(grey.light, false) },
      {
        name: 'slow',
        body: button(turquoise.main, true),
        pivot: [x, y],
        opacity: [
          [64, 0],
          [68, 1],
          [172, 1],
          [180, 0],
        ],
        size: [
          [64, 0.92],
          [74, 1.1],
          [82, 1],
        ],
      },
      tap(x, y, 64, 180),
    ],
  };
}

/** A word spelled by hand. @returns {Scene} */
function fingerspelling() {
  // Spells BABY, read row by row. B occurs twice, which is why part names carry a number: parts
  // are found by name, and equal names would get the same index.
  const letters = /** @type {const} */ ([
    ['B', 'raised-hand', turquoise.light],
    ['A', 'raised-fist', coral.light],
    ['B', 'raised-hand', turquoise.light],
    ['Y', 'call-me-hand', yellow.light],
  ]);
  return {
    ...size,
    frames: 140,
    parts: letters.map(([letter, shape, ground], n) => {
      // Centres are 226 and 610 across, 290 and 750 down. Cards of 344 by 420 thus have 40 between
      // them both ways, room enough for the swelling to 1.06.
      const [x, y] = [226 + (n % 2) * 384, 290 + Math.floor(n / 2) * 460];
      // Starts at 8, 32, 56 and 80. A card takes 24 frames to swell and settle, so the next begins
      // just as it comes to rest.
      const start = 8 + n * 24;
      // After its turn a card shrinks slowly back to 0.94 by frame 140, the size that it has at
      // frame 0, so the loop has no jump.
      return {
        name: `${n + 1} ${letter}`,
        body:
          box(x - 172, y - 210, 344, 420, 56, ground) +
          set(handSign(shape), x, y - 46, 236) +
          words(letter, x, y + 176, 104),
        pivot: /** @type {Point} */ ([x, y]),
        size: /** @type {[number, number][]} */ ([
          [start, 0.94],
          [start + 10, 1.06],
          [start + 24, 1],
          [140, 0.94],
        ]),
      };
    }),
  };
}

/** What the slides of onboarding explain. */
export const slides = {
  Lottie_chooseCollection: collections(false),
  Lottie_chooseCollection_wText: collections(true),
  Lottie_cultureGrammarEtc: culture(false),
  Lottie_cultureGrammarEtc_wText: culture(true),
  Lottie_fingerspelling: fingerspelling(),
  Lottie_quizTask: quiz(false),
  Lottie_quizTask_wText: quiz(true),
  Lottie_slowMode: slowMode(),
};
