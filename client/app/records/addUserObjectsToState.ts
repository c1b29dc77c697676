import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { dealWithObjectFromServer } from './dealWithObjectFromServer';
import { findUserObject, type LearnerRecords } from './findUserObject';
import { LanguageUnitHistory } from './LanguageUnitHistory';
import { LessonHistory } from './LessonHistory';
import { recordStore } from './recordStore';
import { Stats } from './Stats';
import type { UserObject, UserObjects } from './UserObject';

interface Joined {
  /** Records that got something from the loaded ones. */
  grownHere: UserObject[];
  /** Records of which the loaded ones lack something. */
  missingThere: UserObject[];
}

/**
 * Joins loaded records with the learner's. What is in memory already is what the learner just did, and screens hold on to
 * it: a loaded record is folded into it.
 */
export function addUserObjectsToState(
  { statsObject, lessonHistoryObjects, languageUnitHistoryObjects }: UserObjects,
  records: LearnerRecords = gState,
): Joined {
  const grownHere = new Set<UserObject>();
  const completeThere = new Set<UserObject>();
  try {
    if (statsObject && !(statsObject instanceof Stats)) throw new Error('9c7c99ced1');
    const [lesson] = lessonHistoryObjects;
    if (lesson && !(lesson instanceof LessonHistory)) throw new Error('23949da65b');
    const [sign] = languageUnitHistoryObjects;
    if (sign && !(sign instanceof LanguageUnitHistory)) throw new Error('f2434ae1d5');

    for (const loaded of [statsObject, ...lessonHistoryObjects, ...languageUnitHistoryObjects]) {
      if (!loaded) continue;
      const wasBehind = dealWithObjectFromServer(loaded, records);
      const joined = findUserObject(loaded.getId(), records);
      if (joined && wasBehind.local) grownHere.add(joined);
      if (joined && !wasBehind.server) completeThere.add(joined);
    }
    if (records === gState) {
      // Practice chooses among all of them.
      gState.repetitionVars = null;
      recordStore.isTakenIn ||= recordStore.isRead;
    }
  } catch (error) {
    report('addUserObjectsToState', error);
  }
  const all = [
    records.statsObject,
    ...records.languageUnitHistoryObjects,
    ...Object.values(records.lessonHistoriesByLessonId),
  ];
  return {
    grownHere: [...grownHere],
    missingThere: all.filter((record) => !!record).filter((record) => !completeThere.has(record)),
  };
}
