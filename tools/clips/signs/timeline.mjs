import { length, sub } from '../signer/geometry.mjs';
import { plays } from './plays.mjs';
import { atRest, posturesOf } from './posturesOf.mjs';

/**
 * @typedef {import('./readSign.mjs').Sign} Sign
 * @typedef {import('./readSign.mjs').Way} Way
 * @typedef {import('./posturesOf.mjs').Posture} Posture
 * @typedef {{ name: string, until: number, isOpposite: boolean }} Play
 * @typedef {Omit<Posture, 'play'> & { from: number, at: number, play?: Play }} Key a posture, the second at which the hand
 *   sets out for it, and that at which it arrives
 * @typedef {{ from: number, until: number, names: string[], word: string }} Mien what the face does meanwhile
 * @typedef {{ hands: [Key[], Key[]], miens: Mien[], seconds: number, still: number }} Timeline `still` shows the sign best
 */

const SIDES = [-1, 1];

/** @param {Way} way */
const repeated = (way) => (way.again ? { ...way, stops: [...way.stops, ...way.stops] } : way);

/** What the other hand does: its own, the same in the mirror, or that one stop ahead. @param {Sign} sign */
function partnersOf({ main, other }) {
  if (typeof other === 'object') return posturesOf(other, 1);
  if (other === 'both') return posturesOf(repeated(main), 1);
  if (other !== 'turns') return undefined;
  const [first, ...others] = posturesOf(main, 1);
  return main.again ? [...others, first, ...others, first] : [...others, first];
}

/** How long a hand stays at a stop, in seconds. @param {Posture} posture @param {number} place @param {number} count */
function stay({ play }, place, count) {
  if (play) return plays[play].seconds;
  if (place === count - 1) return 0.2;
  return place === 0 ? 0.14 : 0.05;
}

/** Several signs, one flowing into the next. @param {{ sign: Sign, word: string }[]} signs @param {number} tempo 1 is lively @returns {Timeline} */
export function timelineOf(signs, tempo) {
  const [main, other] = /** @type {[Key[], Key[]]} */ (
    SIDES.map((side) => [{ ...atRest(side), play: undefined, from: 0, at: 0 }])
  );
  const miens = /** @type {Mien[]} */ ([]);
  const stills = /** @type {number[]} */ ([]);
  let now = 0.12;

  for (const { sign, word } of signs) {
    const start = now;
    const postures = posturesOf(repeated(sign.main), -1);
    const partners = partnersOf(sign);
    if (!partners && other.length > 1) other.push({ ...atRest(1), play: undefined, from: now, at: now + 0.4 });

    for (const [place, { play, ...posture }] of postures.entries()) {
      const far = length(sub(posture.wrist, main[main.length - 1].wrist));
      const at = now + (place === 0 ? 0.26 + far / 1100 : 0.2 + far / 520) / tempo;
      const until = at + stay({ ...posture, play }, place, postures.length) / tempo;
      const playing = (/** @type {string | undefined} */ name, isOpposite = false) =>
        name && { name, until, isOpposite };
      main.push({ ...posture, from: now, at, play: playing(play) || undefined });
      if (partners) {
        const { play: ownPlay, ...partner } = partners[Math.min(place, partners.length - 1)];
        other.push({ ...partner, from: now, at, play: playing(ownPlay, sign.other === 'turns') || undefined });
      }
      if (place === Math.floor((postures.length - 1) / 2)) stills.push(at + (until - at) * 0.45);
      now = until;
    }
    miens.push({ from: start, until: now, names: sign.mimic, word });
  }

  const wayDown = Math.max(
    ...[main, other].map((keys, i) => length(sub(keys[keys.length - 1].wrist, atRest(SIDES[i]).wrist))),
  );
  const end = now + 0.26 + wayDown / 1100;
  for (const [i, keys] of [main, other].entries())
    keys.push({ ...atRest(SIDES[i]), play: undefined, from: now, at: end });
  return { hands: [main, other], miens, seconds: end + 0.1, still: stills[Math.floor(stills.length / 2)] };
}
