import { gState } from '@/core/gState';
import { report } from '@/core/report';

/** Tells us of learners who look at the loading screen for too long. */
export function startInitialPageWatchdog(): void {
  for (const seconds of [15, 30, 60]) {
    setTimeout(() => {
      if (gState.activePage) return;
      report(`User not sent to initial page after ${seconds} seconds.`, {
        networkError: gState.gotNetworkErrorOnLastObjectFetch,
      });
    }, seconds * 1000);
  }
}
