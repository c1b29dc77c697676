/*
 * Adds the learner's records, and how their exchange with the server went, to the type of the
 * shared `gState` by declaration merging. Nothing here gives a field its value, so code that reads
 * one must reckon with null wherever the type allows it.
 */
import type { AppInstance } from './AppInstance';
import type { LanguageUnitHistory } from './LanguageUnitHistory';
import type { LessonHistory } from './LessonHistory';
import type { Stats } from './Stats';
import type { UserObjectName } from './UserObject';

declare module '@/core/gState' {
  interface GState {
    lessonHistoriesByLessonId: Record<string, LessonHistory>;
    languageUnitHistoryObjects: LanguageUnitHistory[];
    languageUnitHistoriesByLuId: Record<string, LanguageUnitHistory>;
    statsObject: Stats | null;
    appInstance: AppInstance | null;

    userObjectsHaveBeenFetched: boolean | null;
    objectsToBePushedToServer: Record<string, UserObjectName>;
    serverStatsObj: Stats | null;
    localObjWasBehind: boolean | null;
    serverObjWasBehind: boolean | null;
    serverObjCallSucceeded: boolean | null;
    lastObjectFetchFailed: boolean | null;
    gotNetworkErrorOnLastObjectFetch: boolean | null;
  }
}
