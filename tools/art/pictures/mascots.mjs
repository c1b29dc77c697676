/*
 * Draws the mascot pictures, Joy alone, with things or with the signer, as functions from width
 * and height to SVG markup. It also exports what Joy wears, which encouragement.mjs uses too.
 * Those pieces are in the units of her head, with negative y above its origin, and go in through
 * the extra option of joy, while everything placed with set in a picture is measured in that
 * picture's own w and h. Markup is joined in painting order, so a later piece covers an earlier
 * one.
 */
import { alone } from '../compose.mjs';
import { coral, grey, ink, turquoise, white, yellow } from '../palette.mjs';
import { dogHead } from '../parts/dog.mjs';
import { signer, standing } from '../parts/person.mjs';
import {
  confetti,
  joy,
  joysHead,
  portrait,
  rays,
  risingFrom,
  set,
  signerIn,
  sparkle,
  thing,
} from '../parts/sprites.mjs';
import { both, circle, group, line, oval, path } from '../svg.mjs';

/** @typedef {import('../compose.mjs').Picture} Picture */

/** What Joy wears, in the place of her head. */
export const wears = {
  glasses: both(
    `<circle cx="-70" cy="-16" r="44" fill="${white}" fill-opacity=".25" stroke="${ink}" stroke-width="11"/>${line('M-26,-20 Q-14,-30 0,-30 M-114,-24 L-150,-34', 11)}`,
  ),
  beard:
    path(
      'M-104,44 C-130,150 -70,226 0,232 C70,226 130,150 104,44 C84,70 54,60 40,56 C20,70 -20,70 -40,56 C-54,60 -84,70 -104,44 Z',
      grey.light,
    ) +
    line('M-34,76 Q0,96 34,76', 8, ink) +
    line('M-60,130 Q-50,170 -30,190 M60,130 Q50,170 30,190 M0,130 V200', 7, grey.main),
  graduationCap: set(thing('graduation-cap'), 6, -170, 300),
  partyHat: group(
    'translate(0 -150) rotate(8)',
    path('M-58,14 L0,-140 L58,14 Q0,36 -58,14 Z', turquoise.main) +
      line('M-40,-26 Q0,-8 34,-46 M-20,-80 Q0,-70 18,-92', 14, yellow.main) +
      circle(0, -142, 22, coral.main),
  ),
};

/**
 * The smaller of two limits sets each size, so neither sprite outgrows a wide or a tall picture.
 * At 600 × 400 the dog is 296 wide (0.74 of the height, as 0.62 of the width would be 372) and the
 * sprite 232, and they just meet at x 352. In a square they overlap a little, with the sprite in
 * front.
 */
const beside = (
  /** @type {import('../parts/sprites.mjs').Sprite} */ dog,
  /** @type {import('../parts/sprites.mjs').Sprite} */ sprite,
) =>
  /** @type {Picture} */ (
    (w, h) =>
      set(dog, w * 0.34, h / 2, Math.min(w * 0.62, h * 0.74)) +
      set(sprite, w * 0.78, h * 0.68, Math.min(w * 0.4, h * 0.58))
  );

/** Joy's round picture; her head is equally large in every mood. */
const bead = (/** @type {import('../parts/dog.mjs').Mood} */ mood) =>
  /** @type {Picture} */ (
    (w, h) =>
      circle(w / 2, h / 2, w / 2, turquoise.light) +
      group(`translate(${w / 2} ${h * 0.52}) scale(${w / 590})`, dogHead(mood))
  );

/** Joy with a bright idea at her top left. */
const lookingUpLeft = (/** @type {import('../parts/sprites.mjs').Sprite} */ dog) =>
  /** @type {Picture} */ (
    (w, h) =>
      set(dog, w * 0.54, h * 0.54, Math.min(w * 0.88, h * 0.72)) +
      rays(w * 0.46, h * 0.36, { from: w * 0.4, to: w * 0.455, start: -156, end: -116, count: 3, width: w * 0.022 })
  );

/**
 * The turn is handed to set as an option and stays 0 unless given, as in the reading picture
 * below.
 */
const openBook = (/** @type {number} */ x, /** @type {number} */ y, /** @type {number} */ width, turn = 0) =>
  set(thing('open-book'), x, y, width, { turn });

