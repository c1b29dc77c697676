/** Accounts that see developer tools on real devices. Whatever is empty matches nobody. */
export const developerAccounts = {
  developerAccountEmails: [] as string[],
  /** Every address at this domain counts, but for the exceptions. */
  developerEmailDomain: '',
  developerDomainExceptions: [] as string[],
  leadDeveloperAccountEmails: [] as string[],
  /** An address at the domain that holds this text is the lead developer's. */
  leadDeveloperNameMarker: '',
  leadDeveloperDeviceIds: [] as string[],
};
