import { gState } from '@/core/gState';
import { settleRecordWrites } from './recordStore';
import { saveStatsObj } from './saveStatsObj';

/** From then on the app may play with the learner's records until it is closed. What was learned before is stored first. */
export async function stopKeepingRecords(): Promise<void> {
  saveStatsObj(true);
  await settleRecordWrites();
  gState.isInFastTestMode = true;
}
