/*
 * Filters a list, but hands back a full copy of it when no item passes.
 */
import { isDevMode } from '@/core/isDevMode';

/** What passes; everything, where nothing does. */
export function filterNotTo0<T>(items: readonly T[], keep: (item: T) => boolean, warning?: string): T[] {
  const kept = items.filter(keep);
  if (kept.length) return kept;
  if (warning && isDevMode) console.log(warning);
  return [...items];
}
