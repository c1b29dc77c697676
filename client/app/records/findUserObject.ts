import { gState } from '@/core/gState';
import type { UserObject } from './UserObject';

const own = <Value>(map: Record<string, Value>, key: string): Value | null =>
  Object.hasOwn(map, key) ? map[key]! : null;

/** The learner record with an id such as "LUH_Hello". */
export function findUserObject(id: string): UserObject | null {
  if (!id) throw new Error('findUserObject not provided in findUserObjects');
  if (id.includes('LUH_')) return own(gState.languageUnitHistoriesByLuId, id.replace('LUH_', ''));
  if (id.includes('LH_')) return own(gState.lessonHistoriesByLessonId, id.replace('LH_', ''));
  return gState.statsObject?.getId() === id ? gState.statsObject : null;
}
