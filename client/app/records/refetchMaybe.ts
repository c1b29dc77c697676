import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { dealWithObjectFromServer } from './dealWithObjectFromServer';
import { dealWithObjectsToBePushedToServerLater } from './dealWithObjectsToBePushedToServerLater';
import { readDeviceId } from './deviceId';
import { fetchStatsObjectFromServer } from './fetchStatsObjectFromServer';
import { fetchUserObjectsFromServer } from './fetchUserObjectsFromServer';
import { findUserObject } from './findUserObject';
import { giveClassesToLanguageUnitHistoryObjects, giveClassesToLessonHistoryObjects } from './giveClassesToUserObjects';
import { mergeLocalAndServerObj } from './mergeLocalAndServerObj';
import { noteChanged } from './recordStore';
import { Stats } from './Stats';
import type { Stored } from './Stored';
import { saveUserObjectsToAsyncStorage } from './saveUserObjectsToAsyncStorage';
import { rememberSession, SessionOverError } from './session';
import type { StoredUserObjects, UserObject } from './UserObject';
import { noteSync, specifyThatObjectsShouldBeUpdatedToServer } from './uploadQueue';

declare module '@/core/registry' {
  interface Registry {
    refetchMaybe: typeof refetchMaybe;
  }
}

/** Brings the records here and on the server together. Whatever fails, the learner goes on with what is here. */
export async function refetchMaybe(): Promise<void> {
  const isGoingOn = rememberSession();
  try {
    if (!gState.authToken) throw new Error('232ae48f70');
    if (!gState.statsObject) throw new Error('b31222f4ff');
    const reply = await Promise.all([fetchStatsObjectFromServer(), readDeviceId()]).catch(() => null);
    if (!reply || !isGoingOn()) return;
    gState.serverObjCallSucceeded = await mergeWithServer(gState.statsObject, reply[0]);
    if (!gState.serverObjCallSucceeded) return;
    noteSync();
    // At a start this happens after the first page.
    if (gState.authenticatedUserWasInited) dealWithObjectsToBePushedToServerLater();
  } catch (error) {
    if (!(error instanceof SessionOverError)) report('refetchMaybe', error);
  }
}
registry.refetchMaybe = refetchMaybe;

/**
 * Tells whether the server's records are all merged into ours. Only then may ours replace them: an upload before would
 * cost the learner what was learned on another device.
 */
async function mergeWithServer(stats: Stats, stored: Stored<Stats> | null | undefined): Promise<boolean> {
  if (!stored) {
    // A new account gets all that was learned as a guest, whatever became of the queue.
    specifyThatObjectsShouldBeUpdatedToServer([stats, ...getHistories()]);
    return true;
  }
  const serverStats = new Stats(stored);
  // Every answer stamps the record. Another stamp than ours: another device has written since.
  const isInStep = Number(serverStats.lastClientUpdate) === Number(stats.lastClientUpdate);
  gState.serverStatsObj = serverStats;
  gState.localObjWasBehind = false;
  gState.serverObjWasBehind = false;
  mergeLocalAndServerObj(stats, serverStats);
  if (isInStep && !gState.localObjWasBehind) {
    if (gState.serverObjWasBehind) specifyThatObjectsShouldBeUpdatedToServer([stats]);
    return true;
  }

  gState.serverObjCallSucceeded = false;
  const all = await fetchUserObjectsFromServer();
  if (!all) return false;
  const missingThere = mergeHistories(all);
  // Our stamp on the server has the learner's other devices fetch in their turn, until all know the same.
  specifyThatObjectsShouldBeUpdatedToServer([stats, ...missingThere]);
  saveUserObjectsToAsyncStorage();
  return true;
}

/** Gives the records of which the server lacks something. */
function mergeHistories({ languageUnitHistoryObjects, lessonHistoryObjects }: StoredUserObjects): UserObject[] {
  const fromServer = [
    ...giveClassesToLanguageUnitHistoryObjects(languageUnitHistoryObjects ?? []),
    ...giveClassesToLessonHistoryObjects(lessonHistoryObjects ?? []),
  ];
  const upToDateThere = new Set<UserObject | null>();
  for (const record of fromServer) {
    const wasBehind = dealWithObjectFromServer(record);
    const merged = findUserObject(record.getId());
    if (merged && wasBehind.local) noteChanged([merged]);
    if (!wasBehind.server) upToDateThere.add(merged);
  }
  // Practice chooses by what is known now.
  gState.repetitionVars = null;
  return getHistories().filter((record) => !upToDateThere.has(record));
}

const getHistories = (): UserObject[] => [
  ...gState.languageUnitHistoryObjects,
  ...Object.values(gState.lessonHistoriesByLessonId),
];
