import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { findUserObject } from './findUserObject';
import { laterInSession } from './session';
import type { UserObjectName } from './UserObject';
import { sendUpdatedObjectsToServer } from './uploadQueue';

const PAUSE_MS = 200;

/** Sends what was held back, one record at a time. Only the server's "Success" takes it off the queue. */
export function dealWithObjectsToBePushedToServerLater(): void {
  if (!gState.authToken) throw new Error('Nobody is signed in');
  const lost: string[] = [];
  Object.entries(gState.objectsToBePushedToServer).forEach(([id, name], position) => {
    try {
      const record = findUserObject(id);
      if (record) laterInSession(() => sendUpdatedObjectsToServer([record]), PAUSE_MS * position);
      else if (!isOutdated(name)) lost.push(id);
    } catch (error) {
      report('dealWithObject(), dealWithObjectsToBePushedToServerLater', error);
    }
  });
  if (lost.length) report(`Dl-objs-pshd-srvr-lts not found: ${lost.join(' ')}`);
}

/** The sign or lesson has left the curriculum. It may come back. */
function isOutdated({ languageUnitId, lessonId }: UserObjectName): boolean {
  return !!((languageUnitId && !getLU(languageUnitId)) || (lessonId && !getLesson(lessonId, true)));
}
