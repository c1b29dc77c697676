import type { OneOrList } from '@/curriculum/contentTypes';

/** One value as a list of one; a list or nothing unchanged. */
export function toArray<T extends object | string | number>(value: OneOrList<T>): T[];
export function toArray<T extends object | string | number>(value: OneOrList<T> | null | undefined): T[] | undefined;
export function toArray<T>(value: OneOrList<T> | null | undefined): T[] | undefined {
  if (value === undefined || value === null) return undefined;
  return Array.isArray(value) ? value : [value];
}
