/** What a finger needs to hit one thing and not its neighbour, in pixels to each side. */
export const SMALLEST_REACH = 44;

/** For what stands close to others of its kind, where none can reach beyond itself. */
export const atLeastReach = (size: number): number => Math.max(size, SMALLEST_REACH);
