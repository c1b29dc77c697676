/*
 * Submits the e-mail and name pages: the active page picks a step, which runs only if the fields
 * are valid, stores what was typed and leads on. The onboarding steps don't wait for the server.
 * The log-in step needs to know whether the address has an account, so it leaves a listener, and
 * the answer submits the page a second time.
 */
import { gState } from '@/core/gState';
import { setStateVar } from '@/core/stateVars';
import { trackObj } from '@/core/trackObj';
import { allActiveInputFieldsAreValid } from '@/fields/getActiveInputField';
import { getInputFieldValue } from '@/fields/getInputFieldValue';
import { alert } from '@/platform/alert';
import { transText } from '@/texts/transText';
import { goFurtherOnKeyboardHide, goPageOnKeyboardHide } from './keyboardHide';
import { searchForUser } from './searchForUser';
import { specifyNameToServer } from './specifyNameToServer';
import { tryAuthCodeFreeLogin } from './tryAuthCodeFreeLogin';

const NAME_MISSING = 'First we need your first name';

const saveName = () => void setStateVar('nameGivenInAuthFlow', getInputFieldValue('name'));

function saveEmail(): string {
  const email = getInputFieldValue('email').toLowerCase();
  setStateVar('emailGivenInAuthFlow', email);
  return email;
}

function goOnWithEmail(): void {
  // Saved before the request, since its reply counts only while this address is the one in
  // `gState`.
  saveEmail();
  tryAuthCodeFreeLogin();
  goFurtherOnKeyboardHide('Onboarding-flow continue');
}

function goOnWithName(): void {
  saveName();
  goFurtherOnKeyboardHide('Onboarding-flow continue');
  // Reads the name saved above. Without an account yet it does nothing, and `enterAccount` sends
  // the name later.
  specifyNameToServer();
}

function logIn(): void {
  const email = saveEmail();
  const { found, notFound, failed, initiated, listener } = gState.userSearches;
  if (found[email] || notFound[email] || failed[email]) {
    // An account may have been opened since the look-up, and whoever corrects its address has given the name before.
    const isNameKnown = found[email] || (gState.authToken && gState.nameGivenInAuthFlow);
    // `found` outweighs an older `notFound`. A failed look-up leads to the code page too.
    goPageOnKeyboardHide(notFound[email] && !isNameKnown ? 'GiveNamePage' : 'AuthCodePage');
    return;
  }
  // When the answer comes, the learner may have left the page or typed another address.
  listener[email] = () => {
    const isStillMeant = gState.activePage === 'LogInPage' && getInputFieldValue('email').toLowerCase() === email;
    if (isStillMeant) tryAuthFieldsSubmit();
  };
  // A look-up already under way will call the listener just set, so no second one is needed.
  if (!initiated[email]) searchForUser(email);
}

const pages = new Map<string, () => void>([
  ['LogInPage', logIn],
  ['WelcomeEmailPage', goOnWithEmail],
  ['JoyEmailPage', goOnWithEmail],
  [
    'GiveNamePage',
    () => {
      saveName();
      goPageOnKeyboardHide('AuthCodePage');
    },
  ],
  ['WelcomeNamePage', goOnWithName],
  ['JoyNamePage', goOnWithName],
]);

/** What the return key and the button of every e-mail and name page do. */
export function tryAuthFieldsSubmit(): void {
  const goOn = pages.get(gState.activePage);
  if (!goOn) throw new Error(`${gState.activePage} has no e-mail or name to submit`);
  trackObj.IN('tryAuthFieldsSubmit');
  if (allActiveInputFieldsAreValid()) goOn();
  else if (!gState.activeInputFields!.some((field) => field.saysWhatIsWrong())) alert(transText(NAME_MISSING));
  trackObj.OUT('tryAuthFieldsSubmit');
}
