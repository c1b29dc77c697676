import { startAssetPreloader } from '@/signs/startAssetPreloader';
import { listenAppStateOpenClose } from './listenAppStateOpenClose';
import { onAppOpened } from './onAppOpened';

/** What begins once the learner sees a page. */
export function workInBackground(): void {
  startAssetPreloader();
  listenAppStateOpenClose();
  onAppOpened();
}
