/*
 * Returns the result of the first function that doesn't throw, and throws itself if none is left.
 */
import { getErrorJson } from '@/core/getErrorJson';
import { report } from '@/core/report';

type Way<Result> = (() => Result) | null | undefined | false;

/** Goes through the ways until one works. Those that fail are reported. */
export function tryCatchArr<Result>(given: (() => Result) | Way<Result>[] | Record<string, Way<Result>>): Result {
  // A single function is reported as "fun", an entry of an array by its index.
  const ways = typeof given === 'function' ? { fun: given } : given;
  for (const [name, way] of Object.entries(ways)) {
    if (!way) continue;
    try {
      return way();
    } catch (error) {
      report(`tryCatchArr, ${name}, ${getErrorJson(error, 2)}`, error);
    }
  }
  throw new Error(`tryCatch, ${Object.keys(ways).join(', ')}`);
}
