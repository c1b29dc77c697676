import { settings } from '@/core/settings';
import { stopKeepingRecords } from '@/records/stopKeepingRecords';
// The page of finished lessons has one played.
import './playLessonAutomatically';

/** From then on pages make up what they lack, and nothing of it goes into the developer's own records. */
export async function beginTour(): Promise<void> {
  await stopKeepingRecords();
  settings.inCarousell = true;
}
