/*
 * Gives a person's portrait for a number, the same look and ground each time. The number first
 * picks a look from the list of people, then a ground from the pale colours that suit the look's
 * top, and portrait joins the two. learnerHead takes only the body of that result and shrinks it.
 * Both lists are read by position and start over at their end, so adding, removing or moving an
 * entry changes what many numbers give.
 */
import { brown, coral, green, grey, ink, orange, purple, turquoise, yellow } from '../palette.mjs';
import { signer } from '../parts/person.mjs';
import { portrait } from '../parts/sprites.mjs';

/** @typedef {import('../parts/person.mjs').Look} Look */

/** The people of the app, each with looks of their own. @type {Look[]} */
export const people = [
  { skin: 'dark', hair: 'curly', hairColor: ink, top: yellow.main, sleeve: yellow.deep, face: 'laughing' },
  { skin: 'light', hair: 'short', hairColor: brown.deep, top: green.main, sleeve: green.deep, face: 'happy' },
  { skin: 'tan', hair: 'bun', hairColor: ink, top: purple.main, sleeve: purple.deep, glasses: true, face: 'happy' },
  { skin: 'light', hair: 'bald', hairColor: orange.dark, top: turquoise.main, beard: true, face: 'happy' },
  { skin: 'light', hair: 'long', hairColor: orange.deep, top: turquoise.deep, sleeve: turquoise.dark, face: 'happy' },
  { skin: 'brown', hair: 'short', hairColor: ink, top: coral.main, sleeve: coral.deep, beard: true, face: 'happy' },
  { skin: 'tan', hair: 'scarf', hairColor: turquoise.dark, top: orange.main, sleeve: orange.deep, face: 'happy' },
  {
    skin: 'light',
    hair: 'ponytail',
    hairColor: yellow.deep,
    top: purple.main,
    sleeve: purple.deep,
    hearingAid: true,
    face: 'laughing',
  },
  {
    skin: 'light',
    hair: 'short',
    hairColor: grey.main,
    top: orange.main,
    sleeve: orange.deep,
    glasses: true,
    face: 'happy',
  },
  { skin: 'brown', hair: 'long', hairColor: ink, top: green.main, sleeve: green.deep, face: 'happy' },
  { skin: 'tan', hair: 'curly', hairColor: brown.deep, top: turquoise.main, face: 'happy' },
  { skin: 'dark', hair: 'bald', hairColor: ink, top: purple.main, sleeve: purple.deep, face: 'laughing' },
  { ...signer, face: 'happy' },
  { skin: 'light', hair: 'bun', hairColor: grey.main, top: coral.main, sleeve: coral.deep, face: 'happy' },
  {
    skin: 'tan',
    hair: 'short',
    hairColor: ink,
    top: yellow.main,
    sleeve: yellow.deep,
    hearingAid: true,
    face: 'laughing',
  },
  { skin: 'dark', hair: 'bun', hairColor: brown.dark, top: turquoise.main, face: 'happy' },
  { skin: 'light', hair: 'curly', hairColor: orange.deep, top: green.main, sleeve: green.deep, face: 'happy' },
  { skin: 'brown', hair: 'bob', hairColor: ink, top: yellow.main, sleeve: yellow.deep, glasses: true, face: 'happy' },
  { skin: 'light', hair: 'long', hairColor: yellow.deep, top: coral.main, sleeve: coral.deep, face: 'laughing' },
  { skin: 'tan', hair: 'bald', hairColor: ink, top: green.main, sleeve: green.deep, glasses: true, face: 'happy' },
  { skin: 'brown', hair: 'ponytail', hairColor: brown.dark, top: orange.main, sleeve: orange.deep, face: 'happy' },
];

/**
 * The light shades of the six families that the filter below compares; a ground from another
 * family would never be dropped there.
 */
const grounds = [turquoise.light, yellow.light, green.light, coral.light, purple.light, orange.light];

/** One of the people in a round picture. */
export const personPicture = (/** @type {number} */ n) => {
  // With 21 people, 0 and 21 give the same look. Whole numbers from 0 up always hit an entry;
  // signer steps in where the remainder is no index, as with a negative number.
  const look = people[n % people.length] ?? signer;
  // Keeps the top from blending into a ground of its own family. Only main shades count:
  // yellow.main drops yellow.light and leaves five grounds, while turquoise.deep drops none and
  // leaves six.
  const ground = grounds.filter(
    (color) =>
      !Object.values({ turquoise, yellow, green, coral, purple, orange }).some(
        (family) => family.light === color && family.main === look.top,
      ),
  );
  // The divisor is the length after filtering, so the index stays inside. The first person gets
  // turquoise.light at 0 and, as 21 % 5 is 1, green.light at 21.
  return portrait(look, ground[n % ground.length]);
};

/** Half the side of a round picture, to the field of an icon */
export const learnerHead = (/** @type {number} */ n) => `<g transform="scale(.5)">${personPicture(n).body}</g>`;
