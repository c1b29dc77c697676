import { gState } from '@/core/gState';
import { goPage } from './goPage';

/** For a page that can't be had: the learner goes home, and "back" never leads to it. */
export function leaveMissingPage(): void {
  gState.pageHistory.pop();
  // Nor twice home.
  if (gState.pageHistory.at(-1) === 'HomePage') gState.pageHistory.pop();
  goPage('HomePage');
}