/** @type {Record<string, Picture>} */
export const mascotPictures = {
  Illustration_ChatLessonBead_DogHappy: bead('happy'),
  Illustration_ChatLessonBead_DogNormal: bead('neutral'),
  Illustration_ChatLessonBead_DogSad: bead('sad'),
  Illustration_ChatLessonBead_WomanHappy: alone(portrait({ ...signer, face: 'happy' }, yellow.light)),
  Illustration_ChatLessonBead_WomanNormal: alone(portrait(signer, yellow.light)),
  Illustration_ChatLessonBead_WomanSad: alone(portrait({ ...signer, face: 'sad' }, yellow.light)),

  Illustration_Dog_Neutral: alone(joy('neutral')),
  Illustration_Dog_Happy1: alone(joy('happy', { wag: true })),
  Illustration_Dog_Happy1_TL: lookingUpLeft(joy('happy', { wag: true })),
  Illustration_Dog_Happy2: alone(joy('laughing', { wag: true })),
  Illustration_Dog_Curious: alone(joy('curious', { turn: 9 })),
  Illustration_Dog_Curious_TL: lookingUpLeft(joy('curious', { turn: 9 })),
  Illustration_Dog_Surprised: alone(joy('surprised')),
  Illustration_Dog_Sad: alone(joy('sad', { turn: -4 })),
  Illustration_DogModularFront_Glasses: alone(joy('neutral', { extra: wears.glasses })),
  Illustration_DogModularFront_Beird: alone(joy('neutral', { extra: wears.beard })),
  // The cap sits at -170 in the head's units, well above it, so Joy is placed a little under the
  // middle instead of going through alone.
  Illustration_DogModularFront_Education: (w, h) =>
    set(joy('happy', { extra: wears.graduationCap }), w / 2, h * 0.54, w * 0.96),
  // Joy stands low, at 0.62, to free the top for the bubble and hearts. The red heart shares the
  // bubble's x and must follow it in the string to show on it; move one and the other has to move
  // along.
  Illustration_DogModularFront_SocialLife: (w, h) =>
    set(joy('neutral'), w / 2, h * 0.62, w * 0.9) +
    set(thing('speech-balloon'), w * 0.32, h * 0.13, w * 0.42) +
    set(thing('red-heart'), w * 0.32, h * 0.115, w * 0.17) +
    set(thing('two-hearts'), w * 0.72, h * 0.17, w * 0.26),
  // The books are part of Joy's extra, at -236 in her head's units, so they keep their place over
  // her when she is moved or resized. The sparkles have fixed sizes and do not grow with the
  // picture.
  Illustration_Dog_BookAboveHead: (w, h) =>
    set(joy('laughing', { extra: set(thing('books'), 4, -236, 210) }), w / 2, h * 0.51, h * 0.58) +
    set(sparkle(yellow.main), w * 0.2, h * 0.24, 110) +
    set(sparkle(turquoise.main), w * 0.82, h * 0.3, 90),
  // Painted from back to front: Joy, the book, then two ovals with two short strokes each, like
  // paws holding it. The book covers 0.25 to 0.75 of the width and the ovals sit at 0.34 and 0.66,
  // so a change to its place or width needs new numbers for them. The strokes stand a fixed 14
  // units from each oval's middle.
  Illustration_Dog_ReadingBook: (w, h) =>
    set(joy('neutral', { extra: wears.glasses }), w / 2, h * 0.48, h * 0.72) +
    openBook(w / 2, h * 0.8, w * 0.5) +
    [0.34, 0.66]
      .map(
        (x) =>
          oval(w * x, h * 0.84, w * 0.045, h * 0.034, yellow.pale) +
          line(`M${w * x - 14},${h * 0.835} V${h * 0.855} M${w * x + 14},${h * 0.835} V${h * 0.855}`, 9, yellow.main),
      )
      .join(''),
  // The confetti goes in first, so Joy covers any piece that reaches her.
  Illustration_DogModularFrontFireworks_Glasses: (w, h) =>
    confetti(w, h, { seed: 4, count: 22, size: 0.045, inner: 0.74 }) +
    set(joy('happy', { extra: wears.glasses, wag: true }), w / 2, h * 0.53, w * 0.58),
  Illustration_DogModularSide_Calendar: beside(joy('happy'), thing('calendar')),
  // The cap she wears is an extra and goes with her head; the other two hats are placed on the
  // picture. The top hat comes after the cap below it and so lies in front where they touch. Joy's
  // width comes from the height, so in a picture taller than wide she would pass the left edge.
  Illustration_DogModularSide_Caps: (w, h) =>
    set(joy('curious', { turn: 9, extra: set(thing('billed-cap'), 6, -132, 290) }), w * 0.36, h * 0.52, h * 0.72) +
    set(thing('billed-cap'), w * 0.8, h * 0.82, w * 0.26) +
    set(thing('top-hat'), w * 0.8, h * 0.62, w * 0.2),
  Illustration_DogModularSide_Shopping: beside(joy('happy'), thing('shopping-bags')),
  Illustration_DogModularSide_Time: beside(joy('neutral'), thing('alarm-clock')),

  Illustration_DogHead_Curious: alone(joysHead('curious')),
  Illustration_DogHead_Happy1: alone(joysHead('happy')),
  Illustration_DogHead_Happy2: alone(joysHead('laughing')),
  Illustration_DogHead_Neutral: alone(joysHead('neutral')),
  Illustration_DogHead_Surprised: alone(joysHead('surprised')),
  Illustration_DogHead_Sad: alone(joysHead('sad')),

  // Both figures go to risingFrom as one string, so they share a single ground. Joy follows the
  // signer because they overlap, between 0.54 and 0.66 of the width, and she belongs in front. The
  // confetti is painted before all of it.
  Illustration_DogAndWoman_WaveAndSparkles: (w, h) =>
    confetti(w, h, { seed: 9, count: 18, size: 0.04, inner: 0.86 }) +
    risingFrom(
      { x: w / 2, y: h * 0.59, w: w * 0.74, h: h * 0.58, r: h * 0.14 },
      yellow.light,
      set(signerIn('wave'), w * 0.39, h * 0.54, w * 0.54) +
        set(joy('happy', { wag: true }), w * 0.69, h * 0.66, w * 0.3),
    ),
  // A page writes a number over the woman's head.
  Illustration_DogAndWoman_WaveAndSparklesWhileStanding: (w, h) =>
    confetti(w, h, { seed: 5, count: 18, size: 0.05, inner: 0.82, free: [0.38, 0.02, 0.24] }) +
    oval(w * 0.5, h * 0.955, w * 0.42, h * 0.022, yellow.light) +
    group(`translate(${w * 0.38} ${h * 0.232}) scale(${(h * 0.723) / 1010})`, standing({ ...signer, face: 'happy' })) +
    set(joy('happy', { wag: true }), w * 0.76, h * 0.76, w * 0.4),
};
