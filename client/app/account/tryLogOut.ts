import { collectionStore, takeInOtherTabs } from '@/collections/collectionStore';
import { fetchCollectionsForUser } from '@/collections/fetchCollectionsForUser';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { sleep } from '@/core/sleep';
import { setStateVar } from '@/core/stateVars';
import { goPage } from '@/navigation/goPage';
import { closeOverlays, openOverlay } from '@/navigation/overlays';
import { PopupBoxObj } from '@/navigation/PopupBoxObj';
import { getAddress } from '@/records/farewell';
import { hasLearned } from '@/records/hasLearned';
import type { TextValue } from '@/texts/TextValue';
import { trans } from '@/texts/trans';
import { isLogInOver } from './askToLogInAgain';
import { hasUnsent } from './hasUnsent';
import { logOut } from './logOut';

declare module '@/core/registry' {
  interface Registry {
    tryLogOut: typeof tryLogOut;
  }
}

/** Whoever wants to log out looks at the screen meanwhile. */
const LONGEST_WAIT_MS = 3000;

/** Logs out. Who would lose something by it is asked first. */
export async function tryLogOut(): Promise<void> {
  await Promise.race([takeInOtherTabs().catch(() => {}), sleep(LONGEST_WAIT_MS)]);
  // Nobody has shown yet that the address is theirs: what is mistyped leads nowhere.
  if (gState.loggedInWithoutCode && hasSomethingToKeep()) offerCodeFirst(logOutOnceSent);
  else await logOutOnceSent();
}
registry.tryLogOut = tryLogOut;

const hasSomethingToKeep = (): boolean => hasLearned() || Object.keys(gState.myCollections).length > 0;

async function logOutOnceSent(): Promise<void> {
  const { authToken } = gState;
  const isAllSent = !hasUnsent() || (await sendUnsent());
  if (gState.authToken !== authToken) return;
  if (isAllSent) await logOut();
  // Without a proven address the code was offered already.
  else if (isLogInOver() && !gState.loggedInWithoutCode) offerCodeFirst(logOut);
  else offerToWait();
}

/** Tells whether the server has everything now. */
async function sendUnsent(): Promise<boolean> {
  openOverlay({ popupBoxObj: new PopupBoxObj({ headerText: trans('Loading...'), textAlign: 'center' }) });
  const end = Date.now() + LONGEST_WAIT_MS;
  // It sends what the server lacks, and finds out whether there is one.
  collectionStore.isInStep = false;
  fetchCollectionsForUser();
  await Promise.race([registry.refetchMaybe!(), sleep(LONGEST_WAIT_MS)]);
  while (hasUnsent() && !gState.lastObjectFetchFailed && Date.now() < end) await sleep(50);
  return !hasUnsent();
}

/** @param leave for who logs out all the same */
function offerCodeFirst(leave: () => void): void {
  const email = getAddress();
  ask(
    trans('Keep what you have learned'),
    trans('Is [email] your address? Confirm it with a code before you log out. Then you find everything again.', email),
    leave,
    trans('Continue'),
    () => {
      gState.pageToGoToWhenInited = 'ProfilePage';
      setStateVar('emailGivenInAuthFlow', email);
      // It stands in the field, where it can be corrected.
      if (email) gState.userSearches.found[email] = true;
      goPage('LogInPage');
    },
  );
}

const offerToWait = (): void =>
  ask(
    trans('Not everything is saved yet'),
    trans('What you did last is only on this device. If you log out now, it is lost. Are you online?'),
    logOut,
    trans('Later'),
  );

function ask(
  headerText: TextValue,
  text: TextValue,
  leave: () => void,
  button2Text: TextValue,
  stay?: () => void,
): void {
  openOverlay({
    popupBoxObj: new PopupBoxObj({
      headerText,
      text,
      textAlign: 'center',
      closableOnClickOutside: true,
      button1Text: trans('Log out'),
      button1Type: 'SEE-THROUGH',
      button1OnPress: leave,
      button2Text,
      button2Type: 'ORANGE',
      button2OnPress() {
        closeOverlays();
        stay?.();
      },
    }),
  });
}
