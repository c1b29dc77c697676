import { gState } from '@/core/gState';
import { getCountedOnboardingPages } from './onboardingFlow';

/** How far the lesson, the onboarding or the practice session is, from 0 to 100. */
export function getProgressPercentage(): number {
  if (gState.activePage === 'LessonPage') return Math.floor(gState.progressPercentage ?? 0);
  if (gState.isInOnboarding) {
    const pages = getCountedOnboardingPages();
    const index = pages.indexOf(gState.activePage);
    const steps = index < 0 ? pages.length + 1 : index + 2;
    return Math.round((100 * steps) / (pages.length + 2));
  }
  return Math.floor(gState.activeRepSession?.getPercentProgress() ?? 0);
}
