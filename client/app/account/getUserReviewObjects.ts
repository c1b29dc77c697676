import { doEval } from '@/core/doEval';
import { settings } from '@/core/settings';
import type { StoreReview } from '@/core/settingsTypes';
import { isAndroid } from '@/platform/os';

/** What learners wrote in the app's store. */
export function getUserReviewObjects(): StoreReview[] {
  const reviews = isAndroid ? settings.reviewsAndroid : settings.reviewsIOS;
  return doEval<StoreReview[]>('getUserReviewObjects', reviews) || reviews;
}
