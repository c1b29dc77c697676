import { randomInt } from '@/core/randomInt';

/** An element of a list by chance; the same one each time for the same seed. */
export function pickRandom<T>(list: readonly T[], seed?: string): T {
  if (!Array.isArray(list)) throw new Error('aa04c823b6');
  if (!list.length) throw new Error('871f9677ea');
  return list[randomInt(list.length - 1, seed)]!;
}
