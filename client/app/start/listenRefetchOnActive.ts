import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { listenAppState } from '@/platform/listenAppState';

/** Back in the app, the learner finds what was learned on another device meanwhile. */
export function listenRefetchOnActive(): void {
  listenAppState((now) => {
    if (now === 'active') refetchIfSignedIn();
  });
}

export function refetchIfSignedIn(): void {
  if (!gState.authToken) return;
  registry.refetchMaybe?.();
  // Only asks when something could not be sent or fetched before.
  registry.fetchCollectionsForUser?.();
}
