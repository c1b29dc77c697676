import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { dismissFlashMessage } from '@/core/setFlashMessage';
import { alertMaybe } from '@/engine/alertMaybe';
import { goPage } from '@/navigation/goPage';
import { otherTabs } from '@/platform/otherTabs';
import { requestInSession, SessionOverError } from '@/records/session';
import { trans } from '@/texts/trans';
import { transText } from '@/texts/transText';
import { allActiveInputFieldsAreValid, resetInputFieldValue, setInputFieldErrorMessage } from './getActiveInputField';
import { getInputFieldValue } from './getInputFieldValue';
import { getSignInBody, getToken } from './getSignInBody';
import { clearLoadingIconQuietly, turnOffLoadingIcon, turnOnLoadingIcon } from './loadingIcon';

const refusals = new Map<unknown, string>([
  ['INCORRECT-AUTH-CODE', '[code] is not the correct code'],
  ['NO-AUTH-CODE-TO-MATCH', 'Something went wrong. It seems that no auth-code was sent.'],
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
    } else await enterApp(getToken(reply));
    resetInputFieldValue('auth-code');
  } catch (error) {
    if (!(error instanceof SessionOverError)) report('tryAuthCodeSubmit', error);
    turnOffLoadingIcon();
  } finally {
    gState.isWaitingForAuthCodeResponse = false;
  }
}

async function enterApp(token: string): Promise<void> {
  // Whatever went wrong on the way is over.
  dismissFlashMessage();
  await registry.initAuthenticatedUser!(token);
  otherTabs.tell('logged in');
  clearLoadingIconQuietly();
  // During the onboarding the start-up leaves the page as it is.
  if (gState.activePage !== 'AuthCodePage') return;
  report('Temporary homepage-hack');
  goPage('HomePage');
}
