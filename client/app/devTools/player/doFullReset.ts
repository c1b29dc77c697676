import { deleteAccount } from '@/account/deleteAccount';
import { logOut } from '@/account/logOut';
import { gState } from '@/core/gState';
import { mayUseDevTools } from '@/core/mayUseDevTools';
import { registry } from '@/core/registry';
import { secondaryStorage } from '@/core/secondaryStorage';
import { dismissFlashMessage, setFlashMessage } from '@/core/setFlashMessage';
import { settings } from '@/core/settings';
import { sleep } from '@/core/sleep';
import { goPage } from '@/navigation/goPage';
import { alert } from '@/platform/alert';
import { deviceStore } from '@/platform/deviceStore';
import { tokenStore } from '@/platform/tokenStore';
import { endSession } from '@/records/session';
import { askOnce } from './askOnce';
import { resetState } from './resetState';

const WAIT_MS = 1500;

/**
 * Deletes the account and all that the device knows, if the learner agrees. What was still being written comes late, so
 * everything is emptied several times.
 */
export async function doFullReset(): Promise<boolean> {
  const question = gState.authToken
    ? 'This deletes your account and everything you have learned. Do you want that?'
    : 'This deletes everything you have learned on this device. Do you want that?';
  if (!mayUseDevTools() || !(await askOnce(question))) return false;
  settings.playthroughTurnedOff = true;
  let accountRemains = false;
  if (gState.authToken) {
    await deleteAccount();
    // Deleting it ends the session.
    accountRemains = !!gState.authToken;
    // It leads to pages of its own, which must not come in between.
    await logOut();
  }
  goPage('HomePage');
  await sleep(WAIT_MS);
  await forgetEverything();
  setFlashMessage('Doing full reset');
  await sleep(WAIT_MS);
  await emptyDeviceStore();
  setFlashMessage(accountRemains ? 'Emptied this device' : 'Did full reset');
  await sleep(WAIT_MS);
  await forgetEverything();
  await sleep(500);
  await forgetEverything();
  dismissFlashMessage();
  // Without the records of a guest no lesson opens.
  await registry.initNonAuthenticatedUser?.().catch(() => {});
  if (accountRemains) await alert('The account could not be deleted: it is still on the server.');
  return true;
}

async function forgetEverything(): Promise<void> {
  const { activePage, activePageSettings } = gState;
  endSession();
  resetState();
  // It stays on screen.
  Object.assign(gState, { activePage, activePageSettings });
  secondaryStorage.reset();
  await emptyDeviceStore();
}

async function emptyDeviceStore(): Promise<void> {
  await tokenStore.remove();
  await deviceStore.remove(await deviceStore.keys());
}
