import { report } from '@/core/report';
import { settings } from '@/core/settings';

/** Links can ask for any length, and the steps of a lesson are all made before its first one is shown. */
const LONGEST = 200;

/** How many steps a lesson should have. */
export function getLengthTarget(): number {
  if (!Number.isNaN(settings.lessonLengthTarget)) return Math.min(settings.lessonLengthTarget, LONGEST);
  report('Number.isNaN(target)');
  return 15;
}
