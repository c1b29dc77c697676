/** The element after one in a list, and the first for the last. Nothing for one that isn't in the list. */
export function getNextCyclic<T>(list: readonly T[], element: T): T | undefined {
  const index = list.indexOf(element);
  return index < 0 ? undefined : list[(index + 1) % list.length];
}
