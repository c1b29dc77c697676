import { handshapes } from '../signer/handshapes.mjs';
import { mimic } from './mimic.mjs';
import { plays } from './plays.mjs';

/**
 * Signs are written as lines of plain words, one stop of the hand after the other:
 *
 *     flat up.back chin > fore .up            flat hand, fingers up, palm towards the signer, at the chin; then forwards
 *     both fist fore.down front > shake       both hands alike, mirrored ("turns": one after the other)
 *     index down.back front > tap | flat fore.up belly        after the bar what the other hand does
 *
 * "POINT.PALM" says where the fingers point and where the palm looks, seen by the signer; a word left out stays as it was.
 * A direction alone moves the hand ("fore", "up-out", twice as far "fore2"); "again" repeats the way; ":no" is mimic.
 *
 * @typedef {object} Stop
 * @property {string} [shape]
 * @property {string} [point]
 * @property {string} [palm]
 * @property {string} [place]
 * @property {[string, number][]} moves directions from there, and how far
 * @property {string} [play] a movement on the spot
 * @property {string} [touch] the part of the hand that is at the place: "tips" or "palm"
 * @typedef {{ stops: Stop[], again: boolean }} Way
 * @typedef {{ main: Way, other?: Way | 'both' | 'turns', mimic: string[] }} Sign
 */

/** From the middle outwards to the hand's own side, down, and towards the viewer. */
export const PLACES = /** @type {Record<string, import('../signer/geometry.mjs').Vec>} */ ({
  crown: [4, 34, 40],
  forehead: [14, 48, 44],
  temple: [42, 62, 30],
  eye: [20, 80, 46],
  nose: [3, 92, 52],
  cheek: [34, 104, 40],
  ear: [50, 86, 20],
  mouth: [4, 112, 50],
  chin: [4, 130, 48],
  neck: [6, 152, 34],
  collar: [12, 172, 36],
  heart: [-28, 206, 34],
  chest: [12, 212, 36],
  shoulder: [56, 180, 30],
  across: [-56, 184, 34],
  belly: [8, 272, 40],
  hip: [52, 268, 40],
  front: [34, 228, 84],
  centre: [6, 226, 86],
  low: [36, 272, 76],
  high: [88, 88, 64],
  side: [92, 196, 62],
  far: [-50, 222, 80],
  raised: [84, 150, 70],
  beside: [43, 176, 70],
});
const TOUCHES = { 'by-tips': 'tips', 'by-palm': 'palm' };
const MOVE = /^((?:fore|back|up|down|in|out)(?:-(?:fore|back|up|down|in|out))*)(\d(?:\.\d)?)?$/;
const TURN = /^([a-z-]*)\.([a-z-]*)$/;

/** @param {string} text @returns {Sign} */
export function readSign(text) {
  /** @type {Sign} */
  const sign = { main: { stops: [], again: false }, mimic: [] };
  const [main, other] = text.split('|').map((part) => part.trim());
  const readWay = (/** @type {string} */ part) => {
    const way = /** @type {Way} */ ({ stops: [], again: false });
    for (const words of part.split('>')) {
      const stop = /** @type {Stop} */ ({ moves: [] });
      for (const word of words.trim().split(/\s+/)) {
        if (word === 'both' || word === 'turns') sign.other = word;
        else if (word === 'again') way.again = true;
        else if (word.startsWith(':')) sign.mimic.push(word.slice(1));
        else readWord(word, stop, text);
      }
      way.stops.push(stop);
    }
    return way;
  };
  sign.main = readWay(main);
  if (other) sign.other = readWay(other);
  return sign;
}

/** @param {string} word @param {Stop} stop @param {string} text */
function readWord(word, stop, text) {
  const move = word.match(MOVE);
  const turn = word.match(TURN);
  if (move) stop.moves.push([move[1], Number(move[2] ?? 1)]);
  else if (turn) Object.assign(stop, turn[1] && { point: turn[1] }, turn[2] && { palm: turn[2] });
  else if (Object.hasOwn(handshapes, word)) stop.shape = word;
  else if (Object.hasOwn(PLACES, word)) stop.place = word;
  else if (Object.hasOwn(TOUCHES, word)) stop.touch = TOUCHES[word];
  else if (Object.hasOwn(plays, word)) stop.play = word;
  else throw new Error(`"${word}" means nothing in the sign "${text}"`);
}
