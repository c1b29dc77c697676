import { onLinkOpened } from '@/platform/links';
import { startAssetPreloader } from '@/signs/startAssetPreloader';
import { listenAppStateOpenClose } from './listenAppStateOpenClose';
import { onAppOpened } from './onAppOpened';

/** What begins once the learner sees a page. */
export function workInBackground(): void {
  startAssetPreloader();
  listenAppStateOpenClose();
  onAppOpened();
  // `openedUrl` listens longer: it knows the link by then.
  onLinkOpened(async () => (await import('./followOpenedLink')).followOpenedLink());
}
