import { clamp } from '../signer/geometry.mjs';
import { glide } from './glide.mjs';
import { mouthAt } from './mouth.mjs';

/**
 * @typedef {import('../signer/drawHead.mjs').Face} Face
 * @typedef {{ tilt: number, nod: number, turn: number }} Head
 */

/**
 * Mimic by the name that signs use: what it adds to the calm face, and how the head is held or moves.
 * @type {Record<string, { face?: Partial<Face>, head?: Partial<Head>, shaking?: number, nodding?: number }>}
 */
export const mimic = {
  ask: { face: { brows: 1 }, head: { nod: 0.9 } },
  what: { face: { brows: -0.3, frown: 0.4, smile: -0.2 }, head: { tilt: 5, nod: 0.6 } },
  no: { face: { brows: -0.4, frown: 0.4, smile: -0.9 }, shaking: 0.9 },
  yes: { nodding: 1.1 },
  glad: { face: { smile: 0.9, brows: 0.5, cheeks: 0.4 } },
  sad: { face: { smile: -1.9, brows: 0.2, frown: -0.9 }, head: { tilt: -5, nod: 0.8 } },
  angry: { face: { smile: -1.6, brows: -1.1, frown: 1.2 }, head: { nod: 0.4 } },
  tired: { face: { lids: -0.55, smile: -0.9 }, head: { tilt: 6, nod: 0.8 } },
  asleep: { face: { lids: -1 }, head: { tilt: -11 } },
  wow: { face: { brows: 1.3, cheeks: 0.2 } },
  blow: { face: { cheeks: 1.4 } },
  tilt: { head: { tilt: 6 } },
};

/** @template {Record<string, number>} T @param {T} sum @param {Partial<T>} more @param {number} strength */
function addTo(sum, more, strength) {
  for (const [key, value] of Object.entries(more)) /** @type {Record<string, number>} */ (sum)[key] += value * strength;
}

/** The face and head at a moment of the signs. @param {import('./timeline.mjs').Timeline} timeline @param {number} time */
export function mienAt({ miens, seconds }, time) {
  const face = { brows: 0, frown: 0, lids: 1, open: 0, wide: 0, smile: 0.8, cheeks: 0 };
  const head = { tilt: 0.9 * Math.sin((time / seconds) * 2 * Math.PI), nod: 0, turn: 0 };
  for (const { from, until, names, word } of miens) {
    const since = time - from;
    const strength = glide(since / 0.3) * (1 - glide((time - until) / 0.3));
    for (const name of names) {
      const { face: features = {}, head: hold = {}, shaking = 0, nodding = 0 } = mimic[name];
      addTo(face, features, strength);
      addTo(head, hold, strength);
      addTo(head, { turn: shaking * Math.sin(since * 12), nod: nodding * Math.sin(since * 13) }, strength);
    }
    const [open, wide] = mouthAt(word, (since - 0.2) / Math.max(0.4, until - from - 0.25));
    addTo(face, { open, wide }, 1);
  }
  const toBlink = Math.min(...[0.18, seconds - 0.3, 2.3].map((blink) => Math.abs(time - blink)));
  face.lids *= clamp(toBlink / 0.07, 0, 1);
  return { face, head };
}
