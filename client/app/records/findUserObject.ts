import type { GState } from '@/core/gState';
import { gState } from '@/core/gState';
import type { UserObject } from './UserObject';

/** Where the records of a learner are: in the state, or, after a log-out, with who still sends them. */
export type LearnerRecords = Pick<
  GState,
  'statsObject' | 'lessonHistoriesByLessonId' | 'languageUnitHistoryObjects' | 'languageUnitHistoriesByLuId'
>;

const own = <Value>(map: Record<string, Value>, key: string): Value | null =>
  Object.hasOwn(map, key) ? map[key]! : null;

/** The learner record with an id such as "LUH_Hello". */
export function findUserObject(id: string, records: LearnerRecords = gState): UserObject | null {
  if (!id) throw new Error('findUserObject not provided in findUserObjects');
  if (id.includes('LUH_')) return own(records.languageUnitHistoriesByLuId, id.replace('LUH_', ''));
  if (id.includes('LH_')) return own(records.lessonHistoriesByLessonId, id.replace('LH_', ''));
  return records.statsObject?.getId() === id ? records.statsObject : null;
}
