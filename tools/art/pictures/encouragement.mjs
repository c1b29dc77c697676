/*
 * Builds the pictures of the Flow_ ids, nearly all through joyWith, which returns a function from
 * width and height to SVG markup. It paints the ground first, then any confetti, then Joy, then
 * the sprite, so the sprite covers part of her. On a 1000-wide picture Joy spans 170 to 670 and a
 * sprite of the usual size 600 to 920, past the ground's edge at 880. The party option is both
 * switch and seed: 0 leaves the confetti out, and the Flow_Cel pictures pass their own number.
 */
import { coral, green, orange, purple, turquoise, yellow } from '../palette.mjs';
import { confetti, flame, handSign, joy, medal, set, signerIn, thing } from '../parts/sprites.mjs';
import { circle } from '../svg.mjs';
import { wears } from './mascots.mjs';

/** @typedef {import('../compose.mjs').Picture} Picture */
/** @typedef {import('../parts/sprites.mjs').Sprite} Sprite */

/** Joy on a round ground, with something beside her. */
const joyWith = (
  /** @type {string} */ ground,
  /** @type {Sprite} */ dog,
  /** @type {Sprite} */ sprite,
  { party = 0, size = 0.32 } = {},
) =>
  /** @type {Picture} */ (
    (w, h) =>
      circle(w / 2, h * 0.54, w * 0.38, ground) +
      (party ? confetti(w, h, { seed: party, count: 14, size: 0.055, inner: 0.84 }) : '') +
      set(dog, w * 0.42, h * 0.54, w * 0.5) +
      set(sprite, w * 0.76, h * 0.68, w * size)
  );
/**
 * Shared by six of the pictures below, so a change to this pose shows in all of them.
 */
const happy = joy('happy', { wag: true });
/**
 * Has the same mood as the partying pose, but with the wag and without the hat.
 */
const laughing = joy('laughing', { wag: true });
const partying = joy('laughing', { extra: wears.partyHat });

/** @type {Record<string, Picture>} */
export const encouragementPictures = {
  Flow_Cel1: joyWith(turquoise.light, laughing, thing('party-popper'), { party: 1 }),
  Flow_Cel2: joyWith(yellow.light, happy, thing('trophy'), { party: 2 }),
  Flow_Cel3: joyWith(green.light, partying, thing('birthday-cake'), { party: 3 }),
  Flow_Cel4: joyWith(coral.light, laughing, thing('balloon'), { party: 4 }),
  Flow_Cel5: joyWith(purple.light, happy, medal(yellow.deep, yellow.light, yellow.main, thing('star')), { party: 5 }),
  Flow_Cel6: joyWith(orange.light, laughing, thing('wrapped-gift'), { party: 6 }),
  Flow_Cel7: joyWith(yellow.light, happy, flame(), { party: 7, size: 0.24 }),
  Flow_Cel8: joyWith(turquoise.light, partying, handSign('clapping-hands'), { party: 8 }),
  // Written out because joyWith takes a dog and a sprite, while here one signer stands alone in
  // the middle. The ground and confetti numbers repeat those in joyWith, so a change to one must
  // be made in both to keep the row alike.
  Flow_Cel9: (w, h) =>
    circle(w / 2, h * 0.54, w * 0.38, yellow.light) +
    confetti(w, h, { seed: 9, count: 14, size: 0.055, inner: 0.84 }) +
    set(signerIn('cheer'), w / 2, h * 0.53, w * 0.72),
  Flow_Cel10: joyWith(green.light, laughing, thing('rocket'), { party: 10 }),
  Flow_Cel11: joyWith(coral.light, happy, handSign('love-you-gesture'), { party: 11 }),
  Flow_Challenge1: joyWith(turquoise.light, joy('curious', { turn: 9 }), thing('snow-capped-mountain')),
  Flow_Challenge2: joyWith(yellow.light, joy('neutral', { extra: wears.glasses }), thing('puzzle-piece')),
  Flow_Challenge3: joyWith(coral.light, joy('happy'), thing('bullseye')),
  Flow_Challenge4: joyWith(purple.light, joy('surprised'), thing('stopwatch')),
  Flow_Pep1: joyWith(yellow.light, happy, handSign('flexed-biceps')),
  Flow_Pep2: joyWith(turquoise.light, happy, handSign('thumbs-up')),
  Flow_Pep3: joyWith(green.light, laughing, thing('sun')),
  Flow_Rep1: joyWith(turquoise.light, joy('neutral', { extra: wears.glasses }), thing('books')),
  Flow_Rep2: joyWith(yellow.light, joy('curious', { turn: 9 }), thing('light-bulb')),
};
