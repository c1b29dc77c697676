import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { report } from '@/core/report';
import { getStreakCount } from '@/course/getStreakCount';

const milestones = [7, 14, 30, 60, 90];

export function getStreakMilestoneId(): string | undefined {
  const count = getStreakCount();
  if (milestones.includes(count)) return `STREAK_${count}`;
  // So that developers see the award pages without waiting a week.
  if (isDevMode && Math.random() < 0.25) return count === 1 ? 'STREAK_7' : 'STREAK_90';
  return undefined;
}

/** Whether an award follows; asked on the two pages that lead to it. */
export function isStreakMilestoneReached(): boolean {
  if (gState.activePage === 'StreakWasExtendedPage' || gState.activePage === 'StreakExplanationPage')
    return !!getStreakMilestoneId();
  report('df9974624d');
  return false;
}
