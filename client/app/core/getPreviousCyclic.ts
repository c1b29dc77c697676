/** The element before one in a list, and the last for the first. Nothing for one that isn't in the list, if it may be missing. */
export function getPreviousCyclic<T>(list: readonly T[], element: T, mayBeMissing?: boolean): T | undefined {
  const index = list.indexOf(element);
  if (index >= 0) return list.at(index - 1);
  if (mayBeMissing) return undefined;
  throw new Error('2kmtNK');
}
