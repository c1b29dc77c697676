import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { goPage } from '@/navigation/goPage';
import { cookies } from '@/platform/cookies';
import { isWebBuild } from '@/platform/os';

declare module '@/core/registry' {
  interface Registry {
    startAuthProcess: typeof startAuthProcess;
  }
}

/** Where a log-in begins. */
export function startAuthProcess(page = 'LogInPage'): void {
  if (isWebBuild && settings.useFeideLogin) {
    // The server takes over there and comes back with the log-in done.
    cookies.set('clicked-to-authenticate-with-feide', 'true');
    location.assign('/dataporten-login');
  } else goPage(page);
}
registry.startAuthProcess = startAuthProcess;
