/*
 * Takes changed records through the state, a check of their kind, the note of what changed, the
 * device and the upload, in that order. An error at any step skips the steps after it and goes to
 * report instead of to the caller.
 */
import { getIfTestRun } from '@/core/getIfTestRun';
import { report } from '@/core/report';
import { trackObj } from '@/core/trackObj';
import { noteChange } from './changes';
import { dealWithObject } from './dealWithObject';
import { modifyStatsObjectBeforeStorage } from './modifyStatsObjectBeforeStorage';
import { saveUserObjectsToAsyncStorage } from './saveUserObjectsToAsyncStorage';
import type { UserObject } from './UserObject';
import { upload } from './uploadQueue';

/** Where every change of learner records ends: in the state, on the device and, for who is signed in, on the server. */
export function saveUserObjects(objects: UserObject | UserObject[], immediately = false): void {
  if (getIfTestRun()) return;
  trackObj.IN('saveUserObjects');
  try {
    if (!objects) throw new Error('No learner records to save');
    const records = [objects].flat();
    dealWithObject(records);
    // Each record is prepared before the first is noted: one of another kind or without an id
    // throws here, and then nothing of this call is noted, written or uploaded.
    for (const record of records) prepare(record);
    for (const record of records) noteChange(record);
    saveUserObjectsToAsyncStorage(immediately);
    upload(immediately);
  } catch (error) {
    report('saveUserObjects', error);
  }
  trackObj.OUT('saveUserObjects');
}

function prepare(record: UserObject): void {
  trackObj.KEY(record.objectType, 'saveUserObjects');
  if (!['Stats', 'LessonHistory', 'LanguageUnitHistory'].includes(record.objectType) || !record.getId())
    throw new Error(`${record.objectType} is no learner record`);
  if (record.objectType === 'Stats') modifyStatsObjectBeforeStorage(record);
}
