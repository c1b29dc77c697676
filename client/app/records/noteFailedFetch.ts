import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { isNetworkError } from './isNetworkError';
import { isRefused, onSessionEnd, SessionOverError } from './session';

/** Each report is saved with the records, and that save asks the server again: one of a kind is enough. */
const reported = new Set<string>();
onSessionEnd(() => reported.clear());

/** Screens that wait for the learner's records go on without them. */
export function noteFailedFetch(label: string, error: unknown): void {
  if (error instanceof SessionOverError) return;
  gState.lastObjectFetchFailed = true;
  // A later sync may bring them, but then no page waits again.
  gState.userObjectsHaveBeenFetched = true;
  if (isNetworkError(error)) gState.gotNetworkErrorOnLastObjectFetch = true;
  else if (!isRefused(error) && !reported.has(label)) {
    reported.add(label);
    report(label, error);
  }
  notify('User-objects loading status changed');
}
