import { getIfTestRun } from '@/core/getIfTestRun';
import { gState } from '@/core/gState';
import { getOwnProgress } from './ownProgress';
import { onSessionEnd } from './session';
import type { UserObject, UserObjectName } from './UserObject';

const atFirst = () => ({
  /** Ids of the records that the device's whole text has in an older state. */
  ids: new Set<string>(),
  /** A history has changed, and the statistics don't say so yet. */
  needStamp: false,
});

/** What happened in the learner's records and isn't yet everywhere. */
export let changes = atFirst();
onSessionEnd(() => {
  changes = atFirst();
});

/** Something happened in a record: it has to be stored and sent as it is then. What names it outlives restarts. */
export function noteChange(record: UserObject): void {
  if (getIfTestRun()) return;
  const id = record.getId();
  changes.ids.add(id);
  gState.objectsToBePushedToServer[id] = nameOf(record);
  // The statistics are compared at every sync, the histories only when something says that they differ.
  changes.needStamp ||= record.objectType !== 'Stats';
}

function nameOf(record: UserObject): UserObjectName {
  const { objectType } = record;
  if (objectType === 'LessonHistory') return { objectType, lessonId: record.lessonId };
  if (objectType === 'LanguageUnitHistory') return { objectType, languageUnitId: record.languageUnitId };
  return { objectType };
}

/** Before changed histories are stored or sent, the statistics say that this device has changed them. */
export function stampChanges(): void {
  const { statsObject } = gState;
  if (!statsObject || !changes.needStamp) return;
  const progress = getOwnProgress(statsObject);
  progress.msChange = Math.max(Date.now(), progress.msChange + 1);
  changes.needStamp = false;
}
