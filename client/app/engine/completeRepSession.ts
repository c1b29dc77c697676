/*
 * Closes a practice session by stamping the streak, then adding a completion built from the active
 * session to the stats object, and last queueing the stats for saving.
 */
import { gState } from '@/core/gState';
import { reportLocal } from '@/core/reportLocal';
import { RepSessionCompletion } from '@/records/RepSessionCompletion';
import { saveStatsObjInABit } from '@/records/saveStatsObjInABit';
import { stampStreak } from './stampStreak';

/** Records the practice session as finished. */
export function completeRepSession(): void {
  // A streak that fails to be stamped is only reported, so the completion below is still recorded.
  try {
    stampStreak();
  } catch (error) {
    reportLocal('completeRepSession', error);
  }
  const { statsObject, activeRepSession: session } = gState;
  if (!statsObject || !session) throw new Error('8e2f60ad9b');
  statsObject.addRepCompletion(
    new RepSessionCompletion({
      isFlashcardRepetition: session.getIfFlashcardRepetition(),
      isTaskRepetition: session.getIfTaskRepetition(),
      collectionId: session.getCollectionId(),
      score0to1: session.getScore0to1(),
      whenStarted: session.getWhenStarted(),
      whenCompleted: new Date(),
    }),
  );
  saveStatsObjInABit();
}
