import { ensureObjectClass, type LearnRecord } from '@/course/ensureObjectClass';

/** The records of a stored list as objects of their classes. One that can't be revived costs that one alone. */
export function reviveList<Revived = LearnRecord>(
  stored: readonly unknown[] | null | undefined,
  Class?: new (record: never) => Revived,
): Revived[] {
  return Array.isArray(stored) ? ensureObjectClass(stored, Class).filter(hasReadableTime) : [];
}

/** A step without its time has no place among the others, and merging could not tell it from them. */
function hasReadableTime(record: unknown): boolean {
  const { when } = record as { when?: unknown };
  return !(when instanceof Date && Number.isNaN(when.getTime()));
}
