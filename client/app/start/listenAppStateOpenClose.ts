/*
 * Reacts to the app's leaving and coming back through two listeners. Leaving closes the app's
 * session, with an open lesson logged first; coming back opens it again and, once the start of a
 * logged-in user is complete, fetches the user's data anew.
 */
import { fetchAndSaveUserInfo } from '@/account/fetchAndSaveUserInfo';
import { gState } from '@/core/gState';
import { logLeftLesson } from '@/navigation/logLeftLesson';
import { listenAppState } from '@/platform/listenAppState';
import { onAppClosed } from './onAppClosed';
import { onAppOpened } from './onAppOpened';

export function listenAppStateOpenClose(): void {
  listenAppState((now) => {
    if (now === 'active') return;
    if (gState.activePage === 'LessonPage') logLeftLesson('Closing app');
    onAppClosed();
  });
  listenAppState((now) => {
    if (now !== 'active') return;
    onAppOpened();
    // A failure there is reported there.
    if (gState.authenticatedUserWasInited) fetchAndSaveUserInfo().catch(() => {});
  });
}
