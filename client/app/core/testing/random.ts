/** Random whole numbers below a limit, which come again with their seed. */
export function randomFrom(seed: number): (below: number) => number {
  let state = (seed % 2147483646) + 1;
  return (below) => {
    state = (state * 48271) % 2147483647;
    return state % below;
  };
}

/** Chance as the app asks for it, between 0 and 1 (mulberry32). */
export function createChance(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

const { SEED, RUNS } = process.env;

/** The same in each run of `npm test`. `RUNS` tries others, `SEED` repeats one. */
export const firstSeed = Number(SEED) || (RUNS ? 1 + Math.floor(performance.timeOrigin % 2e9) : 1);
