/*
 * Turns a collection's name into the SVG markup of its icon, drawn on a 200 × 200 field. The
 * helpers place sprites on that field by fixed coordinates and return strings, which are joined
 * with +; what comes later in a string is painted on top. The table of drawn icons is filled once,
 * when the module loads, and collectionIcon looks the name up there first. A name without an entry
 * becomes a sprite name with hyphens for underscores, so ice_cream would ask for ice-cream. The
 * colour swap at the end works on the finished text, so it reaches sprites and shapes alike.
 */
import { brown, coral, orange, purple, turquoise, white, yellow } from '../palette.mjs';
import { handSign, portrait, set, thing, words } from '../parts/sprites.mjs';
import { box, circle, path } from '../svg.mjs';
import { people } from './people.mjs';

/** @typedef {import('../parts/sprites.mjs').Sprite} Sprite */

const one = (/** @type {Sprite} */ sprite, width = 180) => set(sprite, 100, 100, width);
/**
 * The larger sprite sits up and left, the smaller one down and right and painted over it. Across,
 * they cover 5 to 147 and 94 to 198, so they overlap by 53 units yet stay on the field; the order
 * of the arguments decides which is partly hidden.
 */
const two = (/** @type {Sprite} */ back, /** @type {Sprite} */ front) =>
  set(back, 76, 82, 142) + set(front, 146, 142, 104);
/**
 * An index with no entry in people still gives a portrait, made from an empty description, instead
 * of stopping the build of the table.
 */
const face = (/** @type {number} */ n, ground = white) => portrait(people[n] ?? {}, ground);
/**
 * Two heads above and one below, painted last and so in front: faces([8, 13, 5]) puts person 5
 * there. Missing indexes fall back to person 0, so a shorter list repeats that face and leaves no
 * gap; a fourth index is ignored.
 */
const faces = (/** @type {number[]} */ [a = 0, b = 0, c = 0]) =>
  set(face(a), 58, 66, 100) + set(face(b), 142, 66, 100) + set(face(c), 100, 138, 104);
/**
 * The badge is painted over the hand's lower right corner and ends at 194, just inside the field.
 * One character gets size 54 at y 168; two or more get 46 at 166, so that '5+' fits the same
 * circle as '2'.
 */
const spelled = (/** @type {string} */ hand, /** @type {string} */ letters) =>
  set(handSign(hand), 88, 92, 156) +
  circle(150, 150, 44, turquoise.deep) +
  words(letters, 150, letters.length > 1 ? 166 : 168, letters.length > 1 ? 46 : 54, white);
/**
 * The text's y lies 0.36 of the font size below the middle, so it has to follow the size: 74 gives
 * 126.64, while SOS at 68 gives 124.48. Nothing here shrinks a long text; the caller passes a
 * smaller fontSize.
 */
const tile = (/** @type {string} */ text, /** @type {string} */ fill, fontSize = 74) =>
  box(16, 16, 168, 168, 36, fill) + words(text, 100, 100 + fontSize * 0.36, fontSize, white);

