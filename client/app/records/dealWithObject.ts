import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { trackObj } from '@/core/trackObj';
import type { LanguageUnitHistory } from './LanguageUnitHistory';
import type { UserObject } from './UserObject';

/** Puts learner records where the app finds them. */
export function dealWithObject(objects: UserObject | UserObject[]): void {
  if (!objects) throw new Error('dealWithObject without an object');
  if (Array.isArray(objects)) {
    for (const object of objects) dealWithObject(object);
    return;
  }
  trackObj.IN('dealWithObject');
  trackObj.KEY(objects.objectType, 'dealWithObject');
  switch (objects.objectType) {
    case 'Stats':
      gState.statsObject = objects;
      break;
    case 'LessonHistory':
      gState.lessonHistoriesByLessonId[objects.getLessonId()] = objects;
      break;
    case 'LanguageUnitHistory':
      addLanguageUnitHistory(objects);
      break;
    default:
      report('dealWithObject else');
  }
  trackObj.OUT('dealWithObject');
}

function addLanguageUnitHistory(history: LanguageUnitHistory): void {
  const { languageUnitHistoryObjects: list, languageUnitHistoriesByLuId: byId } = gState;
  const id = history.getLanguageUnitId();
  if (!id) throw new Error('A sign history needs its sign');
  if (byId[id] === history) return;
  const index = list.findIndex((other) => other.getLanguageUnitId() === id);
  if (index < 0) list.push(history);
  else list[index] = history;
  byId[id] = history;
}
