import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { dealWithObject } from './dealWithObject';
import { findUserObject, type LearnerRecords } from './findUserObject';
import { mergeLocalAndServerObj } from './mergeLocalAndServerObj';
import type { UserObject } from './UserObject';

/** Which copy lacked something before the two were merged. */
interface WhoWasBehind {
  local: boolean;
  server: boolean;
}

/** Folds a revived record of the server into its local twin, or adds it. A failure costs this record alone. */
export function dealWithObjectFromServer(serverObj: UserObject, records: LearnerRecords = gState): WhoWasBehind {
  try {
    if (!serverObj.getId) throw new Error(`dealWithObjectFromServer, !serverObj.getId, ${serverObj}`);
    const local = findUserObject(serverObj.getId(), records);
    if (!local) {
      dealWithObject(serverObj, records);
      return { local: true, server: false };
    }
    gState.localObjWasBehind = false;
    gState.serverObjWasBehind = false;
    mergeLocalAndServerObj(local, serverObj);
    return { local: gState.localObjWasBehind, server: gState.serverObjWasBehind };
  } catch (error) {
    report('refetchMaybe, dealWithObjectFromServer', error);
    return { local: false, server: false };
  }
}
