import type { LanguageUnit } from '@/course/LanguageUnit';

/** A list of units and what each of them gains by being in it. */
export type WeightedList = [units: Iterable<LanguageUnit> | undefined, weight: number];

/** Every unit of the lists, the best first. Chance decides among those that are up to a point apart. */
export function sortLusByWeightedLists(lists: WeightedList[]): LanguageUnit[] {
  const totals = new Map<LanguageUnit, number>();
  for (const [units = [], weight] of lists) {
    for (const unit of units) totals.set(unit, (totals.get(unit) ?? 0) + weight);
  }
  const ranked = [...totals].map(([unit, total]) => ({ unit, total: total + Math.random() }));
  return ranked.sort((a, b) => b.total - a.total).map(({ unit }) => unit);
}
