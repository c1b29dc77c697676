/*
 * Tells the statistics which collection was entered. An error in doing so is caught and reported,
 * so the caller carries on.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { reportLocal } from '@/core/reportLocal';
import type { Collection } from '@/course/Collection';

export function logEnteredCollection(collection: Collection): void {
  try {
    logEventSegment('Entered collection', {
      collectionId: collection.getId(),
      collectionTitle: collection.getTitle(),
    });
  } catch (error) {
    reportLocal('a925eff2bc', error);
  }
}
