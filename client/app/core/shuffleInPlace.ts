import { randomInt } from './randomInt';

/** Puts a list into a random order, in place. Pass a copy of what others hold. */
export function shuffleInPlace<T>(list: T[]): T[] {
  for (let last = list.length - 1; last > 0; last--) {
    const place = randomInt(last);
    [list[last], list[place]] = [list[place]!, list[last]!];
  }
  return list;
}
