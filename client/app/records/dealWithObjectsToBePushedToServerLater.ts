import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { findUserObject } from './findUserObject';
import type { UserObjectName } from './UserObject';
import { sendQueue } from './uploadQueue';

/** Sends what was held back. Only the server's "Success" takes it off the queue. */
export function dealWithObjectsToBePushedToServerLater(): void {
  if (!gState.authToken) throw new Error('Nobody is signed in');
  const lost = Object.entries(gState.objectsToBePushedToServer)
    .filter(([id, name]) => !findUserObject(id) && !isOutdated(name))
    .map(([id]) => id);
  if (lost.length) report(`Dl-objs-pshd-srvr-lts not found: ${lost.join(' ')}`);
  sendQueue();
}

/** The sign or lesson has left the curriculum. It may come back. */
function isOutdated({ languageUnitId, lessonId }: UserObjectName): boolean {
  return !!((languageUnitId && !getLU(languageUnitId)) || (lessonId && !getLesson(lessonId, true)));
}
