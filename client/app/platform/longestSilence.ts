const SHORTEST_MS = 12_000;
const LONGEST_MS = 60_000;

/**
 * For how long nothing may come before the line counts as dead: tunnels raise no error. A slow one gets longer, by the time
 * that it took for the app's first files, when this runs.
 */
export const LONGEST_SILENCE_MS = Math.min(Math.max(SHORTEST_MS, 3 * performance.now()), LONGEST_MS);
