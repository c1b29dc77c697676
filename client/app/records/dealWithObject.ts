import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { trackObj } from '@/core/trackObj';
import type { LearnerRecords } from './findUserObject';
import type { LanguageUnitHistory } from './LanguageUnitHistory';
import type { UserObject } from './UserObject';

/** Puts learner records where the app finds them. */
export function dealWithObject(objects: UserObject | UserObject[], records: LearnerRecords = gState): void {
  if (!objects) throw new Error('dealWithObject without an object');
  if (Array.isArray(objects)) {
    for (const object of objects) dealWithObject(object, records);
    return;
  }
  trackObj.IN('dealWithObject');
  trackObj.KEY(objects.objectType, 'dealWithObject');
  switch (objects.objectType) {
    case 'Stats':
      records.statsObject = objects;
      break;
    case 'LessonHistory':
      records.lessonHistoriesByLessonId[objects.getLessonId()] = objects;
      break;
    case 'LanguageUnitHistory':
      addLanguageUnitHistory(objects, records);
      break;
    default:
      report('dealWithObject else');
  }
  trackObj.OUT('dealWithObject');
}

function addLanguageUnitHistory(history: LanguageUnitHistory, records: LearnerRecords): void {
  const { languageUnitHistoryObjects: list, languageUnitHistoriesByLuId: byId } = records;
  const id = history.getLanguageUnitId();
  if (!id) throw new Error('A sign history needs its sign');
  const known = Object.hasOwn(byId, id) ? byId[id] : undefined;
  if (known === history) return;
  if (known) list[list.indexOf(known)] = history;
  else list.push(history);
  byId[id] = history;
}
