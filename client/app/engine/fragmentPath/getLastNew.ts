/** Wishes never leave a single item, which would keep the last new one out of the lesson: it goes ahead of them. */
export function getLastNew<T>(items: Iterable<T>, isNew: (item: T) => boolean): T | undefined {
  const newItems = [...items].filter(isNew);
  return newItems.length === 1 ? newItems[0] : undefined;
}
