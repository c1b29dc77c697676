import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { isNetworkError } from './isNetworkError';
import { SessionOverError } from './session';

/** Screens that wait for the learner's records go on without them. */
export function noteFailedFetch(label: string, error: unknown): void {
  if (error instanceof SessionOverError) return;
  gState.lastObjectFetchFailed = true;
  if (isNetworkError(error)) gState.gotNetworkErrorOnLastObjectFetch = true;
  else report(label, error);
  notify('User-objects loading status changed');
}
