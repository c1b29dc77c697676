import { createHash } from 'node:crypto';

/** Ways of signing that come easily to hands: hands and turn, places, movements. */
const WAYS = [
  ['up.fore', 'front raised high', 'twist, circle, > out1.5, > down1.5, > fore again, > in1.2 down'],
  ['up-in.back', 'chin cheek forehead temple mouth', 'tap, twist, circle, > fore-down1.5, > out1.5'],
  ['in.back', 'chest shoulder heart belly', 'tap, circle, > fore1.5 fore.up, > up1.5, > out1.5 again'],
  ['both up.back', 'front side', 'shake, twist, > out again, > up1.5, > in > out'],
  ['both fore.down', 'front side low', 'stir, > down again, > out1.5, > fore1.5, > up-in'],
  ['both in.back', 'chest centre', 'tap, saw, stir, > out1.5, > fore-up'],
  ['turns up.in', 'front side', 'wheel, twist, circle, > up again, > fore again'],
].map(([turn, places, plays]) => ({ turn, places: places.split(' '), plays: plays.split(', ') }));
const SHAPES = 'flat fist index v u w o c l y thumb claw bent pinch ring beak i hook spread three'.split(' ');

/** What a unit gets whose sign isn't written down: always the same for one id. @param {string} id */
export function deriveSign(id) {
  const bytes = createHash('sha256').update(id).digest();
  /** @template T @param {T[]} list @param {number} byte @returns {T} */
  const pick = (list, byte) => list[bytes[byte] % list.length];
  const { turn, places, plays } = pick(WAYS, 0);
  return `${turn} ${pick(SHAPES, 1)} ${pick(places, 2)} ${pick(plays, 3)}`;
}
