import type { LanguageUnit } from '@/course/LanguageUnit';

/** The units that are in every list given, in the order of the last one. A single list comes back itself. */
export function intersectLuLists(...lists: (readonly LanguageUnit[] | undefined)[]): readonly LanguageUnit[] {
  const [first, ...others] = lists.filter((list) => !!list);
  return others.reduce((left, list) => {
    const kept = new Set(left);
    return list.filter((unit) => kept.has(unit));
  }, first ?? []);
}
