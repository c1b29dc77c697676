import { reportLocal } from '@/core/reportLocal';

/** Revives every value of a stored map, in place. One that can't be revived is dropped alone. */
export function ensureClassOfKeyedObjects<Revived>(
  map: object | null | undefined,
  Class: new (value: never) => Revived,
): Record<string, Revived> | null | undefined {
  if (!Class) throw new Error('ensureClassOfKeyedObjects needs a class');
  if (!map) return map;
  const revived = map as Record<string, Revived>;
  for (const [key, value] of Object.entries(map)) {
    try {
      if (!value) throw new Error(`Nothing stored under ${key}`);
      revived[key] = new Class(value as never);
    } catch (error) {
      reportLocal('ensureClassOfKeyedObjects', error);
      delete revived[key];
    }
  }
  return revived;
}
