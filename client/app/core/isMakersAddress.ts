import { developerAccounts } from './edition/developerAccounts';

/** Whether an e-mail address is at the maker's own domain. */
export function isMakersAddress(email: string): boolean {
  const domain = developerAccounts.developerEmailDomain;
  return domain !== '' && email.endsWith(`@${domain}`);
}
