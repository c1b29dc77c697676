/*
 * Draws module icons as SVG markup on a square of 200 units. The drawings are strings built once,
 * when the module loads, from a few helpers that place one, two or three sprites at fixed spots.
 * Asking for an icon is then a lookup by name, with a veil over it if the module has not been
 * started. Markup that comes later in a string is painted on top, so the order in each sum
 * matters.
 */
import { coral, ink, orange, purple, turquoise, white, yellow } from '../palette.mjs';
import { veiled } from '../parts/recolor.mjs';
import { filled, handSign, joysHead, portrait, set, thing, words } from '../parts/sprites.mjs';
import { box, circle, path } from '../svg.mjs';
import { people } from './people.mjs';

/** @typedef {import('../parts/sprites.mjs').Sprite} Sprite */

const one = (/** @type {Sprite} */ sprite, width = 176, turn = 0) => set(sprite, 100, 100, width, { turn });
/**
 * The back sprite spans x 7 to 145 and the front one 90 to 194, so they overlap and the second
 * argument covers the first.
 */
const two = (/** @type {Sprite} */ back, /** @type {Sprite} */ front) =>
  set(back, 76, 82, 138) + set(front, 142, 138, 104);
/**
 * A number without a person gives a portrait of an empty look instead of an error, so renumbering
 * people changes these icons silently.
 */
const face = (/** @type {number} */ n, /** @type {string} */ ground) => portrait(people[n] ?? {}, ground);
/**
 * Two heads above, then the third below and between them. It is painted last and so overlaps both.
 */
const heads = (/** @type {[number, number, number]} */ [a, b, c]) =>
  set(face(a, turquoise.light), 56, 66, 96) +
  set(face(b, yellow.light), 144, 66, 96) +
  set(face(c, coral.light), 100, 140, 100);
/**
 * The green field runs from 18 to 182 and 40 to 148, so its middle is near (100, 94). What stands
 * on the board is set at height 96.
 */
const board =
  box(8, 30, 184, 128, 12, '#8A5433') +
  box(18, 40, 164, 108, 6, '#3F7F3A') +
  box(60, 158, 10, 30, 4, '#8A5433') +
  box(130, 158, 10, 30, 4, '#8A5433');
/**
 * The text's baseline lies at 126, about a third of the size 74 below the middle, which centres
 * capitals and digits by eye.
 */
const letters = (/** @type {string} */ text, /** @type {string} */ fill) =>
  box(16, 16, 168, 168, 36, fill) + words(text, 100, 126, 74, white);

/** @type {Record<string, string>} */
const drawn = {
  alphabet: letters('ABC', turquoise.deep),
  cashier: two(thing('receipt'), thing('coin')),
  chair: one(thing('chair')),
  checker_pattern: [0, 1, 2, 3, 4, 5, 6, 7, 8]
    .map((n) => box(20 + (n % 3) * 54, 20 + Math.floor(n / 3) * 54, 50, 50, 10, n % 2 ? yellow.main : turquoise.deep))
    .join(''),
  class: board + set(handSign('love-you-gesture'), 100, 96, 88),
  clock: one(thing('alarm-clock')),
  color_wheel: one(thing('artist-palette')),
  dinner_plate: one(thing('fork-and-knife-with-plate')),
  dog_and_cat: set(joysHead('happy'), 84, 76, 160) + set(thing('cat-face'), 140, 142, 100),
  facial_expressions: two(thing('slightly-smiling-face'), thing('face-with-open-mouth')),
  family: heads([1, 4, 7]),
  family_2: heads([5, 2, 10]),
  family_house: one(thing('house-with-garden')),
  food: one(thing('hamburger')),
  hi: one(handSign('waving-hand'), 184),
  home: one(thing('house')),
  hour_glass: one(thing('hourglass-not-done')),
  house: one(thing('house')),
  languages: one(thing('globe-with-meridians')),
  last_names: one(thing('identification-card')),
  man_with_beard: one(face(3, yellow.light)),
  mountain: circle(100, 100, 90, turquoise.light) + one(thing('snow-capped-mountain'), 132),
  name_of_pets: one(thing('paw-prints')),
  normal_women: one(face(12, yellow.light)),
  numbers: letters('123', orange.deep),
  puzzle1: one(thing('puzzle-piece')),
  puzzle2: one(thing('puzzle-piece'), 170, 40),
  questions: circle(100, 100, 86, purple.main) + words('?', 100, 148, 140, white),
  rulers: two(thing('triangular-ruler'), thing('straight-ruler')),
  school_building: one(thing('school')),
  shopping: one(thing('shopping-bags')),
  shopping_cart: one(thing('shopping-cart')),
  sports: one(thing('soccer-ball')),
  street_names: one(filled('signpost', yellow.main), 196),
  stroller: one(filled('baby-carriage', turquoise.main), 196),
  sun_with_cloud: one(thing('sun-behind-cloud')),
  theatre_faces: one(thing('performing-arts')),
  three_heads_in_a_heart:
    path('M100,190 C20,134 4,96 8,62 C12,22 70,2 100,46 C130,2 188,22 192,62 C196,96 180,134 100,190 Z', coral.main) +
    `<g transform="translate(38 24) scale(.62)">${heads([1, 4, 7])}</g>`,
  three_heads_on_board: board + [0, 1, 2].map((n) => set(face([1, 6, 0][n] ?? 0, white), 52 + n * 48, 96, 46)).join(''),
  toaster:
    set(thing('bread'), 74, 62, 74) +
    set(thing('bread'), 122, 62, 74) +
    box(20, 84, 160, 96, 28, turquoise.deep) +
    box(20, 150, 160, 16, 0, turquoise.dark) +
    box(40, 84, 120, 10, 5, ink) +
    circle(150, 124, 10, white) +
    box(36, 178, 24, 10, 4, ink) +
    box(140, 178, 24, 10, 4, ink),
  travel_suitcase: one(thing('luggage')),
  two_boys_and_one_girl: heads([14, 1, 18]),
};

/** A module's icon on 200 × 200; it is quiet until the module is started. */
export function moduleIcon(/** @type {string} */ name, /** @type {boolean} */ started) {
  const body = drawn[name];
  // Without this stop, a module with no drawing would get the word "undefined" as its icon.
  if (!body) throw new Error(`Nothing draws the module icon ${name}`);
  return started ? body : veiled(body, 0.28);
}
