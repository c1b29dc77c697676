import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { LanguageUnitHistory } from './LanguageUnitHistory';
import { LessonHistory } from './LessonHistory';
import { mergeLocalAndServerObj } from './mergeLocalAndServerObj';
import { recordStore } from './recordStore';
import { Stats } from './Stats';
import type { UserObjects } from './UserObject';

/**
 * Puts loaded records into the state. What is in memory already is what the learner just did, and screens hold on to it:
 * a loaded record is folded into it.
 */
export function addUserObjectsToState({
  statsObject,
  lessonHistoryObjects,
  languageUnitHistoryObjects,
}: UserObjects): void {
  try {
    if (statsObject && !(statsObject instanceof Stats)) throw new Error('9c7c99ced1');
    if (statsObject) gState.statsObject = fold(gState.statsObject, statsObject);

    const [lesson] = lessonHistoryObjects;
    if (lesson && !(lesson instanceof LessonHistory)) throw new Error('23949da65b');
    for (const history of lessonHistoryObjects) takeIn(gState.lessonHistoriesByLessonId, history.lessonId, history);

    const [sign] = languageUnitHistoryObjects;
    if (sign && !(sign instanceof LanguageUnitHistory)) throw new Error('f2434ae1d5');
    const signs = languageUnitHistoryObjects.map((history) =>
      takeIn(gState.languageUnitHistoriesByLuId, history.languageUnitId, history),
    );
    gState.languageUnitHistoryObjects = [...new Set([...signs, ...gState.languageUnitHistoryObjects])];
    // Practice chooses among all of them.
    gState.repetitionVars = null;
    recordStore.isTakenIn ||= recordStore.isRead;
  } catch (error) {
    report('addUserObjectsToState', error);
  }
}

function takeIn<History>(known: Record<string, History>, id: string, loaded: History): History {
  known[id] = fold(known[id], loaded);
  return known[id];
}

const fold = <Kept>(known: Kept | null | undefined, loaded: Kept): Kept =>
  known ? mergeLocalAndServerObj(known, loaded) : loaded;
