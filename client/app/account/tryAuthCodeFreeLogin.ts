import { identifyUser } from '@/analytics/identifyUser';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { setFlashMessage } from '@/core/setFlashMessage';
import { setStateVars } from '@/core/stateVars';
import { trackObj } from '@/core/trackObj';
import { goPage } from '@/navigation/goPage';
import { otherTabs } from '@/platform/otherTabs';
import { rememberSession, requestInSession, SessionOverError } from '@/records/session';
import { transText } from '@/texts/transText';
import { noteAddress } from './fetchAndSaveUserInfo';
import { getSignInBody, getToken } from './getSignInBody';
import { leaveMistypedAccount } from './leaveMistypedAccount';
import { saveAuthToken } from './saveAuthToken';
import { specifyNameToServer } from './specifyNameToServer';

let addressUnderWay: string | null = null;

/** Opens an account for a new address while the learner goes on. Who has one already must show that it is theirs. */
export function tryAuthCodeFreeLogin(): void {
  const body = getSignInBody();
  // The account that a first press opened would count as somebody else's for the second.
  if (body.email === addressUnderWay || (gState.authToken && body.email === gState.userEmail)) return;
  addressUnderWay = body.email;
  trackObj.IN('tryAuthCodeFreeLogin');
  requestInSession('/api/logInWithoutAuthCode', { body })
    .then((reply) => {
      // A mistyped address was corrected meanwhile.
      if (body.email !== gState.emailGivenInAuthFlow) return undefined;
      return reply === 'ALREADY-A-USER' ? askForCode(body.email) : enterAccount(getToken(reply), body.email);
    })
    // Without an account the learner goes on as a guest.
    .catch((error) => error instanceof SessionOverError || report('tryAuthCodeFreeLogin', error))
    .finally(() => {
      if (addressUnderWay === body.email) addressUnderWay = null;
      trackObj.OUT('tryAuthCodeFreeLogin');
    });
}

function askForCode(email: string): void {
  gState.userSearches.found[email] = true;
  if (gState.isInOnboarding) {
    identifyUser({ onboardingStatus: 'Already had user', lastPageOnboarding: null });
    gState.isInOnboarding = false;
  }
  setFlashMessage(transText('You already have an account.'));
  goPage('LogInPage');
}

async function enterAccount(token: string, email: string): Promise<void> {
  const isGoingOn = rememberSession();
  if (gState.authToken && gState.loggedInWithoutCode) await leaveMistypedAccount();
  if (!isGoingOn()) return;
  setStateVars({ loggedInWithoutCode: true });
  gState.hasJustOpenedAccount = true;
  noteAddress(email);
  await saveAuthToken(token);
  // What they still sent under a mistyped address would be kept beside its copy.
  otherTabs.tell('logged in');
  // The name may have been given while the reply was under way.
  await specifyNameToServer();
  // And so may a log-out, or a log-in with another address.
  if (gState.authToken !== token) return;
  await registry.initAuthenticatedUser!(token);
}
