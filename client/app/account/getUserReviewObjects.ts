import { doEval } from '@/core/doEval';
import { settings } from '@/core/settings';
import type { StoreReview } from '@/core/settingsTypes';
import { isAndroid } from '@/platform/os';

/** What learners wrote in the app's store, if they did. */
export function getUserReviewObjects(): StoreReview[] | undefined {
  const reviews = isAndroid ? settings.reviewsAndroid : settings.reviewsIOS;
  return doEval<StoreReview[]>('getUserReviewObjects', reviews) || reviews;
}
