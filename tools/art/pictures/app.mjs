import { turquoise, white } from '../palette.mjs';
import { sign } from '../parts/icons.mjs';
import { joysHead, set } from '../parts/sprites.mjs';
import { box, group } from '../svg.mjs';

const joy = joysHead('happy');
const wave = sign('hand-waving-bold', white);

/** Joy on the app's colour, to its edges: the systems cut the corners themselves. */
export const appIcon = (/** @type {number} */ size) =>
  box(0, 0, size, size, 0, turquoise.main) + set(joy, size / 2, size * 0.52, size * 0.76);

/** The same with corners of its own. */
export const logo = (/** @type {number} */ size) =>
  box(0, 0, size, size, size * 0.24, turquoise.main) + set(joy, size / 2, size * 0.52, size * 0.88);

/** What a phone or browser shows of the app outside it. */
export const appPictures = [
  // Android cuts all but the middle two thirds.
  {
    name: 'iconForeground',
    size: 1024,
    picture: (/** @type {number} */ size) => set(joy, size / 2, size * 0.51, size * 0.5),
  },
  { name: 'splash', size: 512, picture: (/** @type {number} */ size) => set(joy, size / 2, size / 2, size * 0.96) },
  // Android takes its shape alone.
  { name: 'notification', size: 96, picture: (/** @type {number} */ size) => group(`scale(${size / 256})`, wave) },
  { name: 'favicon', size: 96, picture: logo },
];
