/*
 * Stamps the statistics with the running code's date, and adds the email and onboarding status
 * when the state has them. An email already in the record stays.
 */
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import type { Stats } from './Stats';

/** Fills in what the record tells of the moment it is saved at. */
export function modifyStatsObjectBeforeStorage(stats: Stats): void {
  // A failure is reported and not thrown, so the caller goes on; what was set before it stays.
  try {
    if (stats?.objectType !== 'Stats') throw new Error('Not the statistics record');
    if (!stats.userEmail && !isDevMode && gState.userEmail) stats.specifyUserEmail(gState.userEmail);
    stats.strLastCodeDate = settings.codeDate;
    stats.msLastCodeDate = settings.codeDateObj.getTime();
    if (gState.onboardingStatus) stats.setOnboardingStatusIfNotDone(gState.onboardingStatus);
  } catch (error) {
    report('modifyStatsObjectBeforeStorage', error);
  }
}
