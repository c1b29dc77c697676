import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { dismissFlashMessage, setFlashMessage } from '@/core/setFlashMessage';
import { setStateVar } from '@/core/stateVars';
import { alertMaybe } from '@/engine/alertMaybe';
import {
  allActiveInputFieldsAreValid,
  resetInputFieldValue,
  setInputFieldErrorMessage,
} from '@/fields/getActiveInputField';
import { getInputFieldValue } from '@/fields/getInputFieldValue';
import { goPage } from '@/navigation/goPage';
import { otherTabs } from '@/platform/otherTabs';
import { requestInSession, SessionOverError } from '@/records/session';
import type { TextId } from '@/texts/TextId';
import { trans } from '@/texts/trans';
import { transText } from '@/texts/transText';
import { noteAddress } from './fetchAndSaveUserInfo';
import { getSignInBody, getToken } from './getSignInBody';
import { leaveMistypedAccount } from './leaveMistypedAccount';
import { clearLoadingIconQuietly, turnOffLoadingIcon, turnOnLoadingIcon } from './loadingIcon';
import { logOut } from './logOut';

const refusals = new Map<unknown, TextId>([
  ['INCORRECT-AUTH-CODE', '[code] is not the correct code'],
  ['NO-AUTH-CODE-TO-MATCH', 'Something went wrong. It seems that no auth-code was sent.'],
  ['TOO-MANY-WRONG-CODES', 'Too many wrong codes were entered. Try again in an hour.'],
  ['NO-USER', 'Something went wrong'],
]);

/** Signs in with the code that came by e-mail. */
export async function tryAuthCodeSubmit(): Promise<void> {
  if (!allActiveInputFieldsAreValid()) return void alertMaybe(trans('Enter the code first'));
  if (gState.isWaitingForAuthCodeResponse) return;
  gState.isWaitingForAuthCodeResponse = true;
  try {
    const authCode = getInputFieldValue('auth-code');
    const body = { ...getSignInBody(), authCode };
    turnOnLoadingIcon();
    const reply = await requestInSession('/api/logInWithAuthCode', { body });
    const refusal = refusals.get(reply);
    if (refusal) {
      turnOffLoadingIcon();
      setInputFieldErrorMessage('auth-code', transText(refusal, authCode));
    } else await enterApp(getToken(reply), body.email);
    resetInputFieldValue('auth-code');
  } catch (error) {
    turnOffLoadingIcon();
    if (error instanceof SessionOverError) return;
    if (gState.activePage === 'AuthCodePage') setFlashMessage(transText('Something went wrong'));
    report('tryAuthCodeSubmit', error);
  } finally {
    gState.isWaitingForAuthCodeResponse = false;
  }
}

/** Whoever has just opened an account without a code, or is asked for one before a log-out, gives another address of theirs. */
const isCorrectingAddress = (): boolean =>
  gState.hasJustOpenedAccount || (gState.loggedInWithoutCode && gState.pageToGoToWhenInited === 'ProfilePage');

async function enterApp(token: string, email: string): Promise<void> {
  // An address without a log-in is left over from one that failed: what is here is still a guest's.
  const addressBefore = gState.authToken && gState.userEmail?.toLowerCase();
  const isKnownAccount = addressBefore === email.toLowerCase();
  if (addressBefore && !isKnownAccount) {
    if (isCorrectingAddress()) await leaveMistypedAccount();
    // What another account's learner left on this device isn't for this one.
    else await logOut();
  }
  if (!isKnownAccount) noteAddress(email);
  // Whatever went wrong on the way is over.
  dismissFlashMessage();
  // The address is proven to be theirs.
  setStateVar('loggedInWithoutCode', false);
  gState.hasJustOpenedAccount = false;
  // The account may hold years of learning: until they are here, the little of this device isn't shown as all there is.
  if (!isKnownAccount) Object.assign(gState, { userObjectsHaveBeenFetched: false, lastObjectFetchFailed: false });
  await registry.initAuthenticatedUser!(token);
  otherTabs.tell('logged in');
  clearLoadingIconQuietly();
  // During the onboarding the start-up leaves the page as it is.
  if (gState.activePage !== 'AuthCodePage') return;
  report('Temporary homepage-hack');
  goPage('HomePage');
}
