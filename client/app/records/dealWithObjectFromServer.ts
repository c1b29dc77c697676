import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { dealWithObject } from './dealWithObject';
import { findUserObject } from './findUserObject';
import { mergeLocalAndServerObj } from './mergeLocalAndServerObj';
import type { UserObject } from './UserObject';

/** Which copy lacked something before the two were merged. */
export interface WhoWasBehind {
  local: boolean;
  server: boolean;
}

/** Folds a revived record of the server into its local twin, or adds it. A failure costs this record alone. */
export function dealWithObjectFromServer(serverObj: UserObject): WhoWasBehind {
  try {
    if (!serverObj.getId) throw new Error(`dealWithObjectFromServer, !serverObj.getId, ${serverObj}`);
    const local = findUserObject(serverObj.getId());
    if (local) return mergeIntoTwin(local, serverObj);
    dealWithObject(serverObj);
    return { local: true, server: false };
  } catch (error) {
    report('refetchMaybe, dealWithObjectFromServer', error);
    return { local: false, server: false };
  }
}

function mergeIntoTwin(local: UserObject, serverObj: UserObject): WhoWasBehind {
  gState.localObjWasBehind = false;
  gState.serverObjWasBehind = false;
  const localCount = countSteps(local);
  const serverCount = countSteps(serverObj);
  mergeLocalAndServerObj(local, serverObj);
  const count = countSteps(local);
  return {
    local: gState.localObjWasBehind || count > localCount,
    server: gState.serverObjWasBehind || count > serverCount,
  };
}

/** Merged lists only grow, so a longer one holds something new. */
function countSteps(record: UserObject): number {
  if (record.objectType === 'LessonHistory') return record.taskResponsesAndInstructionCompletions?.length ?? 0;
  if (record.objectType === 'Stats') return 0;
  return record.taskResponsesAndFlashCardResponses.length + record.timesGivenWronglyAsAnswer.length;
}