/** Icons that are more than the thing of the same name. @type {Record<string, string>} */
const drawn = {
  accessories: two(thing('handbag'), thing('sunglasses')),
  alphabet: tile('ABC', turquoise.deep),
  animals: one(thing('lion')),
  at_the_farm: one(thing('cow')),
  babies: one(thing('baby-bottle')),
  body_basics: two(handSign('flexed-biceps'), handSign('ear')),
  clothes: one(thing('t-shirt')),
  coffee_and_cake: two(thing('shortcake'), thing('hot-beverage')),
  colors_basics: one(thing('artist-palette')),
  daily_routine_with_kids: two(thing('teddy-bear'), thing('toothbrush')),
  days_of_the_week: one(thing('calendar')),
  emergency_asking_for_help: tile('SOS', coral.deep, 68),
  emergency_first_response: one(thing('fire-engine')),
  emotions_and_feelings_basics: one(thing('smiling-face-with-smiling-eyes')),
  nature: one(thing('deciduous-tree')),
  hair: two(thing('hair-pick'), thing('scissors')),
  everyday_actions: one(thing('shower')),
  extended_family: faces([8, 13, 5]),
  family_basics: faces([1, 4, 7]),
  fingerspelling_2: spelled('victory-hand', '2'),
  fingerspelling_3: spelled('ok-hand', '3'),
  fingerspelling_4: spelled('raised-hand', '4'),
  fingerspelling_5_plus: spelled('hand-with-fingers-splayed', '5+'),
  fallback: one(handSign('love-you-gesture')),
  having_breakfast: two(thing('cooking'), thing('croissant')),
  hobbies: one(thing('video-game')),
  holidays: one(thing('beach-with-umbrella')),
  months_and_seasons: one(thing('maple-leaf')),
  more_emotions_and_feelings: two(thing('smiling-face-with-sunglasses'), thing('crying-face')),
  folder: one(thing('file-folder')),
  'numbers_1-20': tile('123', orange.deep),
  question_words: circle(100, 100, 86, purple.main) + words('?', 100, 148, 140, white),
  questions_for_small_talk: set(thing('speech-balloon'), 100, 100, 184) + words('?', 100, 122, 92, purple.deep),
  relationships: one(thing('two-hearts')),
  rooms_in_the_house: one(thing('couch-and-lamp')),
  school_basics: one(thing('backpack')),
  starting_a_conversation: set(thing('speech-balloon'), 100, 100, 190) + set(handSign('waving-hand'), 100, 90, 88),
  summer_fun: one(thing('soft-ice-cream')),
  weather: one(thing('sun-behind-rain-cloud')),
  sports: one(thing('basketball')),
  baby_girl: one(face(7)),
  birthday_cake: one(thing('birthday-cake')),
  uncle_sam: one(thing('top-hat')),
  books_and_coffee: two(thing('books'), thing('hot-beverage')),
  gift: one(thing('wrapped-gift')),
  wallet: one(thing('purse')),
  volunteer: two(handSign('raised-hand'), thing('red-heart')),
  bike: one(thing('bicycle')),
  law: one(thing('balance-scale')),
  first_aid:
    box(14, 46, 172, 130, 24, coral.deep) +
    box(70, 26, 60, 34, 12, coral.dark) +
    box(82, 38, 36, 12, 4, white) +
    box(86, 72, 28, 80, 6, white) +
    box(60, 98, 80, 28, 6, white),
  girl_in_hat: one(face(18), 170) + set(thing('womans-hat'), 100, 36, 112),
  flag: one(thing('triangular-flag')),
  learn: one(thing('graduation-cap')),
  groceries_bag:
    path('M34,84 H166 L154,188 H46 Z', brown.light) +
    set(thing('baguette-bread'), 66, 58, 84) +
    set(thing('carrot'), 134, 58, 74) +
    set(thing('red-apple'), 100, 62, 62) +
    path('M34,84 H166 L154,188 H46 Z', brown.light),
  greetings_hi: one(handSign('waving-hand'), 188),
  travel_van: one(thing('minibus')),
  ice_coffee: one(thing('bubble-tea')),
  thai_woman: one(face(2)),
  plate_and_utensils: one(thing('fork-and-knife-with-plate')),
  stool: one(thing('chair')),
  love_work: two(thing('briefcase'), thing('red-heart')),
  settings_gear: one(thing('gear')),
  school_bus: one(thing('bus')),
  earth_hug: two(thing('globe-showing-europe-africa'), thing('red-heart')),
  super_unicorn: one(thing('unicorn')),
  music_guitar: one(thing('guitar')),
  full_moon: one(thing('full-moon-face')),
  piggy_bank: set(thing('coin'), 104, 36, 62) + set(thing('pig'), 100, 112, 172),
  mountain_flag: set(thing('snow-capped-mountain'), 100, 112, 176) + set(thing('triangular-flag'), 120, 38, 70),
  woman_leader: one(face(15)),
  tools: one(thing('hammer-and-wrench')),
  paint_bottles: two(thing('lotion-bottle'), thing('paintbrush')),
  plant: one(thing('potted-plant')),
  clock: one(thing('mantelpiece-clock')),
  doctor: two(face(9), thing('stethoscope')),
};

/** A collection's icon on 200 × 200. It stands on cards in the light house colours, so it has none of them itself. */
export const collectionIcon = (/** @type {string} */ name) =>
  (drawn[name] ?? one(thing(name.replaceAll('_', '-'))))
    .replaceAll(yellow.light, yellow.pale)
    .replaceAll(orange.light, orange.pale);
