import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { calculateStreakStuff } from '@/course/calculateStreakStuff';
import { addUserObjectsToState } from './addUserObjectsToState';
import { changes } from './changes';
import { dealWithObjectFromServer } from './dealWithObjectFromServer';
import { dealWithObjectsToBePushedToServerLater } from './dealWithObjectsToBePushedToServerLater';
import { readDeviceId } from './deviceId';
import './farewell';
import { fetchStatsObjectFromServer } from './fetchStatsObjectFromServer';
import { fetchUserObjectsFromServer } from './fetchUserObjectsFromServer';
import { giveClassesToUserObjects } from './giveClassesToUserObjects';
import { haveSameHistories } from './ownProgress';
import { Stats } from './Stats';
import type { Stored } from './Stored';
import { saveUserObjectsToAsyncStorage } from './saveUserObjectsToAsyncStorage';
import { rememberSession, SessionOverError } from './session';
import { noteSync, specifyThatObjectsShouldBeUpdatedToServer } from './uploadQueue';

declare module '@/core/registry' {
  interface Registry {
    refetchMaybe: typeof refetchMaybe;
  }
}

/**
 * How a learner's devices come to know the same:
 * 1. The statistics say when each device last changed a history. Where they say the same, the histories are the same.
 * 2. What has changed is stored together with the statistics, and then sent together with them, in one request.
 * 3. Where the server's statistics say something else, all its records are fetched at once and joined with ours.
 * 4. Nothing is replaced: lists of what was done are united, and each device counts its own points.
 * 5. What the server lacks after that is sent.
 *
 * Whatever fails, the learner goes on with what is here.
 */
export async function refetchMaybe(): Promise<void> {
  const isGoingOn = rememberSession();
  try {
    if (!gState.authToken) throw new Error('232ae48f70');
    if (!gState.statsObject) throw new Error('b31222f4ff');
    // Where the device keeps nothing, the server is all the more needed.
    const deviceId = readDeviceId().catch(() => null);
    const reply = await Promise.all([fetchStatsObjectFromServer(), deviceId]).catch(() => null);
    if (!reply || !isGoingOn()) return;
    const isJoined = await joinWithServer(gState.statsObject, reply[0]);
    if (!isJoined || !isGoingOn()) return;
    gState.serverObjCallSucceeded = true;
    // At a start this happens after the first page.
    if (gState.authenticatedUserWasInited) dealWithObjectsToBePushedToServerLater();
  } catch (error) {
    if (!(error instanceof SessionOverError)) report('refetchMaybe', error);
  }
}
registry.refetchMaybe = refetchMaybe;

/** Tells whether all records of the server are joined with ours. Only then may ours replace them. */
async function joinWithServer(stats: Stats, stored: Stored<Stats> | null | undefined): Promise<boolean> {
  if (!stored) {
    // A new account gets all that was learned as a guest, whatever became of the queue.
    const { languageUnitHistoryObjects, lessonHistoriesByLessonId } = gState;
    const histories = [...languageUnitHistoryObjects, ...Object.values(lessonHistoriesByLessonId)];
    specifyThatObjectsShouldBeUpdatedToServer([stats, ...histories]);
  } else {
    const serverStats = new Stats(stored);
    gState.serverStatsObj = serverStats;
    // Merged without the histories that they speak of, the statistics would say that we had them.
    if (!haveSameHistories(stats, serverStats)) return joinAll();
    if (dealWithObjectFromServer(serverStats).server) specifyThatObjectsShouldBeUpdatedToServer([stats]);
  }
  noteSync();
  return true;
}

async function joinAll(): Promise<boolean> {
  gState.serverObjCallSucceeded = false;
  const all = await fetchUserObjectsFromServer();
  if (!all) return false;
  const { grownHere, missingThere } = addUserObjectsToState(giveClassesToUserObjects(all));
  for (const record of grownHere) changes.ids.add(record.getId());
  specifyThatObjectsShouldBeUpdatedToServer(missingThere);
  // Records of older builds don't say who changed them.
  changes.needStamp ||= !gState.statsObject?.progressByDevice;
  saveUserObjectsToAsyncStorage();
  noteSync();
  // Who looks at the figures or the next lesson sees them grow.
  calculateStreakStuff();
  notify('User-objects loading status changed');
  return true;
}
