import { developerAccounts } from './edition/developerAccounts';
import { getIfRundo } from './getIfRundo';
import { gState } from './gState';
import { isMakersAddress } from './isMakersAddress';
import { registry } from './registry';

declare module './registry' {
  interface Registry {
    /** Set by a developer command, for the run. */
    devUserOverride: boolean;
  }
}

/** The verdict on the first account of the run. */
let isDeveloperAccount: boolean | undefined;

/** Whether to show developer buttons, panels and notices. */
export function isDevUser(): boolean {
  if (registry.devUserOverride !== undefined) return registry.devUserOverride;
  if (getIfRundo()) return true;
  // Without the code from the mail, an address proves nothing.
  if (!gState.userEmail || gState.loggedInWithoutCode) return false;
  isDeveloperAccount ??= getIfDeveloperAccount(gState.userEmail);
  return isDeveloperAccount;
}

function getIfDeveloperAccount(email: string): boolean {
  const { developerAccountEmails, developerDomainExceptions } = developerAccounts;
  return (
    developerAccountEmails.includes(email) || (isMakersAddress(email) && !developerDomainExceptions.includes(email))
  );
}
