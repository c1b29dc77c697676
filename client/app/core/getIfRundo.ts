import { developerAccounts } from './edition/developerAccounts';
import { gState } from './gState';
import { isDevMode } from './isDevMode';
import { isMakersAddress } from './isMakersAddress';
import { settings } from './settings';

let verdict = false;
const askedWhile = { signedIn: false, signedOut: false };

/** The lead developer, by account or device; also everyone in developer mode or within the developer window. */
export function getIfRundo(): boolean {
  if (isDevMode) return true;
  const state = gState.authToken && gState.userEmail ? 'signedIn' : 'signedOut';
  if (!askedWhile[state]) {
    askedWhile[state] = true;
    verdict = calculateIfUserIsRundo();
  }
  return verdict;
}

function calculateIfUserIsRundo(): boolean {
  const now = Date.now();
  // A clock from before the build is wrong, and no reason to open anything.
  if (now >= settings.codeDateMs && now < settings.devMS) return true;
  const { leadDeveloperAccountEmails, leadDeveloperNameMarker, leadDeveloperDeviceIds } = developerAccounts;
  const email = gState.loggedInWithoutCode ? null : gState.userEmail;
  if (email) {
    if (leadDeveloperAccountEmails.includes(email)) return true;
    if (leadDeveloperNameMarker && isMakersAddress(email) && email.includes(leadDeveloperNameMarker)) return true;
  }
  return !!gState.appInstance && leadDeveloperDeviceIds.includes(gState.appInstance.id);
}
