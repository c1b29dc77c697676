import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { secondaryStorage } from '@/core/secondaryStorage';
import { getNumberOfDaysAgo } from './getNumberOfDaysAgo';

/** The days with a finished lesson or practice session, by how long ago they were. */
export type DaysAgoActive = Record<number, true>;

export function getDaysAgoActiveObj(): DaysAgoActive {
  gState.daysAgoActiveObj ??= buildDaysAgoActiveObj();
  return gState.daysAgoActiveObj;
}

/** One unreadable time must not cost the learner the page that shows the streak. */
export function buildDaysAgoActiveObj(): DaysAgoActive {
  const { statsObject } = gState;
  if (!statsObject) throw new Error('424cf9f759');
  const times = [
    ...statsObject.getLessonCompletionArr().map((completion) => completion.getWhen()),
    ...statsObject.getRepSessionCompletions().map((completion) => completion.getWhenCompleted()),
    ...secondaryStorage.getArr('STREAK_MS').map((ms) => (ms === null ? null : Number(ms))),
  ];
  const days: DaysAgoActive = {};
  let unreadableCount = 0;
  for (const time of times) {
    if (time === null || time === undefined) continue;
    if (Number.isNaN(Number(time))) unreadableCount++;
    else days[getNumberOfDaysAgo(time)] = true;
  }
  if (unreadableCount) report('7805182cc3', { unreadableCount });
  return days;
}
