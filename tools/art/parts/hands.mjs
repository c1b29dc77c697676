import { skins } from '../palette.mjs';
import { group } from '../svg.mjs';
import { rawThing } from './icons.mjs';

/** Where the wrist of each handshape lies in its 32 × 32 drawing. */
const shapes = /** @type {const} */ ({
  open: { icon: 'raised-hand', wrist: [16, 29] },
  back: { icon: 'raised-back-of-hand', wrist: [16, 29] },
  spread: { icon: 'hand-with-fingers-splayed', wrist: [15, 29] },
  point: { icon: 'index-pointing-up', wrist: [17, 29] },
  victory: { icon: 'victory-hand', wrist: [16, 29] },
  loveYou: { icon: 'love-you-gesture', wrist: [15, 29] },
  ok: { icon: 'ok-hand', wrist: [17, 29] },
  fist: { icon: 'raised-fist', wrist: [16, 29] },
  thumb: { icon: 'thumbs-up', wrist: [19, 29] },
  horns: { icon: 'sign-of-the-horns', wrist: [16, 29] },
  call: { icon: 'call-me-hand', wrist: [16, 29] },
  crossed: { icon: 'crossed-fingers', wrist: [16, 29] },
});
/** @typedef {keyof typeof shapes} Handshape */
/** @typedef {keyof typeof skins} Skin */

export const inSkin = (/** @type {string} */ icon, /** @type {Skin} */ skin) =>
  icon.replaceAll('#ffc83d', skins[skin].base).replaceAll('#d67d00', skins[skin].line);

/** A hand that stands on its wrist at the origin, about 26 units high at scale 1. */
export function hand(/** @type {Handshape} */ shape, /** @type {Skin} */ skin = 'light', scale = 1) {
  const { icon, wrist } = shapes[shape];
  return group(`scale(${scale}) translate(${-wrist[0]} ${-wrist[1]})`, inSkin(rawThing(icon), skin));
}
