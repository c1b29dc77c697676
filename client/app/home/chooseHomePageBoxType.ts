/*
 * Picks the home page's box from the days of visits, the signs met, the platform and, in the
 * browser, chance.
 */
import { getNumberOfDaysUserVisitedApp } from '@/analytics/experiments/visitDays';
import { isDevMode } from '@/core/isDevMode';
import { isWebBuild } from '@/platform/os';
import { hasAtLeast5LUHs } from './hasAtLeast5LUHs';

export type HomePageBoxType = 'NONE' | 'PRACTICE' | 'SHARE';

const SHARE_OF_PRACTICE_ON_WEB = 0.7;

/** What the home page points to beside the next lesson. */
export function chooseHomePageBoxType(): HomePageBoxType {
  const days = getNumberOfDaysUserVisitedApp();
  const hasEnoughSigns = hasAtLeast5LUHs();
  if (isDevMode) return 'NONE';
  if (isWebBuild && hasEnoughSigns && Math.random() < SHARE_OF_PRACTICE_ON_WEB) return 'PRACTICE';
  // Must come before the even-day rule, which would give SHARE on a phone's day 2; with four signs
  // it does.
  if (hasEnoughSigns && days === 2) return 'PRACTICE';
  return !isWebBuild && days >= 2 && days % 2 === 0 ? 'SHARE' : 'NONE';
}
